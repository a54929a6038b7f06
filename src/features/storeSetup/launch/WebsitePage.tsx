/*
 * Lays out the page that both screens with a website address share: a result page with a fixed
 * title, a grey box around the caller's address, and a close button on top. The caller supplies
 * the picture, the body and the buttons, and these go on to ResultPage. The close button and the
 * back button both reset to the main tabs.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icons/Icon';
import { CloseButton } from '@/components/overlays/CloseButton';
import { ResultPage } from '@/components/results/ResultPage';
import { Text } from '@/components/text/Text';
import { resetToMainTabs } from '@/navigation/core/navigate';
import { useBackButton } from '@/navigation/core/useBackButton';
import { Colors, Layout } from '@/theme';

/**
 * All of these but link are spread into ResultPage, ahead of title and details, so those two
 * cannot be overridden from here.
 */
interface WebsitePageProps {
  picture: ReactNode;
  hasConfetti: boolean;
  /** The website's address. */
  link: ReactNode;
  body: string;
  /** What can be done with the address. */
  children: ReactNode;
}

/** Shows merchants their new website. It is left for the main tabs only. */
export function WebsitePage({ link, ...page }: WebsitePageProps) {
  // The close button is positioned absolutely, so the inset has to be added by hand: an inset of
  // 44 puts it at 64.
  const { top } = useSafeAreaInsets();
  useBackButton(() => resetToMainTabs());
  return (
    <View style={Layout.screen}>
      <ResultPage
        {...page}
        // In one line on a narrow phone, too.
        title={<Text style={{ fontSize: 26 }}>Yaay! Your website is ready!</Text>}
        details={
          <View style={styles.link}>
            <Icon name="link" size={20} color={Colors.textGrey} />
            {link}
          </View>
        }
      />
      <View style={[styles.close, { top: top + 20 }]}>
        <CloseButton size={18} color={Colors.textGrey} handlePress={() => resetToMainTabs()} />
      </View>
    </View>
  );
}

/**
 * The address shares this row with the icon, so a caller's text needs flex: 1 to fill the rest.
 */
const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    width: '100%',
    padding: 16,
    marginVertical: 16,
    borderRadius: 8,
    backgroundColor: Colors.greyLight,
  },
  close: { position: 'absolute', right: 20 },
});
