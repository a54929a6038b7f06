/*
 * Lets the owner choose where the certificate comes from, runs the matching picker and hands the
 * result to the caller. Both pickers get the same size limit, and both ways end in a
 * `Certificate`, so the caller needn't know which was used. The sheet closes as soon as a source
 * is pressed; the result follows later through `handlePicked`.
 */
import { useState, type RefObject } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { forgetPhoto } from '@/platform/photos';
import { UseImageCropPicker } from '@/services/images/UseImageCropPicker';
import { Colors, Typography } from '@/theme';
import { sizeOfBase64 } from '@/utils/base64';
import type { Certificate } from '../types';
import { UseDocumentPicker } from './UseDocumentPicker';

/**
 * Shared by both pickers, and the same 2 MB that the note under the certificate field promises.
 * Change the two together.
 */
const limit = { sizeLimitinMB: 2, hasSizeLimit: true };

/**
 * Gives undefined both when the picker fails and when it returns no photo, so callers have one
 * case to check and nothing to catch.
 */
async function pickPhoto(): Promise<Certificate | undefined> {
  // The picker has said by itself why there is nothing.
  const [photo] =
    (await UseImageCropPicker(limit)
      .launchImagePicker()
      .catch(() => undefined)) ?? [];
  if (!photo) return undefined;
  const { uri, mime, size, filename } = photo;
  const base64 = photo.base64 ?? '';
  // Not awaited, as the result doesn't depend on it: the photo's content has already been taken
  // into `base64`.
  void forgetPhoto(uri);
  // With `||` a size of 0 is treated like a missing one and worked out from the content instead.
  // Four characters of base64 stand for three bytes, so the length of the text itself would be
  // about a third too high.
  return { uri, mime, filename, base64, size: size || sizeOfBase64(base64) };
}

const sources = [
  { name: 'Photo', types: '.jpg or .png', icon: 'image' },
  { name: 'Document', types: '.pdf', icon: 'document' },
] as const;

/** Offers a photo or a document as the certificate. An owner who backs out keeps a photo, but no document. */
export function CertificateSourceSheet({ sheet, handlePicked }: { sheet: RefObject<SheetRef | null>; handlePicked: (certificate?: Certificate) => void }) {
  // Only decides which circle is filled in. It changes at the press, so it moves even if the owner
  // then backs out of the picker.
  const [last, setLast] = useState<(typeof sources)[number]['name']>('Document');
  const pick = async (source: typeof last) => {
    setLast(source);
    // Comes before either picker is launched, so the sheet is told to close whatever the picker
    // brings.
    sheet.current?.close();
    if (source === 'Document') {
      const [document] = (await UseDocumentPicker(limit).launch()) ?? [];
      // Passed on even when undefined, which makes the caller drop the certificate it had.
      handlePicked(document);
    } else {
      const photo = await pickPhoto();
      // Here nothing is passed on when there is no photo, so the caller keeps the certificate it
      // had, whichever source that came from.
      if (photo) handlePicked(photo);
    }
  };
  return (
    <BottomModal ref={sheet} label="Upload Certificate" hasAutoHeight closeOnOverlayTap={false} hasFooter={false}>
      <View style={styles.row}>
        {sources.map(({ name, types, icon }) => {
          const isLast = name === last;
          return (
            <Pressable key={name} role="button" onPress={() => pick(name)} style={({ pressed }) => [styles.choice, pressed && styles.pressed]}>
              <View style={[styles.circle, isLast && styles.last]}>
                <Icon name={icon} size={28} color={isLast ? Colors.white : Colors.primary} />
              </View>
              <Text style={Typography.bodyBigMedium}>{name}</Text>
              <Text style={styles.types}>{types}</Text>
            </Pressable>
          );
        })}
      </View>
    </BottomModal>
  );
}

/**
 * The radius of 36 is half of the 72 by 72 box, which makes it a circle; change them together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 48, paddingBottom: 32 },
  choice: { alignItems: 'center', minWidth: 96 },
  pressed: { opacity: 0.6 },
  circle: { width: 72, height: 72, borderRadius: 36, alignItems: 'center', justifyContent: 'center', marginBottom: 8, backgroundColor: Colors.lighterGreen },
  last: { backgroundColor: Colors.primary },
  types: { ...Typography.bodySmall, color: Colors.textGrey },
});
