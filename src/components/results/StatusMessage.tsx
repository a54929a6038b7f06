/*
 * Stacks a picture, a heading and a text in a centred column, and leaves out either text when it
 * is missing or empty.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface StatusMessageProps {
  /**
   * Drawn as it comes, so its size is the caller's choice.
   */
  icon: ReactNode;
  /**
   * Undefined or '' draws no Text at all, so its margins take no room either.
   */
  title?: string;
  information?: string;
}

/** The middle of both result pages: what happened, as a picture and in words. */
export const StatusMessage = ({ icon, title, information }: StatusMessageProps) => (
  <View style={styles.box}>
    {icon}
    {title ? (
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    ) : null}
    {information ? <Text style={styles.information}>{information}</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  title: { ...Typography.header, textAlign: 'center', marginTop: 15, marginBottom: 5 },
  information: { color: Colors.textGrey, textAlign: 'center', width: '80%', marginBottom: 15 },
});
