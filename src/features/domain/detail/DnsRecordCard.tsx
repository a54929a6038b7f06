import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { TagLabel } from '@/components/display/TagLabel';
import { LimitTextComponent } from '@/components/text/LimitTextComponent';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { readDnsRecord } from '../logic/dnsForm';
import type { DnsRecord } from '../types';

/** One record of a domain. What it says stands there letter by letter: others compare it. Where it is kept elsewhere nothing `changes` it. */
export function renderDnsRecordTypeCard(record: DnsRecord, changes?: { edit: () => void; remove: () => void }) {
  const { id, type, host, value, ttl } = readDnsRecord(record);
  return (
    <View key={id} style={styles.card}>
      <View style={styles.head}>
        <Text style={Typography.bodyBigSemiBold}>{type}</Text>
        <TagLabel dense text="Added" color={Colors.green} backgroundColor={Colors.taintedGreen} containerStyle={styles.badge} />
        <View style={styles.actions}>
          {changes ? (
            <>
              <IconButton icon="edit" label={`Edit ${type} record`} handlePress={changes.edit} />
              <IconButton icon="delete" label={`Delete ${type} record`} color={Colors.red} handlePress={changes.remove} />
            </>
          ) : null}
        </View>
      </View>
      {Object.entries({ ttl, name: host, address: value }).map(([label, text]) => (
        <Text key={label} style={styles.line}>
          <Text style={styles.label}>{label}</Text>
          {': '}
          <LimitTextComponent text={text} limit={LINE - label.length - 2} textStyle={styles.line} />
        </Text>
      ))}
    </View>
  );
}

/** As many letters as a line shows. */
const LINE = 35;

const styles = StyleSheet.create({
  card: { marginTop: 12, paddingHorizontal: 16, paddingVertical: 8, paddingBottom: 12, borderWidth: 1, borderRadius: 6, borderColor: Colors.smokedGrey2 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  badge: { alignSelf: 'center', borderRadius: 20 },
  actions: { flexDirection: 'row', marginLeft: 'auto', marginRight: -12 },
  line: { ...Typography.bodyMedium, color: Colors.textGrey },
  label: { ...Typography.bodyMediumMedium, textTransform: 'capitalize' },
});
