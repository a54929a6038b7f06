import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { env } from '@/platform/env';
import { openPage } from '@/services/openPage';
import { Colors, Typography } from '@/theme';
import { Text } from './Text';

interface WebAppNoteProps {
  /** Of the page, below the dashboard's own address. */
  path: string;
  /** What stands before "Click here", and what the page is for. */
  before?: string;
  text: string;
  hasIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Leads to what only the merchant's dashboard on the web can do: `<WebAppNote path="products" text=" to import products." />`. */
export const WebAppNote = ({ path, before, text, hasIcon = false, style }: WebAppNoteProps) => (
  <Pressable
    role="link"
    onPress={() => openPage(env.FRONTEND_URL && `${env.FRONTEND_URL}/dashboard/${path}`)}
    style={({ pressed }) => [styles.note, style, pressed && styles.pressed]}
  >
    {hasIcon ? <Icon name="info" size={16} color={Colors.arrowGrey} /> : null}
    <Text style={styles.text}>{before}<Text style={styles.link}>Click here</Text>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  note: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.6 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, flex: 1 },
  link: { color: Colors.primary, textDecorationLine: 'underline' },
});
