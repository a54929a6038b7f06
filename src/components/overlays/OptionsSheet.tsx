import type { RefObject } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Divider } from '@/components/display/Divider';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { BottomModal } from './BottomModal';
import type { SheetProps, SheetRef } from './Sheet';

export interface SheetOption {
  title: string;
  icon: IconName;
  /** Closes the sheet itself, if it is to close. While a promise that it gives is pending, further taps do nothing. */
  action: () => unknown;
  destructive?: boolean;
  /** To another screen. */
  leadsOn?: boolean;
  isBusy?: boolean;
}

interface OptionsSheetProps extends Pick<SheetProps, 'handleModalClosing' | 'handleModalClose'> {
  ref: RefObject<SheetRef | null>;
  /** What the options are for: as a rule a record's name. */
  title?: string;
  options: readonly SheetOption[];
}

function Entry({ title, icon, action, destructive = false, leadsOn = false, isBusy = false }: SheetOption) {
  const press = usePressOnce(action);
  const color = destructive ? Colors.red : Colors.black;
  return (
    <Pressable role="button" aria-busy={isBusy} aria-disabled={isBusy} disabled={isBusy} onPress={press} style={({ pressed }) => [styles.entry, pressed && styles.pressed, isBusy && styles.busy]}>
      <Icon name={icon} size={22} color={color} />
      <Text style={[styles.title, { color }]}>{title}</Text>
      {isBusy ? <ActivityIndicator size="small" color={Colors.primary} /> : null}
      {leadsOn && !isBusy ? <Icon name="chevron-right" size={20} color={Colors.arrowGrey} /> : null}
    </Pressable>
  );
}

/** What can be done with one record, or with those that were chosen. */
export const OptionsSheet = ({ ref, title, options, ...closing }: OptionsSheetProps) => (
  <BottomModal
    {...closing}
    ref={ref}
    title={title}
    label={title || 'Options'}
    hasAutoHeight
    hasPrimaryButton={false}
    hasCustomFooter
    customFooterComponent={<PrimaryButton title="Cancel" mode="outlined" handlePress={() => ref.current?.close()} />}
  >
    {options.map((option, index) => (
      <View key={option.title}>
        {index > 0 ? <Divider /> : null}
        <Entry {...option} />
      </View>
    ))}
  </BottomModal>
);

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 8 },
  pressed: { opacity: 0.6 },
  busy: { opacity: 0.5 },
  title: { ...Typography.bodyBig, flex: 1 },
});
