import { RefreshControl, type RefreshControlProps } from 'react-native';
import { Colors } from '@/theme';

/** The `refreshControl` of a scroll view or list: pulling it down at its top runs `onRefresh`. */
export const PullToRefresh = (props: RefreshControlProps) => <RefreshControl colors={[Colors.primary]} tintColor={Colors.primary} {...props} />;
