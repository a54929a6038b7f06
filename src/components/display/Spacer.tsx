import { View } from 'react-native';

/** An empty box. */
export const Spacer = ({ vertical = 1, horizontal = 1 }: { vertical?: number; horizontal?: number }) => (
  <View style={{ height: vertical, width: horizontal }} />
);
