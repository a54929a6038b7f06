/*
 * Draws one blog article as a card that opens it, and a placeholder of the same build for the time
 * before it comes. Both take their width from one hook and share their styles, so the row hardly
 * shifts when cards replace placeholders. The raw entry goes through `readArticle` first, so the
 * card deals with plain text that may be empty, and an entry without fields gives a card that
 * can't be pressed.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View, type DimensionValue } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { TagLabel } from '@/components/display/TagLabel';
import { RemotePicture } from '@/components/images/RemotePicture';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import type { BlogEntry } from '../types';
import { openArticle } from './openArticle';
import { readArticle } from './readArticle';

/**
 * At a width of 400 a card is 220 wide; at 320 the share would be 176, so the minimum of 183
 * holds. It follows the window when that is turned or resized.
 */
const useCardWidth = () => Math.max(183, useWindowDimensions().width * 0.55);

/** One of a row, which makes all its cards as high as the highest. */
export const ArticleCard = memo(({ entry }: { entry: BlogEntry }) => {
  // Missing fields come out as empty text, which is why the picture and the tag are simply left
  // out below.
  const article = readArticle(entry);
  const width = useCardWidth();
  const press = usePressOnce(() => openArticle(article));
  return (
    <Pressable
      role="link"
      aria-label={article.title}
      disabled={!article.isWhole}
      onPress={press}
      style={({ pressed }) => [styles.card, { width }, pressed && styles.pressed]}
    >
      {article.picture ? <RemotePicture uri={article.picture} style={styles.picture} /> : null}
      <View style={styles.texts}>
        <Text numberOfLines={3} style={styles.title}>
          {article.title}
        </Text>
        <View style={styles.foot}>
          <Text numberOfLines={1} style={styles.date}>
            {article.date}
          </Text>
          {article.tag ? <TagLabel dense text={article.tag} backgroundColor={Colors.lightGreen} containerStyle={styles.tag} /> : null}
        </View>
      </View>
    </Pressable>
  );
});

/**
 * Text such as "50%" is a share of the space around it, a number is a fixed width: 48 and 40 take
 * the places of the date and the tag.
 */
const bar = (width: DimensionValue) => <View style={[styles.bar, { width, height: 12 }]} />;

/** Stands still where a card is to come. */
export function ArticlePlaceholder() {
  const width = useCardWidth();
  return (
    <View aria-hidden style={[styles.card, { width }]}>
      <View style={[styles.picture, styles.bar, styles.square]} />
      <View style={styles.texts}>
        <View style={styles.room}>
          {bar('100%')}
          {bar('50%')}
        </View>
        <View style={styles.foot}>
          {bar(48)}
          {bar(40)}
        </View>
      </View>
    </View>
  );
}

/**
 * `room` is as high as three lines of the title, the most a card shows, so its 3 belongs with
 * `numberOfLines`. `title` grows to push the foot down in a card that was stretched to the height
 * of its neighbours. `square` undoes the round corners of `bar` and has to come after it in the
 * list of styles.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, borderWidth: 1, borderColor: Colors.borderGrey, backgroundColor: Colors.white, overflow: 'hidden' },
  pressed: { opacity: 0.7 },
  picture: { height: 110 },
  texts: { flex: 1, gap: 12, padding: 12 },
  title: { ...Typography.bodyMediumSemiBold, flexGrow: 1 },
  room: { height: 3 * Typography.bodyMediumSemiBold.lineHeight, gap: 8 },
  foot: { minHeight: 22, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  date: { ...Typography.bodySmall, color: Colors.textGrey },
  tag: { flexShrink: 1 },
  bar: { borderRadius: 4, backgroundColor: Colors.grey8 },
  square: { borderRadius: 0 },
});
