import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface DialogMessageProps {
  ModalIcon?: ReactNode;
  modalTitle?: string;
  /** A text, or text elements. */
  modalBody?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  bodyStyle?: StyleProp<TextStyle>;
}

/** What a centred dialog says: a picture, a title and a text. */
export const DialogMessage = ({ ModalIcon, modalTitle, modalBody, titleStyle, bodyStyle }: DialogMessageProps) => (
  <>
    {ModalIcon}
    {modalTitle ? (
      <Text role="heading" style={[styles.title, ModalIcon ? styles.underIcon : null, titleStyle]}>
        {modalTitle}
      </Text>
    ) : null}
    {modalBody ? <Text style={[styles.body, ModalIcon && !modalTitle ? styles.underIcon : null, bodyStyle]}>{modalBody}</Text> : null}
  </>
);

const styles = StyleSheet.create({
  // A long address breaks within the card.
  title: { ...Typography.bodyBiggerSemiBold, maxWidth: '100%', textAlign: 'center', marginBottom: 8 },
  underIcon: { marginTop: 12 },
  body: { ...Typography.bodyBig, color: Colors.textGrey, textAlign: 'center', marginHorizontal: 16 },
});
