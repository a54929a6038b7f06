/*
 * Draws one round swatch per colour in a strip that scrolls sideways, and under it the picture
 * that belongs to the chosen colour. It keeps no state of its own: a press hands the whole colour
 * to `choose`, and the new choice comes back through `chosen`. A chosen colour without a picture
 * leaves just the "PREVIEW" heading.
 */
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { RemotePicture } from '@/components/images/RemotePicture';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import type { Website } from '../logic/website';
import type { ThemeColor } from '../types';

interface ColourChoiceProps {
  colours: ThemeColor[];
  chosen: Website['colour'];
  choose: (colour: ThemeColor) => void;
}

/** The website's colours, and how it looks in the chosen one. */
export function ColourChoice({ colours, chosen, choose }: ColourChoiceProps) {
  // The preview is sized from the window, so it follows a rotation: 400 wide gives a picture of
  // 320 by 300.
  const { width } = useWindowDimensions();
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        role="radiogroup"
        aria-label="Store theme colour"
        style={styles.strip}
        contentContainerStyle={styles.row}
      >
        {colours.map((colour, index) => {
          const { R, G, B } = colour.color;
          // Ids are compared, not objects, so the swatch is marked even when `chosen` is a
          // separate object.
          const isChosen = colour.id === chosen.id;
          return (
            <Pressable
              key={colour.id}
              role="radio"
              aria-label={`Colour ${index + 1}`}
              aria-checked={isChosen}
              onPress={() => choose(colour)}
              style={[styles.swatch, { backgroundColor: `rgb(${R},${G},${B})` }, isChosen && styles.chosen]}
            >
              {isChosen ? <Icon name="check" size={22} strokeWidth={3} color={Colors.white} /> : null}
            </Pressable>
          );
        })}
      </ScrollView>
      <Text style={styles.title}>PREVIEW</Text>
      {chosen.image_url ? (
        <View style={styles.frame}>
          <RemotePicture
            uri={chosen.image_url}
            contentFit="contain"
            label="The website in this colour"
            style={[styles.picture, { width: 0.8 * width, height: 0.75 * width }]}
          />
        </View>
      ) : null}
    </>
  );
}

/**
 * The row's padding of 16 makes up for the strip's margin of -16: the first swatch lines up with
 * the text below.
 */
const styles = StyleSheet.create({
  // As wide as the sheet: they run on beyond its edge.
  strip: { marginHorizontal: -16 },
  row: { flexGrow: 1, gap: 12, paddingVertical: 8, paddingHorizontal: 16 },
  swatch: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  chosen: { borderWidth: 4, borderColor: Colors.grey9 },
  title: { ...Typography.bodySmallSemiBold, color: Colors.textGrey, marginTop: 20, marginBottom: 8 },
  frame: { alignItems: 'center' },
  picture: { borderRadius: 6, backgroundColor: 'transparent' },
});
