/*
 * Builds a sheet from an optional header, a scrolling body with the children and an optional bar
 * of buttons. The props of the height rule are taken out and become a height in points, worked out
 * again on a render with another window size or keyboard state. What is left of the props, the ref
 * among them, goes on to Sheet, so opening and closing are driven through that ref and no
 * visibility is kept here. Presses go straight to the caller's handlers; nothing here closes the
 * sheet after one.
 */
import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Colors, Shadows } from '@/theme';
import { useKeyboard } from '@/utils/hooks';
import { Sheet, type SheetProps, type SheetRef } from './Sheet';
import { SheetHeader } from './SheetHeader';
import { sheetHeight, type SheetHeightRule } from './sheetHeight';

/**
 * Height and header are left out of what callers may give because both are worked out below. The
 * ref is declared anew as required, since it is the caller's hold on the sheet.
 */
export interface BottomModalProps extends SheetHeightRule, Omit<SheetProps, 'ref' | 'height' | 'header'> {
  ref: Ref<SheetRef>;
  /**
   * Also serves as the sheet's label, so it is worth giving even when titleComponent or a hidden
   * header keeps it off the screen.
   */
  title?: string;
  /** In place of the title. */
  titleComponent?: ReactNode;
  /**
   * With false the sheet gets no header at all, so titleComponent, isCloseDisabled and the
   * header's style have no effect.
   */
  hasHeaderComponent?: boolean;
  /** While something runs that the sheet is to wait for. */
  isCloseDisabled?: boolean;
  modalHeaderContainerStyle?: StyleProp<ViewStyle>;
  modalMainContainerStyle?: StyleProp<ViewStyle>;
  /**
   * False removes the whole bar, whatever the flags for the two buttons and the custom footer say.
   */
  hasFooter?: boolean;
  /**
   * On by default: a bar that is to hold only a custom footer needs an explicit false here.
   */
  hasPrimaryButton?: boolean;
  primaryButtonTitle?: string;
  handlePrimaryButtonPress?: () => unknown;
  /**
   * Concerns the primary button only, as loading does; the secondary one has its own pair of
   * flags.
   */
  disabled?: boolean;
  loading?: boolean;
  primaryButtonColor?: string;
  primaryButtonTitleStyle?: StyleProp<TextStyle>;
  hasSecondaryButton?: boolean;
  secondaryButtonTitle?: string;
  handleSecondaryButtonPress?: () => unknown;
  secondaryBtnDisabled?: boolean;
  secondaryBtnLoading?: boolean;
  /**
   * Falls back to the dark red in the outlined mode too, so a neutral outlined button has to bring
   * its own colour.
   */
  secondaryButtonColor?: string;
  /** For a second way on that loses nothing: with a border in place of the red body. */
  isSecondaryOutlined?: boolean;
  secondaryButtonContainerStyle?: StyleProp<ViewStyle>;
  secondaryButtonStyle?: StyleProp<ViewStyle>;
  secondaryButtonTitleStyle?: StyleProp<TextStyle>;
  /**
   * Needed besides customFooterComponent, which is not rendered while this is false.
   */
  hasCustomFooter?: boolean;
  /** After the buttons. */
  customFooterComponent?: ReactNode;
  bottomActionsContainerStyle?: StyleProp<ViewStyle>;
  hasBottomInset?: boolean;
  /** Whether a tap only puts the on-screen keyboard away while it is up, and doesn't reach the control under it. */
  isTapGestureEnabled?: boolean;
}

/** The app's bottom sheet: a title, the caller's content and a bar with buttons. Only the content scrolls. */
export function BottomModal({
  title,
  titleComponent,
  hasHeaderComponent = true,
  isCloseDisabled,
  modalHeaderContainerStyle,
  modalMainContainerStyle,
  hasFooter = true,
  hasPrimaryButton = true,
  primaryButtonTitle,
  handlePrimaryButtonPress,
  disabled = false,
  loading = false,
  primaryButtonColor,
  primaryButtonTitleStyle,
  hasSecondaryButton = false,
  secondaryButtonTitle,
  handleSecondaryButtonPress,
  secondaryBtnDisabled = false,
  secondaryBtnLoading = false,
  secondaryButtonColor = Colors.redDark,
  isSecondaryOutlined = false,
  secondaryButtonContainerStyle,
  secondaryButtonStyle,
  secondaryButtonTitleStyle,
  hasCustomFooter = false,
  customFooterComponent,
  bottomActionsContainerStyle,
  hasBottomInset = true,
  isTapGestureEnabled = false,
  hasAutoHeight,
  hasCustomHeight,
  customHeight,
  dense,
  isStandardHeight,
  children,
  ...sheetOptions
}: BottomModalProps) {
  const [isKeyboardShown] = useKeyboard();
  const window = useWindowDimensions();
  // A share of 0.5 in a window 800 points high gives a height of 400. The guard in the height prop
  // below hands an undefined share on as it is, where multiplying would give NaN.
  const share = sheetHeight({ hasAutoHeight, hasCustomHeight, customHeight, dense, isStandardHeight }, isKeyboardShown);
  // A function and not an element, because the way to close is only known to the one who renders
  // the header and passes it in.
  const header = (close: () => void) => (
    <SheetHeader title={title} titleComponent={titleComponent} handleClose={close} isCloseDisabled={isCloseDisabled} style={modalHeaderContainerStyle} />
  );
  // The order of the props matters: label stands before the spread, so a label from the caller
  // replaces the title, while height and header stand after it and can't be overridden.
  return (
    <Sheet label={title} {...sheetOptions} height={share && share * window.height} header={hasHeaderComponent ? header : undefined}>
      <ScrollView keyboardShouldPersistTaps={isTapGestureEnabled ? 'never' : 'handled'} contentContainerStyle={[styles.content, modalMainContainerStyle]}>
        {children}
      </ScrollView>
      {hasFooter ? (
        <BottomActions hasBottomInset={hasBottomInset} mainContainerStyle={bottomActionsContainerStyle}>
          {hasSecondaryButton ? (
            <PrimaryButton
              title={secondaryButtonTitle}
              handlePress={handleSecondaryButtonPress}
              mode={isSecondaryOutlined ? 'outlined' : undefined}
              color={secondaryButtonColor}
              disabled={secondaryBtnDisabled}
              loading={secondaryBtnLoading}
              containerStyle={[styles.half, isSecondaryOutlined ? styles.flat : styles.redShadow, secondaryButtonContainerStyle]}
              buttonStyle={secondaryButtonStyle}
              titleStyle={secondaryButtonTitleStyle}
            />
          ) : null}
          {hasPrimaryButton ? (
            <PrimaryButton
              title={primaryButtonTitle}
              handlePress={handlePrimaryButtonPress}
              color={primaryButtonColor}
              disabled={disabled}
              loading={loading}
              containerStyle={hasSecondaryButton && styles.half}
              titleStyle={primaryButtonTitleStyle}
            />
          ) : null}
          {hasCustomFooter ? customFooterComponent : null}
        </BottomActions>
      ) : null}
    </Sheet>
  );
}

/**
 * Two halves of 49% leave 2% of the row between the buttons. The primary button takes a half only
 * beside a secondary one, which is a half even when alone. The growing content lets a short body
 * fill the scroll view, and flat takes the place of the red shadow on an outlined button.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
  half: { width: '49%' },
  redShadow: { boxShadow: Shadows.dangerButton },
  flat: { boxShadow: 'none' },
});
