/*
 * Shows a person waiting to be invited, with their contact details, their locations and, where
 * there is one, the reason they can't be invited. Everything comes from the parent but the names
 * of the locations, which are looked up in the store by id. Buttons for the person are passed in
 * as children, so the card knows nothing of what they do.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { getLocationsData } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { makeLowerCase } from '@/utils/text';
import { getSelectedLocationValue } from '../logic/locationNames';
import type { PendingStaffInvite } from '../types';

interface PersonCardProps {
  person: PendingStaffInvite;
  /** Why they can't be invited. */
  problem?: string;
  /** Stands beside the name. */
  children?: ReactNode;
}

/**
 * An icon with its text. The icon's box is as high as one line, so it stays beside the first when
 * the text wraps.
 */
const Fact = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.fact}>
    <View style={styles.icon}>
      <Icon name={icon} size={14} color={Colors.greyMedium} />
    </View>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/** Somebody who is about to be invited. */
export function PersonCard({ person: { full_name, email, phone_number, locations }, problem, children }: PersonCardProps) {
  // Empty when there is no text for the ids, and the location line is then left out instead of
  // showing a lone icon.
  const places = getSelectedLocationValue(useAppSelector(getLocationsData), locations);
  // A problem shows twice, as a red border and as a text with the role of an alert, so it doesn't
  // depend on colour alone.
  return (
    <View style={[styles.card, problem ? styles.refused : null]}>
      <View style={styles.head}>
        <Text style={styles.name}>{full_name}</Text>
        <View style={styles.actions}>{children}</View>
      </View>
      <View style={styles.facts}>
        <Fact icon="email" text={makeLowerCase(email)} />
        <Fact icon="phone" text={phone_number} />
      </View>
      {places ? <Fact icon="location" text={places} /> : null}
      {problem ? (
        <Text role="alert" style={styles.problem}>
          {problem}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * `facts` wraps, so a phone number that doesn't fit beside a long address moves below it.
 */
const styles = StyleSheet.create({
  card: { gap: 4, padding: 16, borderWidth: 1, borderColor: Colors.borderGrey, borderRadius: 8, backgroundColor: Colors.white },
  refused: { borderColor: Colors.red },
  head: { flexDirection: 'row', alignItems: 'flex-start' },
  // A finger's room reaches into what lies around the icons.
  actions: { flexDirection: 'row', marginTop: -10, marginRight: -12, marginBottom: -10 },
  name: { ...Typography.bodyBigMedium, flex: 1, textTransform: 'capitalize' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
  fact: { flexDirection: 'row', gap: 6, flexShrink: 1, maxWidth: '100%' },
  // In the middle of the first line.
  icon: { height: Typography.bodySmall.lineHeight, justifyContent: 'center', flexShrink: 0 },
  text: { ...Typography.bodySmall, color: Colors.textGrey, flexShrink: 1, minWidth: 0 },
  problem: { ...Typography.bodySmallMedium, color: Colors.red },
});
