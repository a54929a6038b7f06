import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { env } from '@/platform/env';
import { openPage } from '@/services/openPage';
import { Colors, Typography } from '@/theme';
import { Note } from './Note';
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
export function WebAppNote({ path, before, text, hasIcon = false, style }: WebAppNoteProps) {
  const words = (
    <>
      {before}
      <Text style={styles.link}>Click here</Text>
      {text}
    </>
  );
  return (
    <Pressable
      role="link"
      onPress={() => openPage(env.FRONTEND_URL && `${env.FRONTEND_URL}/dashboard/${path}`)}
      style={({ pressed }) => [styles.note, style, pressed && styles.pressed]}
    >
      {hasIcon ? <Note>{words}</Note> : <Text style={styles.text}>{words}</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  note: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey },
  link: { color: Colors.primary, textDecorationLine: 'underline' },
});
