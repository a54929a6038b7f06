/*
 * Lays out a heading and its entries, with a divider before every row but the first. `memo`
 * compares the heading and the entries by identity, so a section is drawn again only when one of
 * them is replaced.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { MoreListItem } from './MoreListItem';
import type { MoreMenuSection } from './types';

/** A heading of the More menu over the box with its rows. */
export const MoreSection = memo(({ heading, entries }: MoreMenuSection) => (
  <View>
    <Text role="heading" style={styles.heading}>
      {heading}
    </Text>
    <View style={styles.box}>
      {entries.map((entry, index) => {
        // An entry may bring a component of its own, which gets the same props as the usual row.
        const Row = entry.component ?? MoreListItem;
        return (
          <View key={entry.text}>
            {index > 0 ? <Divider style={styles.line} /> : null}
            <Row {...entry} />
          </View>
        );
      })}
    </View>
  </View>
));

/**
 * The divider starts where the row's text does: 16 of padding, 24 of icon and 14 of gap make 54. A
 * change to those in `MoreListItem` has to be repeated here.
 */
const styles = StyleSheet.create({
  heading: { ...Typography.bodySmallMedium, color: Colors.textGrey, letterSpacing: 0.6, marginTop: 24, marginBottom: 8 },
  box: { minHeight: 12, borderRadius: 12, backgroundColor: Colors.white },
  line: { marginLeft: 54, backgroundColor: Colors.borderGrey },
});
