import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { UnderlinedTabs } from '@/components/headers/UnderlinedTabs';
import type { SheetRef } from '@/components/overlays/Sheet';
import { useOwnersPage } from '@/features/auth/public';
import { useParams } from '@/navigation/core/useParams';
import { Layout } from '@/theme';
import { fetchMyThemes } from '../api/requests';
import { MoreThemes } from './MoreThemes';
import { MyThemes } from './MyThemes';
import { NewThemesIntroModal } from './NewThemesIntroModal';

const MORE = 1;
const tabAt = (index?: string) => (Number(index) === MORE ? MORE : 0);
/** How long a shop without themes reads that it has none. */
const PAUSE_MS = 2000;

/** The looks that the shop's website can take. */
export default function StoreFrontCustomisation() {
  useOwnersPage();
  const { index } = useParams('NEW_STORE_THEME');
  const [tab, setTab] = useState(tabAt(index));
  // For the next themes: nothing opens their introduction until then.
  const introduction = useRef<SheetRef>(null);
  // Each time that the screen comes into view, it opens where its opener wants it to.
  useFocusEffect(
    useCallback(() => {
      if (index) setTab(tabAt(index));
    }, [index]),
  );
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const leaving = new AbortController();
    fetchMyThemes(leaving.signal)().then(
      (own) => {
        if (own.length === 0) timer = setTimeout(() => setTab(MORE), PAUSE_MS);
      },
      () => {},
    );
    return () => {
      leaving.abort();
      clearTimeout(timer);
    };
  }, []);
  return (
    <Screen>
      <Header title="Storefront Customisation" left />
      <View style={Layout.screen}>
        <UnderlinedTabs titles={['My Themes', 'More Themes']} selected={tab} select={setTab} />
        {tab === MORE ? <MoreThemes /> : <MyThemes />}
      </View>
      <NewThemesIntroModal ref={introduction} />
    </Screen>
  );
}
