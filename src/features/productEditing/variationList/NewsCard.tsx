/*
 * Shows a one-line notice with a close button until the account's flag for it says viewed. Closing
 * stores that flag through useAppFlags, and the card goes when the flags say so, not at the press
 * itself.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAppFlags } from '@/components/account/useAppFlags';
import { IconButton } from '@/components/buttons/IconButton';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

const FLAG = 'product_variations_whats_new_card';

/** Says above the list what a press on a row does, until the merchant has closed it. */
export function NewsCard() {
  const {
    flags,
    processViewedFlag,
    appFlagsMutation: { isPending, isError },
  } = useAppFlags();
  // Stays true after the request has ended, so the button can't be pressed again before the new
  // flag arrives. A failed request enables it once more.
  const [isClosing, setClosing] = useState(false);
  // While the flags are still unknown the card is shown.
  if (flags?.[FLAG]?.status === 'viewed') return null;
  const close = () => {
    setClosing(true);
    processViewedFlag(FLAG);
  };
  return (
    <View style={styles.card}>
      <Text style={styles.text}>You can now click each variation to view its details and history.</Text>
      {isPending ? (
        <View style={styles.busy}>
          <ActivityIndicator size="small" color={Colors.primary} />
        </View>
      ) : (
        <IconButton icon="close" label="Close" color={Colors.arrowGrey} handlePress={close} disabled={isClosing && !isError} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    marginBottom: 8,
    paddingLeft: 12,
    borderRadius: 8,
    backgroundColor: Colors.lightBlue,
  },
  text: { ...Typography.bodyMedium, flex: 1, paddingVertical: 10 },
  busy: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
