/*
 * Draws a blog entry as a card with its date and, where it has them, a tag, a picture and a title.
 * The entry is read into an article first, and both the card and the press use that reading. An
 * article that isn't whole is still listed, but its card is disabled.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { TagLabel } from '@/components/display/TagLabel';
import { RemotePicture } from '@/components/images/RemotePicture';
import { Text } from '@/components/text/Text';
import { openArticle, readArticle } from '@/features/home/public';
import type { BlogEntry } from '@/features/home/types';
import { Colors, Layout, Typography } from '@/theme';
import { getFriendlyDate } from '@/utils/date';

/** An article of the maker's blog over the whole width; a tap opens it. */
export const ArticleRow = memo(({ entry }: { entry: BlogEntry }) => {
  const article = readArticle(entry);
  // The hook stands between the tap and the opening, so that a quick second tap doesn't open the
  // article twice.
  const press = usePressOnce(() => openArticle(article));
  return (
    <Pressable
      role="link"
      aria-label={article.title}
      disabled={!article.isWhole}
      onPress={press}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={[Layout.rowSpacedNoFlex, styles.head]}>
        <Text numberOfLines={1} style={styles.date}>
          {getFriendlyDate(article.createdAt)}
        </Text>
        {article.tag ? <TagLabel dense text={article.tag} color={Colors.textGrey} backgroundColor={Colors.grey8} containerStyle={styles.tag} /> : null}
      </View>
      {article.picture ? <RemotePicture uri={article.picture} style={styles.picture} /> : null}
      {article.title ? (
        <Text numberOfLines={3} style={Typography.bodyBigSemiBold}>
          {article.title}
        </Text>
      ) : null}
    </Pressable>
  );
});

/**
 * The date and the tag may both shrink, so a long one doesn't push the other out of the card. The
 * picture has a fixed height of 140 and takes its width from the card, so the card keeps its size
 * while the picture loads.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginHorizontal: 16,
    marginTop: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
  pressed: { opacity: 0.7 },
  head: { gap: 12 },
  date: { ...Typography.bodySmall, flexShrink: 1, color: Colors.textGrey },
  tag: { flexShrink: 1 },
  picture: { height: 140, borderRadius: 8 },
});
