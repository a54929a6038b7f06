/*
 * Stacks an icon or spinner, three texts and a button in the middle of the free room. Loading
 * swaps only the icon: texts and button stay, and the button can still be pressed. The texts are
 * drawn even when empty, and their styles hold the height of one line, so the rest doesn't jump
 * when a text arrives.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface EmptyStateViewProps {
  Icon?: ReactNode;
  /** A spinner in the icon's place. */
  loading?: boolean;
  title?: string;
  subtitle?: string;
  body?: string;
  /**
   * On unless turned off, so a state without an action has to pass false.
   */
  hasPrimaryButton?: boolean;
  primaryButtonTitle?: string;
  /**
   * Without it the button is still drawn, but a press does nothing.
   */
  handlePrimaryButtonPress?: () => unknown;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  bodyStyle?: StyleProp<TextStyle>;
  /**
   * Laid over the button's box last. PrimaryButton reads it as well: a height here lifts its
   * minimum of 45, and an elevation of 0 takes its shadow away.
   */
  primaryButtonContainerStyle?: StyleProp<ViewStyle>;
}

/** Stands in a list's place while it loads or has nothing to show. A missing text leaves its line free. */
export function EmptyStateView({
  Icon,
  loading = false,
  title = '',
  subtitle = '',
  body = '',
  hasPrimaryButton = true,
  primaryButtonTitle,
  handlePrimaryButtonPress,
  containerStyle,
  titleStyle,
  subtitleStyle,
  bodyStyle,
  primaryButtonContainerStyle,
}: EmptyStateViewProps) {
  return (
    <View style={[styles.column, containerStyle]}>
      {loading ? <ActivityIndicator size="large" color={Colors.primary} /> : Icon}
      <Text style={[styles.title, titleStyle]}>{title}</Text>
      <Text style={[styles.subtitle, subtitleStyle]}>{subtitle}</Text>
      <Text style={[styles.body, bodyStyle]}>{body}</Text>
      {hasPrimaryButton ? (
        <PrimaryButton
          title={primaryButtonTitle}
          handlePress={handlePrimaryButtonPress}
          containerStyle={[styles.button, primaryButtonContainerStyle]}
          buttonStyle={styles.buttonBody}
        />
      ) : null}
    </View>
  );
}

/**
 * The width of auto undoes the 100% that PrimaryButton gives its box; as the column centres its
 * children, the button then shrinks to its title, down to half the column.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  title: { ...Typography.header1, minHeight: Typography.header1.lineHeight, textAlign: 'center', marginTop: 12, marginBottom: 4 },
  subtitle: { ...Typography.bodyBig, minHeight: Typography.bodyBig.lineHeight, textAlign: 'center' },
  body: { ...Typography.bodyMedium, minHeight: Typography.bodyMedium.lineHeight, textAlign: 'center', color: Colors.textGrey },
  // Half the column, or as much as its title needs.
  button: { width: 'auto', minWidth: '50%', marginTop: 8 },
  buttonBody: { paddingHorizontal: 8 },
});
