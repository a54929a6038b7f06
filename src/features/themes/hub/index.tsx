import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { UnderlinedTabs } from '@/components/headers/UnderlinedTabs';
import { useParams } from '@/navigation/core/useParams';
import { Layout } from '@/theme';
import { fetchMyThemes } from '../api/requests';
import { MoreThemes } from './MoreThemes';
import { MyThemes } from './MyThemes';

const MORE = 1;
/** So long a shop without themes reads that it has none. */
const PAUSE_MS = 2000;

/** The looks that the shop's website can take. */
export default function StoreFrontCustomisation() {
  const isShown = useIsFocused();
  const { index } = useParams('NEW_STORE_THEME');
  const [tab, setTab] = useState(0);
  const [seen, setSeen] = useState<{ isShown: boolean; index?: string }>();
  // Each time that the screen comes into view, it opens where its opener wants it to.
  if (seen?.isShown !== isShown || seen.index !== index) {
    setSeen({ isShown, index });
    if (isShown && index) setTab(Number(index) === MORE ? MORE : 0);
  }
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let hasLeft = false;
    fetchMyThemes()().then((own) => {
      if (own.length === 0 && !hasLeft) timer = setTimeout(() => setTab(MORE), PAUSE_MS);
    }, () => {});
    return () => {
      hasLeft = true;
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
    </Screen>
  );
}
