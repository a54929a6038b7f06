import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/buttons/CustomButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { copyToClipboard } from '@/services/sharing';
import { Colors, Layout, Typography } from '@/theme';

interface ItemsHeadProps {
  name: string;
  handleShare?: () => unknown;
  isShareDisabled?: boolean;
  /** Missing for those who may not. */
  handleDelete?: () => void;
  isDeleteDisabled?: boolean;
  /** What buyers find it by. */
  code: string;
  /** Said once the code is copied. */
  copiedText: string;
  isCopyDisabled?: boolean;
  /** What is told of it between its name and its code. */
  children?: ReactNode;
  /** Above the items, beside their number. */
  itemsTitle: string;
  /** Missing until it is known. */
  count?: number;
}

/** Stands above the items of a record that holds some, as a collection does, in the `header` of their list. */
export const ItemsHead = ({
  name,
  handleShare,
  isShareDisabled,
  handleDelete,
  isDeleteDisabled,
  code,
  copiedText,
  isCopyDisabled,
  children,
  itemsTitle,
  count,
}: ItemsHeadProps) => (
  <View style={styles.head}>
    <View style={styles.title}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {handleShare || handleDelete ? (
        <View style={styles.buttons}>
          {handleShare ? (
            <CustomButton text="Share" ButtonIcon={<Icon name="share" size={16} color={Colors.primary} />} onPress={handleShare} disabled={isShareDisabled} />
          ) : null}
          {handleDelete ? (
            <CustomButton
              text="Delete"
              ButtonIcon={<Icon name="delete" size={16} color={Colors.red} />}
              onPress={handleDelete}
              disabled={isDeleteDisabled}
              buttonStyle={styles.delete}
              textStyle={styles.deleteText}
            />
          ) : null}
        </View>
      ) : null}
    </View>
    {children}
    <View style={styles.box}>
      <Text selectable style={styles.code}>
        {code}
      </Text>
      <CustomButton text="Copy" variant="primary" onPress={() => copyToClipboard(code, copiedText)} disabled={isCopyDisabled} />
    </View>
    <View style={Layout.rowSpacedNoFlex}>
      <Text role="heading" style={Typography.bodyBigSemiBold}>
        {itemsTitle}
      </Text>
      {count === undefined ? null : (
        <Text style={styles.count}>
          {count} Item{count > 1 ? 's' : ''}
        </Text>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: { gap: 16, padding: 16, paddingBottom: 12 },
  // The buttons move below a long name, both together.
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  name: { ...Typography.header1, flexGrow: 1, maxWidth: '100%' },
  buttons: { flexDirection: 'row', gap: 8 },
  delete: { backgroundColor: Colors.redLight },
  deleteText: { color: Colors.red },
  box: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 8, backgroundColor: Colors.whitishGrey },
  code: { ...Typography.bodyMedium, flex: 1, minWidth: 0, color: Colors.textGrey },
  count: { ...Typography.bodyMedium, color: Colors.textGrey },
});
