import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/theme';

/** The square of a check box. It takes no taps: whatever holds it does, and says whether it is checked. */
export const CheckMark = ({ isChecked }: { isChecked: boolean }) => (
  <View style={[styles.box, isChecked && styles.checked]}>{isChecked ? <Icon name="check" size={18} color={Colors.white} /> : null}</View>
);

const UNCHECKED_BORDER = '#ccc';
const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: UNCHECKED_BORDER,
    backgroundColor: Colors.white,
  },
  checked: { borderColor: Colors.primary, backgroundColor: Colors.primary },
});
