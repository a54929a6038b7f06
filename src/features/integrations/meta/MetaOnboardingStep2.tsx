/*
 * Lets the merchant tick off a checklist and then starts the connection. The ticks live here,
 * while the browser session, the check and the move to a result page belong to useMetaConnection.
 * Its isReady and a full list of ticks together enable the button, and isChecking covers the time
 * in which the back end is asked. The page stays in the stack when the error page opens, so its
 * ticks are there for a second attempt.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { touchArea } from '@/components/buttons/touchArea';
import { CheckMark } from '@/components/forms/CheckMark';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { openInApp } from '@/platform/browser';
import { Colors, Layout, Typography } from '@/theme';
import { flowing } from '../logic/flowing';
import { guides } from './guides';
import { checklist } from './requirements';
import { useMetaConnection } from './useMetaConnection';

/** Has the merchant go through all that a connection needs, and makes it. */
export default function MetaOnboardingStep2() {
  // Holds ids of the checklist, not positions. Read-only, since React compares a state by
  // identity: a set changed in place would be the same object and cause no new render.
  const [ticked, setTicked] = useState<ReadonlySet<number>>(new Set());
  const { isChecking, isReady, startMetaConnection } = useMetaConnection();
  const handleTagSelect = (id: number) => {
    const next = new Set(ticked);
    // delete returns whether the id was there, so one call both unticks and tells if a tick is
    // due. With 1 and 2 ticked, a tap on 2 leaves 1; a tap on 3 finds nothing to delete and gives
    // 1, 2 and 3.
    if (!next.delete(id)) next.add(id);
    setTicked(next);
  };
  // Sizes are compared, not ids: with five items, four ticks keep the button disabled, and the
  // fifth frees it if the shop's id is known. This works because only ids from the checklist get
  // into the set.
  return (
    <Screen style={styles.plain}>
      <Header left containerStyle={styles.plain} />
      <ScrollView style={Layout.screen} contentContainerStyle={styles.page}>
        <Text role="heading" style={styles.title}>
          How to connect
        </Text>
        <Text style={styles.text}>Connecting starts with your Instagram and Facebook page. Tick off each item to connect successfully.</Text>
        <PrimaryButton
          mode="outlined"
          title="Watch Video Tutorial"
          ButtonIcon={<Icon name="arrow-right-circle" size={20} color={Colors.primary} />}
          handlePress={() => openInApp(guides.tutorial)}
          containerStyle={styles.tutorial}
        />
        {checklist.map(({ id, stepSubText, link }) => (
          <View key={id} style={styles.item}>
            <Pressable
              role="checkbox"
              aria-label={flowing(stepSubText)}
              aria-checked={ticked.has(id)}
              onPress={() => handleTagSelect(id)}
              style={touchArea(20)}
            >
              <CheckMark isChecked={ticked.has(id)} />
            </Pressable>
            <Text style={styles.itemText}>{flowing(stepSubText)}</Text>
            {link ? (
              <TextLink linkText="Learn More" label={`Learn More: ${flowing(stepSubText)}`} handleLinkPress={() => openInApp(link)} linkStyle={styles.link} />
            ) : null}
          </View>
        ))}
      </ScrollView>
      <BottomActions>
        <PrimaryButton title="Connect to Meta" disabled={ticked.size < checklist.length || !isReady} handlePress={startMetaConnection} />
      </BottomActions>
      <ActivityIndicatorInternal isVisible={isChecking} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  plain: { backgroundColor: Colors.white },
  page: { gap: 12, padding: 16 },
  title: { ...Typography.header, textAlign: 'center' },
  text: { color: Colors.textGrey, textAlign: 'center' },
  tutorial: { marginVertical: 8, boxShadow: 'none' },
  item: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 8, backgroundColor: Colors.whitishGrey },
  itemText: { ...Typography.bodyMedium, flex: 1 },
  link: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
});
