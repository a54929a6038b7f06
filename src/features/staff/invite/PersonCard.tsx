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
  /** Stands at the end of the card. */
  children?: ReactNode;
}

const Fact = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={14} color={Colors.greyMedium} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/** Somebody who is about to be invited. */
export function PersonCard({ person: { full_name, email, phone_number, locations }, problem, children }: PersonCardProps) {
  const places = getSelectedLocationValue(useAppSelector(getLocationsData), locations);
  return (
    <View style={[styles.card, problem ? styles.refused : null]}>
      <View style={styles.texts}>
        <Text style={styles.name}>{full_name}</Text>
        <View style={styles.facts}>
          <Fact icon="email" text={makeLowerCase(email)} />
          <Fact icon="phone" text={phone_number} />
        </View>
        {places ? <Fact icon="location" text={places} /> : null}
        {problem ? <Text role="alert" style={styles.problem}>{problem}</Text> : null}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 20, padding: 16, borderWidth: 1, borderColor: Colors.borderGrey, borderRadius: 8, backgroundColor: Colors.white },
  refused: { borderColor: Colors.red },
  texts: { flex: 1, gap: 4 },
  name: { ...Typography.bodyBigMedium, textTransform: 'capitalize' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  text: { ...Typography.bodySmall, color: Colors.textGrey, flexShrink: 1 },
  problem: { ...Typography.bodySmallMedium, color: Colors.red },
});
