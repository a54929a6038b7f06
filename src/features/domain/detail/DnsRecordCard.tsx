import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { TagLabel } from '@/components/display/TagLabel';
import { LimitTextComponent } from '@/components/text/LimitTextComponent';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { readDnsRecord } from '../logic/dnsForm';
import type { DnsRecord } from '../types';

interface DnsRecordCardProps {
  record: DnsRecord;
  /** Both are missing where the records are kept elsewhere. */
  edit?: () => void;
  remove?: () => void;
}

/** One record of a domain. What it says stands there letter by letter: others compare it. */
export function DnsRecordCard({ record, edit, remove }: DnsRecordCardProps) {
  const { type, host, value, ttl } = readDnsRecord(record);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={Typography.bodyBigSemiBold}>{type}</Text>
        <TagLabel dense text="Added" color={Colors.green} backgroundColor={Colors.taintedGreen} containerStyle={styles.badge} />
        <View style={styles.actions}>
          {edit ? <IconButton icon="edit" label={`Edit ${type} record`} handlePress={edit} /> : null}
          {remove ? <IconButton icon="delete" label={`Delete ${type} record`} color={Colors.red} handlePress={remove} /> : null}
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
