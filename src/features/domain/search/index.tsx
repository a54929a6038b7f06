/*
 * Shows the search for a domain name: the field, the verdict on the name looked up, a hint and the
 * names on offer. useDomainSearch holds the text, the requests and the answers; this screen only
 * draws what it returns and passes typing back to it. The one thing it keeps itself is the height
 * of the verdict.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { SearchField } from '@/components/headers/SearchField';
import { Icon } from '@/components/icons/Icon';
import { Note } from '@/components/text/Note';
import { Text } from '@/components/text/Text';
import { useOwnersPage } from '@/features/auth/public';
import { besideKeyboard } from '@/platform/keyboard';
import { Colors, Layout, Typography } from '@/theme';
import { StepIndicator } from '../components/StepIndicator';
import { Offers } from './Offers';
import { useDomainSearch } from './useDomainSearch';

/**
 * The second step counts as reached once there are offers, even if the name that was searched is
 * taken.
 */
const steps = ['Search Domain', 'Choose Domain'];

/**
 * The name is the one that was looked up, in small letters, which may differ from the text now in
 * the field.
 */
function Verdict({ name, isFound }: { name: string; isFound: boolean }) {
  // Colours the icon and the end of the sentence. The name takes it only when it is taken; an
  // available one keeps the usual text colour.
  const color = isFound ? Colors.primary : Colors.red;
  return (
    <View role="status" style={[styles.verdict, { backgroundColor: isFound ? Colors.lighterGreen : Colors.wine }]}>
      <Icon name={isFound ? 'check-circle' : 'close-circle'} size={20} color={color} />
      <Text style={styles.verdictText}>
        <Text style={[Typography.bodyBigSemiBold, !isFound && { color }]}>{name}</Text>
        <Text style={{ color }}>{isFound ? ' is available!' : ' is not available!'}</Text>
      </Text>
    </View>
  );
}

/** Finds a name for the shop's website that can be bought. */
export default function SearchDomain() {
  useOwnersPage();
  const { text, search, isSearching, verdict, offers, example } = useDomainSearch();
  const hasOffers = offers.length > 0;
  // The last measured height of the verdict's box. If a verdict took 56, the empty box keeps at
  // least 56 while offers are below it. With no offers there is nothing to hold still, and the box
  // may shrink to 0.
  const [room, keepRoom] = useState(0);
  return (
    <Screen style={styles.page}>
      <Header left containerStyle={styles.page} />
      <ScrollView {...besideKeyboard} style={Layout.screen} contentContainerStyle={styles.content}>
        <StepIndicator labels={steps} reached={hasOffers ? 2 : 1} ways={[{ fill: hasOffers ? 1 : 0 }]} />
        <View style={styles.field}>
          <SearchField
            value={text}
            handleChange={search}
            placeholder="Search for a domain name"
            isSearching={isSearching}
            color={verdict && (verdict.isFound ? Colors.primary : Colors.red)}
          />
        </View>
        {/* Its room stays free during the next search: the offers must not move under the finger. */}
        <View onLayout={({ nativeEvent }) => keepRoom(nativeEvent.layout.height)} style={hasOffers && !verdict && { minHeight: room }}>
          {verdict ? <Verdict {...verdict} /> : null}
        </View>
        {example ? <Note style={styles.hint}>Add an ending to search, as in {example}</Note> : null}
        <Offers offers={offers} />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { paddingBottom: 32 },
  field: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 8 },
  verdict: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 12, paddingHorizontal: 16, paddingVertical: 12 },
  verdictText: { flex: 1 },
  hint: { paddingHorizontal: 16, paddingVertical: 8 },
});
