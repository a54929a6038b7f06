import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, Layout } from '@/theme';

/**
 * The page of a screen that draws its own header: it begins below the status bar, whose strip takes the header's colour.
 * The bottom is left to what stands there: a list runs on below the phone's own bar, `BottomActions` keeps clear of it.
 */
export function Screen({ style, ...props }: ViewProps) {
  const { top } = useSafeAreaInsets();
  return <View {...props} style={[Layout.screen, { paddingTop: top, backgroundColor: Colors.greyLighter }, style]} />;
}
