/*
 * Shows a theme's picture in a bordered box and, after a tap, in a viewer. One flag joins the two:
 * the tap sets it and the viewer's close handler clears it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ImageViewer } from '@/components/images/ImageViewer';
import { PictureFrame } from '@/components/images/PictureFrame';
import { Colors } from '@/theme';

/** What a website looks like in a theme; a tap shows it whole. */
export function PreviewThemeImage({ preview_image }: { preview_image: string }) {
  const [isWhole, showWhole] = useState(false);
  // An empty string becomes undefined, and then the frame gets no press handler either.
  const uri = preview_image || undefined;
  const open = uri ? () => showWhole(true) : undefined;
  return (
    <>
      <PictureFrame uri={uri} label="View image" handlePress={open} contentPosition="top" style={styles.box} />
      <ImageViewer isVisible={isWhole} uri={uri} handleClose={() => showWhole(false)} />
    </>
  );
}

const styles = StyleSheet.create({ box: { height: 230, borderWidth: 1, borderRadius: 6, borderColor: Colors.smokedGrey2, overflow: 'hidden' } });
