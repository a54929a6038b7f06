import { View } from 'react-native';
import { LogoMark } from '@/assets/pictures/LogoMark';
import { Icon } from '@/components/icons/Icon';
import { GoogleLogo } from '@/features/auth/public';
import { Colors } from '@/theme';

/** The app and Google, side by side. */
export const ZavloXGoogle = ({ logoSize = 32, spaceBtw = 28 }: { logoSize?: number; spaceBtw?: number }) => (
  <View aria-hidden style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spaceBtw }}>
    <LogoMark width={logoSize} height={logoSize} />
    <Icon name="transfer" size={20} color={Colors.grey1} />
    <GoogleLogo size={logoSize} />
  </View>
);
