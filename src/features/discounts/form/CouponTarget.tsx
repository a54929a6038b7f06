import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Note } from '@/components/text/Note';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import type { CouponValues } from '../logic/offerForm';

type Target = CouponValues['class'];
const targets: { value: Target; title: string; icon: IconName }[] = [
  { value: 'cart', title: 'Shopping Cart', icon: 'orders' },
  { value: 'item', title: 'Product', icon: 'box' },
];
const notes: Record<Target, string> = {
  cart: 'Coupon will only be applied to your customers cart total when shopping on your website',
  item: 'Coupon will only be applied to the products selected when customers shop on your website',
};

/** Chooses what the coupon lowers: the total of a cart, or some prices. */
export const CouponTarget = ({ target, setTarget }: { target: Target; setTarget: (target: Target) => void }) => (
  <>
    <Text role="heading" style={Typography.bodyBigSemiBold}>
      Coupon should apply to
    </Text>
    <View role="tablist" style={styles.tabs}>
      {targets.map(({ value, title, icon }) => {
        const isSelected = value === target;
        return (
          <Pressable
            key={value}
            role="tab"
            aria-selected={isSelected}
            onPress={() => setTarget(value)}
            style={({ pressed }) => [styles.tab, isSelected && styles.selected, pressed && styles.pressed]}
          >
            <Icon name={icon} size={18} color={isSelected ? Colors.primary : Colors.black} />
            <Text numberOfLines={1} style={[styles.title, isSelected && styles.selectedTitle]}>
              {title}
            </Text>
          </Pressable>
        );
      })}
    </View>
    <Note>{notes[target]}</Note>
  </>
);

/** Behind the chosen one. */
const CHOSEN = '#D2EFDF';

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: 12 },
  tab: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.grey2,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: Colors.primary, backgroundColor: CHOSEN },
  pressed: { opacity: 0.6 },
  title: Typography.bodyMediumMedium,
  selectedTitle: { color: Colors.primary },
});
