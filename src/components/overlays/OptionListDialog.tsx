import { useRef, useState } from 'react';
import { ActivityIndicator, Animated, Pressable, ScrollView, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/components/text/Text';
import { besideKeyboard } from '@/platform/keyboard';
import { Colors, Typography } from '@/theme';
import { Backdrop } from './Backdrop';
import { Overlay } from './Overlay';
import { usePresence } from './usePresence';

interface OptionListDialogProps {
  isModalVisible: boolean;
  handleModalDismiss?: () => void;
  modalTitle?: string;
  labels: readonly { key: string; label: string }[];
  /** Called before the owner is asked to hide the dialog. While a promise that it gives is pending, the dialog stays and takes no other choice. */
  handleChoice?: (label: string) => unknown;
  mainContainerStyle?: StyleProp<ViewStyle>;
}

/** Black at two thirds: darker than other overlays, for the two white cards stand free over the app. */
const DARK = '#000000AA';

const ROW = 53;
const TITLE = 50;

/** The card takes a quarter of the screen at most. Where not all rows fit, half a row shows that the list goes on. */
function listHeight(count: number, screenHeight: number) {
  const fitting = (screenHeight / 4 - TITLE) / ROW;
  return count <= fitting ? undefined : ROW * (Math.floor(fitting - 0.5) + 0.5);
}

/** The base of the dialogs that list a few labels at the bottom of the screen, with "Cancel" under them. */
export function OptionListDialog({ isModalVisible, handleModalDismiss, modalTitle, labels, handleChoice, mainContainerStyle }: OptionListDialogProps) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { isPresent, progress } = usePresence(isModalVisible);
  const isRunning = useRef(false);
  const [busyKey, setBusyKey] = useState<string>();
  if (!isPresent) return null;
  const choose = async (key: string, label: string) => {
    if (isRunning.current) return;
    const work = handleChoice?.(label);
    if (work instanceof Promise) {
      isRunning.current = true;
      setBusyKey(key);
      try {
        await work;
      } finally {
        isRunning.current = false;
        setBusyKey(undefined);
      }
    }
    handleModalDismiss?.();
  };
  return (
    <Overlay isOpen={isModalVisible} onBack={handleModalDismiss}>
      <Backdrop progress={progress} color={DARK} />
      <Animated.View
        role="dialog"
        aria-modal
        aria-label={modalTitle}
        tabIndex={-1}
        style={[styles.content, { bottom: 70 + bottom, opacity: progress }, mainContainerStyle]}
      >
        <View style={[styles.card, styles.options]}>
          <View style={styles.titleRow}>
            <Text role="heading" style={styles.title}>
              {modalTitle}
            </Text>
          </View>
          <ScrollView style={{ maxHeight: listHeight(labels.length, height) }} showsVerticalScrollIndicator={false} {...besideKeyboard}>
            {labels.map(({ key, label }, index) => (
              <Pressable
                key={key}
                role="button"
                aria-busy={key === busyKey}
                onPress={() => void choose(key, label)}
                style={({ pressed }) => [styles.row, index > 0 && styles.separated, pressed && styles.pressed]}
              >
                <Text style={styles.label}>{label}</Text>
                {key === busyKey ? <ActivityIndicator size="small" color={Colors.primary} /> : null}
              </Pressable>
            ))}
          </ScrollView>
        </View>
        <Pressable role="button" onPress={() => handleModalDismiss?.()} style={({ pressed }) => [styles.card, styles.row, pressed && styles.pressed]}>
          <Text style={styles.cancel}>Cancel</Text>
        </Pressable>
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  content: { position: 'absolute', left: 40, right: 40 },
  card: { width: '100%', borderRadius: 8, backgroundColor: Colors.white, overflow: 'hidden' },
  options: { marginBottom: 10 },
  titleRow: { paddingVertical: 12, paddingHorizontal: 16, borderBottomWidth: 1, borderBottomColor: Colors.borderGrey },
  title: { ...Typography.bodyBigMedium, textAlign: 'center' },
  row: { flexDirection: 'row', gap: 8, paddingVertical: 14, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
  separated: { borderTopWidth: 1, borderTopColor: Colors.borderGrey },
  pressed: { backgroundColor: Colors.greyLight },
  label: { flexShrink: 1, textAlign: 'center' },
  cancel: { color: Colors.red },
});
