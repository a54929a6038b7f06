import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';
import { onSignOut } from '@/state/signOut';
import { Colors, Typography } from '@/theme';
import { isValidString } from '@/utils/text';
import { watchable } from '@/utils/watchable';

/** By the customer, what could not be sent and was not changed since: the merchant may have left the conversation, and be back in it. */
const unsent = watchable<Partial<Record<string, string>>>({});
onSignOut(() => unsent.set({}));
const keepUnsent = (igsid: string, text: string) => unsent.set({ ...unsent.get(), [igsid]: text });

interface ComposerProps {
  /** The customer's id on Instagram, once it is known. */
  igsid?: string;
  /** Gives whether it was sent. */
  send: (text: string) => Promise<boolean>;
  sendPicture: () => unknown;
  /** Said here: whoever sees nothing happen sends the picture again. */
  isUploading: boolean;
}

/** Where the merchant writes. What could not be sent comes back, unless something else is being written by then. */
export function Composer({ igsid = '', send, sendPicture, isUploading }: ComposerProps) {
  const [text, setText] = useState(() => unsent.get()[igsid] ?? '');
  const newest = useRef(text);
  const show = (next: string) => {
    newest.current = next;
    setText(next);
  };
  const change = (next: string) => {
    if (unsent.get()[igsid]) keepUnsent(igsid, '');
    show(next);
  };
  const takeBack = useEffectEvent(() => {
    const returned = unsent.get()[igsid];
    if (returned && newest.current === '') show(returned);
  });
  useEffect(() => unsent.subscribe(() => takeBack()), []);
  const submit = async () => {
    const written = newest.current;
    // In the tap's own turn: the second half of a double tap finds nothing to send.
    if (isValidString(written)) change('');
    if ((await send(written)) || newest.current === written) return;
    if (igsid) keepUnsent(igsid, written);
    else if (newest.current === '') show(written);
  };
  return (
    <>
      {isUploading ? (
        <View role="status" style={styles.upload}>
          <ActivityIndicator color={Colors.primary} />
          <Text style={styles.about}>Uploading picture...</Text>
        </View>
      ) : null}
      <View style={styles.row}>
        <View style={styles.box}>
          <TextInput
            multiline
            aria-label="Message"
            value={text}
            onChangeText={change}
            placeholder="Message..."
            placeholderTextColor={Colors.greyDark}
            selectionColor={Colors.primary}
            style={styles.field}
          />
          {/* One message may be written while another is on its way. */}
          <IconButton
            icon="send"
            label="Send message"
            handlePress={() => {
              void submit();
            }}
          />
        </View>
        <IconButton
          icon="image"
          label="Send picture"
          size={24}
          handlePress={() => {
            void sendPicture();
          }}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  upload: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingTop: 8 },
  about: { ...Typography.bodyMedium, color: Colors.textGrey },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 4, paddingLeft: 16, paddingRight: 8, paddingVertical: 8 },
  box: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', borderRadius: 22, backgroundColor: Colors.greyLight },
  // A browser's field grows with its text only when it is told to.
  field: { flex: 1, minHeight: 44, maxHeight: 120, paddingLeft: 16, paddingVertical: 9.5, textAlignVertical: 'center', fieldSizing: 'content' } as object,
});
