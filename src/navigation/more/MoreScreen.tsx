/*
 * Shows the menu under the shop's name, with cards for verification and staff where they apply,
 * and the version at its foot. The sections come from `useMenu`, which is given the check for
 * updates so that a row can start it. The first sections are drawn at once, the others with the
 * sign-out row and the version after the first drawing. Rows reach the scroll view through the
 * `BringIntoView` context, which needs the refs of both the scroll view and the column inside it.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/account/Avatar';
import { MultiLocationSelect } from '@/components/account/MultiLocationSelect';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { screenHeight } from '@/components/screenSize';
import { Text } from '@/components/text/Text';
import { lookForUpdate } from '@/components/updates/lookForUpdate';
import { UpdateOffer } from '@/components/updates/UpdateOffer';
import { ROUTES } from '@/constants/routes';
import { fetchDomains } from '@/features/domain/public';
import { getDesiredTier, getVerificationStage, isVerificationOffered, KycVerificationCard, openVerification } from '@/features/kyc/public';
import { env } from '@/platform/env';
import { runningUpdateLabel } from '@/platform/outside/runningUpdate';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails, getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { useIsDrawn } from '@/utils/hooks';
import { navigateToRoute } from '../core/navigate';
import { BringIntoView } from './BringIntoView';
import { MoreSection } from './MoreSection';
import { SignOutRow } from './SignOutRow';
import { StaffCard } from './StaffCard';
import { useMenu } from './useMenu';

/** An update's label begins with a letter of its own. */
function versionText() {
  // A label 'v12' gives the ending '_12'; without a label the text stops at the app's version.
  const label = runningUpdateLabel();
  return `Zavlo v${env.APP_VERSION}${label ? `_${label.slice(1)}` : ''}`;
}

/** They fill most of the screen. */
const FIRST_SECTIONS = 2;

/** The menu of everything that has no tab of its own. */
export default function MoreScreen() {
  const column = useRef<ScrollView>(null);
  // The column that rows are measured against. It is marked `collapsable={false}` because Android
  // may otherwise leave out a view that only lays out its children, and there would be nothing to
  // measure by.
  const menu = useRef<View>(null);
  // The function itself is passed, not its result, so the label is read on mounting and not at
  // each render.
  const [version] = useState(versionText);
  const [isChecking, setChecking] = useState(false);
  const [isOffering, setOffering] = useState(false);
  const storeName = useAppSelector((state) => getStoreDetails(state).name);
  const avatar = useAppSelector((state) => getAccountDetails(state).avatar);
  const desiredTier = useAppSelector(getDesiredTier);
  // Permissions in the session are what marks a member of staff here.
  const isStaff = useAppSelector((state) => Boolean(state.auth.permissions));
  const isOffered = useAppSelector(isVerificationOffered);
  const stage = useAppSelector(getVerificationStage);
  // The indicator is shown from the press until `lookForUpdate` has finished; the callback opens
  // the offer. With no dependencies the function keeps its identity, so it gives `useMenu` no
  // cause to build new entries.
  const checkForUpdates = useCallback(async () => {
    setChecking(true);
    await lookForUpdate(() => setOffering(true));
    setChecking(false);
  }, []);
  const sections = useMenu(checkForUpdates);

  // What lies below them is drawn right after: the whole menu would show later.
  const isWhole = useIsDrawn();

  useEffect(() => dispatch(fetchDomains()), []);

  // `top` is counted from the start of the column, not of the screen, so it fits `scrollTo`
  // however far the menu is scrolled already. On a screen 800 high a row at 900 scrolls to 900 -
  // 200 = 700, a quarter down the screen; a row at 100 would give -100 and is held at 0. The fixed
  // identity spares the users of the context a render whenever this screen has one.
  const bringIntoView = useCallback((row: View | null) => {
    if (menu.current) row?.measureLayout(menu.current, (_left, top) => column.current?.scrollTo({ y: Math.max(0, top - screenHeight / 4) }));
  }, []);

  // Sections are keyed by heading, so headings must differ; the first ones then stay mounted when
  // the rest is added. The indicator and the offer stand outside the scroll view and don't move
  // with the menu.
  return (
    <Screen>
      <Header
        title={storeName || 'More'}
        titleContainerStyle={styles.title}
        isNavigatorHeader
        right
        rightComponent={<Avatar uri={avatar} size={40} />}
        rightLabel="Profile"
        handleRightPress={() => navigateToRoute(ROUTES.PROFILE)}
      />
      <ScrollView ref={column}>
        <View ref={menu} collapsable={false} style={styles.column}>
          {isOffered ? (
            <KycVerificationCard
              headerText={stage.kycTitle}
              description={stage.kycDescription}
              cardStyle={styles.card}
              onpress={() => openVerification(stage, desiredTier)}
            />
          ) : null}
          {isStaff ? <StaffCard /> : null}
          <MultiLocationSelect />
          <BringIntoView value={bringIntoView}>
            {(isWhole ? sections : sections.slice(0, FIRST_SECTIONS)).map((section) => (
              <MoreSection key={section.heading} {...section} />
            ))}
          </BringIntoView>
          {isWhole ? (
            <>
              <SignOutRow />
              <View style={styles.footer}>
                <Text style={styles.version}>{version}</Text>
              </View>
            </>
          ) : null}
        </View>
      </ScrollView>
      <ActivityIndicatorInternal isVisible={isChecking} />
      <UpdateOffer isVisible={isOffering} handleDismiss={() => setOffering(false)} />
    </Screen>
  );
}

/**
 * The card's -10 takes back the column's top padding, so that the card meets the header.
 */
const styles = StyleSheet.create({
  // Shop names are long, the picture beside them is small.
  title: { flex: 5 },
  column: { paddingHorizontal: 16, paddingTop: 10 },
  card: { marginTop: -10 },
  footer: { alignItems: 'center', paddingVertical: 24 },
  version: { ...Typography.bodySmall, color: Colors.textGrey },
});
