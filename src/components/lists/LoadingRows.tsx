import { StyleSheet, View } from 'react-native';
import { SkeletonItem } from '@/components/display/SkeletonItem';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

export interface LoadingText {
  title: string;
  body?: string;
}

/** Stands where a list will be, while its first rows are on their way. */
export const LoadingRows = ({ text, hasPictures = false }: { text?: LoadingText; hasPictures?: boolean | 'square' }) => (
  <View role="status" aria-label={text ? undefined : 'Loading'} style={styles.box}>
    {text ? (
      <View style={styles.texts}>
        <Text style={styles.title}>{text.title}</Text>
        {text.body ? <Text style={styles.body}>{text.body}</Text> : null}
      </View>
    ) : null}
    {Array.from({ length: 7 }, (_, index) => (
      <View key={index} style={styles.row}>
        {hasPictures ? <SkeletonItem width={36} height={36} variant="circle" containerStyle={hasPictures === 'square' ? styles.square : styles.disc} /> : null}
        <View style={styles.lines}>
          <SkeletonItem width={index % 2 ? '55%' : '70%'} height={12} />
          <SkeletonItem width="35%" height={10} containerStyle={styles.last} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { paddingVertical: 4 },
  texts: { paddingHorizontal: 16, paddingVertical: 12, alignItems: 'center' },
  title: { ...Typography.bodyBigSemiBold, textAlign: 'center' },
  body: { ...Typography.bodyMedium, textAlign: 'center', color: Colors.textGrey },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, height: 64, gap: 12 },
  lines: { flex: 1 },
  disc: { marginBottom: 0 },
  square: { width: 40, height: 40, borderRadius: 6, marginBottom: 0 },
  last: { marginBottom: 0 },
});
