/*
 * Collects pictures, logos and icons as examples: each group maps a label to a function that
 * returns what to draw. Two makers, show and showSmall, run while the module loads and hand back
 * such a function, so nothing is drawn until it is called. Where a layout needs other sizes, a
 * coloured ground or extra props, it is written out by hand. The icon examples loop over lists
 * instead: the tab names are typed out here, the line icons are read from the path table. The
 * hand-written layouts share their styles with the two makers.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountCreated } from '@/assets/pictures/AccountCreated';
import { AccountDeactivated } from '@/assets/pictures/AccountDeactivated';
import { BankAccount } from '@/assets/pictures/BankAccount';
import { BankAttention } from '@/assets/pictures/BankAttention';
import { CelebrationBox } from '@/assets/pictures/CelebrationBox';
import { ChooseLocation } from '@/assets/pictures/ChooseLocation';
import { ConnectedGlobe, Orbit } from '@/assets/pictures/ConnectedGlobe';
import { CompanyPaper } from '@/assets/pictures/CompanyPaper';
import { ConnectedApps } from '@/assets/pictures/ConnectedApps';
import { CustomizeColour } from '@/assets/pictures/CustomizeColour';
import { CustomizeFeatures } from '@/assets/pictures/CustomizeFeatures';
import { CustomizeListing } from '@/assets/pictures/CustomizeListing';
import { EmptyCampaigns } from '@/assets/pictures/EmptyCampaigns';
import { EmptyCollections } from '@/assets/pictures/EmptyCollections';
import { EmptyCustomers } from '@/assets/pictures/EmptyCustomers';
import { EmptyDiscounts } from '@/assets/pictures/EmptyDiscounts';
import { EmptyDomains } from '@/assets/pictures/EmptyDomains';
import { EmptyExpenses } from '@/assets/pictures/EmptyExpenses';
import { EmptyMessages } from '@/assets/pictures/EmptyMessages';
import { EmptyNotifications } from '@/assets/pictures/EmptyNotifications';
import { EmptyOrders } from '@/assets/pictures/EmptyOrders';
import { EmptyProducts } from '@/assets/pictures/EmptyProducts';
import { EmptyReferrals } from '@/assets/pictures/EmptyReferrals';
import { EmptySearch } from '@/assets/pictures/EmptySearch';
import { EmptyShipping } from '@/assets/pictures/EmptyShipping';
import { EmptyStaff } from '@/assets/pictures/EmptyStaff';
import { EmptyTaxes } from '@/assets/pictures/EmptyTaxes';
import { EmptyTransactions } from '@/assets/pictures/EmptyTransactions';
import { FirstCoupon } from '@/assets/pictures/FirstCoupon';
import { FirstDiscount } from '@/assets/pictures/FirstDiscount';
import { FirstOrder } from '@/assets/pictures/FirstOrder';
import { FirstProduct } from '@/assets/pictures/FirstProduct';
import { IdentityCard } from '@/assets/pictures/IdentityCard';
import { IdentityCheck } from '@/assets/pictures/IdentityCheck';
import { IdentityPaper } from '@/assets/pictures/IdentityPaper';
import { InstagramSales } from '@/assets/pictures/InstagramSales';
import { InviteSent } from '@/assets/pictures/InviteSent';
import { LoadFailed } from '@/assets/pictures/LoadFailed';
import { Logo } from '@/assets/pictures/Logo';
import { LogoMark } from '@/assets/pictures/LogoMark';
import { Maintenance } from '@/assets/pictures/Maintenance';
import { MatchPayment } from '@/assets/pictures/MatchPayment';
import { MessagingCredits } from '@/assets/pictures/MessagingCredits';
import { NewFeature } from '@/assets/pictures/NewFeature';
import { NightGlow } from '@/assets/pictures/NightGlow';
import { OrdersAttention } from '@/assets/pictures/OrdersAttention';
import type { PictureProps } from '@/assets/pictures/parts/Canvas';
import { ReferralFriends } from '@/assets/pictures/ReferralFriends';
import { ReferralGift } from '@/assets/pictures/ReferralGift';
import { SomethingWrong } from '@/assets/pictures/SomethingWrong';
import { StatusError } from '@/assets/pictures/StatusError';
import { StatusSuccess } from '@/assets/pictures/StatusSuccess';
import { StatusWarning } from '@/assets/pictures/StatusWarning';
import { StepDone } from '@/assets/pictures/StepDone';
import { StoreReady } from '@/assets/pictures/StoreReady';
import { StoreUpdate } from '@/assets/pictures/StoreUpdate';
import { Tada } from '@/assets/pictures/Tada';
import { Terminal } from '@/assets/pictures/Terminal';
import { TerminalCard } from '@/assets/pictures/TerminalCard';
import { TerminalSign } from '@/assets/pictures/TerminalSign';
import { TerminalWelcome } from '@/assets/pictures/TerminalWelcome';
import { ThemesOnSale } from '@/assets/pictures/ThemesOnSale';
import { ThemeWall } from '@/assets/pictures/ThemeWall';
import { TierBadge } from '@/assets/pictures/TierBadge';
import { UpdateCard } from '@/assets/pictures/UpdateCard';
import { UpdateLater } from '@/assets/pictures/UpdateLater';
import { UpdateOffer } from '@/assets/pictures/UpdateOffer';
import { UpdateProgress } from '@/assets/pictures/UpdateProgress';
import { WebsiteLaunched } from '@/assets/pictures/WebsiteLaunched';
import { WebsiteReady } from '@/assets/pictures/WebsiteReady';
import { WebsiteTemplate } from '@/assets/pictures/WebsiteTemplate';
import { WelcomeAllInOne } from '@/assets/pictures/WelcomeAllInOne';
import { WelcomeSales } from '@/assets/pictures/WelcomeSales';
import { WelcomeWebsite } from '@/assets/pictures/WelcomeWebsite';
import { WhatsNew } from '@/assets/pictures/WhatsNew';
import { YearInReview } from '@/assets/pictures/YearInReview';
import { Icon } from '@/components/icons/Icon';
import { paths, type IconName } from '@/components/icons/paths';
import { TabIcon, type TabIconName } from '@/components/icons/tabs';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import type { Examples } from './examples';

/**
 * What show and showSmall accept. Both draw a picture at least once as a bare element with no
 * props, so a component fits only if it can do without them and also takes a width and a height.
 * One that is to be shown with something more, as TierBadge is with its tier, is written out in
 * its own example.
 */
type Picture = ComponentType<PictureProps>;

/** Each picture at its real size on white, then small on white and on a tint. */
const show =
  (...pictures: Picture[]) =>
  () => (
    <View style={styles.page}>
      {pictures.map((One, index) => (
        <View key={index} style={styles.row}>
          <One />
          <View>
            <View style={styles.small}>
              <One width={64} height={64} />
            </View>
            <View style={[styles.small, styles.tint]}>
              <One width={64} height={64} />
            </View>
          </View>
        </View>
      ))}
    </View>
  );

/**
 * Draws the whole set at its own size on white, then again on light grey, and last the first three
 * at 110 by 110. Nine pictures, as in both Empty examples, make 9 + 9 + 3 = 21 drawings. The order
 * of the arguments therefore decides which ones are also seen resized; with fewer than three,
 * slice simply returns what there is. The colour is the key of its row, so the two colours must
 * differ.
 */
const showSmall =
  (...pictures: Picture[]) =>
  () => (
    <View style={styles.page}>
      {[Colors.white, Colors.greyLight].map((backgroundColor) => (
        <View key={backgroundColor} style={[styles.grid, { backgroundColor }]}>
          {pictures.map((One, index) => (
            <One key={index} />
          ))}
        </View>
      ))}
      <View style={styles.grid}>
        {pictures.slice(0, 3).map((One, index) => (
          <One key={index} width={110} height={110} />
        ))}
      </View>
    </View>
  );

/**
 * The type catches a misspelt name but not a missing one: a tab added to TabIconName shows up in
 * the gallery only once it is listed here too. The order is the order in which the icons are
 * drawn.
 */
const tabs: TabIconName[] = ['home', 'products', 'orders', 'messaging', 'customers', 'more'];

/**
 * The outer key is the group and the inner key the label, and each value must be a function, not a
 * finished element. An entry made with show already holds the function that show returned, while
 * the others are arrow functions written in place. WhatsNew is drawn twice at a width of 100%,
 * first in a box that sets no width and then in one of 300, so that its layout can be compared at
 * two widths.
 */
export const examples: Examples = {
  Welcome: {
    pages: show(WelcomeWebsite, WelcomeAllInOne, WelcomeSales),
  },
  Results: {
    'success, error, warning': show(StatusSuccess, StatusError, StatusWarning),
    'first product, discount, coupon': show(FirstProduct, FirstDiscount, FirstCoupon),
    'first order, tada, box': show(FirstOrder, Tada, CelebrationBox),
    'account, store, invitation': show(AccountCreated, StoreReady, AccountDeactivated, InviteSent),
    website: show(WebsiteLaunched, WebsiteReady, ChooseLocation),
    referrals: show(ReferralGift, ReferralFriends),
  },
  Website: {
    'introduction, template, connection': () => (
      <View style={styles.grid}>
        {[CustomizeFeatures, CustomizeColour, CustomizeListing].map((One, index) => (
          <One key={index} width={110} height={222} />
        ))}
        <WebsiteTemplate width={150} height={200} />
        <ConnectedGlobe />
        <Orbit />
      </View>
    ),
  },
  Updates: {
    'store update, offer, progress': show(StoreUpdate, UpdateOffer, UpdateProgress),
    'card, later, bullet, stopped': () => (
      <View style={styles.page}>
        <View style={[styles.grid, { backgroundColor: Colors.green }]}>
          <UpdateCard />
        </View>
        <View style={styles.grid}>
          <UpdateLater />
          <NewFeature />
          <StepDone />
          <SomethingWrong />
        </View>
        <View style={styles.wide}>
          <WhatsNew width="100%" />
        </View>
        <View style={[styles.wide, { width: 300 }]}>
          <WhatsNew width="100%" />
        </View>
      </View>
    ),
  },
  Payments: {
    // Terminal stands straight on the page, while the two after it share a green grid. The style
    // array adds only the background to the grid, whose wrapping, gaps and padding stay as they
    // are. TerminalSign comes twice, at its own size and at 36 by 36, to show whether its details
    // survive being made small.
    terminal: () => (
      <View style={styles.page}>
        <Terminal />
        <View style={[styles.grid, { backgroundColor: Colors.green }]}>
          <TerminalWelcome />
          <TerminalCard />
        </View>
        <View style={styles.grid}>
          <TerminalSign />
          <TerminalSign width={36} height={36} />
        </View>
      </View>
    ),
    // The same picture without and with isPart, side by side. The bare attribute passes true, and
    // the first drawing leaves the prop undefined, so it shows the component's default.
    matching: () => (
      <View style={styles.grid}>
        <MatchPayment />
        <MatchPayment isPart />
      </View>
    ),
  },
  Home: {
    // Here the grid is the outermost view, without the page style around it, so the green reaches
    // as far as the grid does and the only inset set here is its padding of 12.
    offers: () => (
      <View style={[styles.grid, { backgroundColor: Colors.green }]}>
        <ThemesOnSale />
        <YearInReview />
        <IdentityCard />
      </View>
    ),
    // Drawn without a view around it, so no padding narrows it. Its width of 390 equals that of
    // the viewport in which pictures.ts opens the examples, and its height is two and a half times
    // the width.
    themes: () => <ThemeWall width={390} height={975} />,
    // Given no size and no ground, so everything seen here comes from the component's own
    // defaults.
    night: () => <NightGlow />,
  },
  Messaging: {
    'connected apps, Instagram, credits': show(ConnectedApps, InstagramSales, MessagingCredits),
  },
  Settings: {
    // Only IdentityCheck gets the green ground; the papers and badges lie on a grid without a
    // colour. TierBadge appears once for each of the tiers 1 and 2, so a change to one can be held
    // against the other.
    verification: () => (
      <View style={styles.page}>
        <View style={[styles.grid, { backgroundColor: Colors.green }]}>
          <IdentityCheck />
        </View>
        <View style={styles.grid}>
          <IdentityPaper />
          <CompanyPaper />
          <TierBadge tier={1} />
          <TierBadge tier={2} />
        </View>
      </View>
    ),
    'bank account, maintenance': () => (
      <View style={styles.grid}>
        <BankAccount />
        <BankAttention />
        <Maintenance />
      </View>
    ),
  },
  Empty: {
    shop: showSmall(EmptyProducts, EmptyCollections, EmptyOrders, OrdersAttention, EmptyCustomers, EmptySearch, EmptyDiscounts, EmptyTransactions, LoadFailed),
    more: showSmall(EmptyStaff, EmptyShipping, EmptyTaxes, EmptyExpenses, EmptyDomains, EmptyCampaigns, EmptyMessages, EmptyReferrals, EmptyNotifications),
  },
  Logo: {
    // The second and third logo have the same 222 by 72 and differ only in light and in the splash
    // colour behind it, so any other difference between them comes from that prop. LogoMark is
    // drawn at 96, at its default size and at 24.
    sizes: () => (
      <View style={styles.page}>
        <Logo />
        <Logo width={222} height={72} />
        <View style={[styles.grid, { backgroundColor: Colors.splash }]}>
          <Logo light width={222} height={72} />
        </View>
        <View style={styles.grid}>
          <LogoMark width={96} height={96} />
          <LogoMark />
          <LogoMark width={24} height={24} />
        </View>
      </View>
    ),
  },
  Icons: {
    // Two rows at the default size, focused first, then the same two at 40: 6 names × 2 states × 2
    // sizes = 24 icons. A boolean is not a valid key type, hence String(focused). The keys 'true'
    // and 'false' occur in both halves without a clash, because keys need to be unique only within
    // one array. The list read inside is the constant above, not this property of the same name.
    tabs: () => (
      <View style={styles.page}>
        {[true, false].map((focused) => (
          <View key={String(focused)} style={styles.grid}>
            {tabs.map((name) => (
              <TabIcon key={name} name={name} focused={focused} />
            ))}
          </View>
        ))}
        {[true, false].map((focused) => (
          <View key={String(focused)} style={styles.grid}>
            {tabs.map((name) => (
              <TabIcon key={name} name={name} focused={focused} size={40} />
            ))}
          </View>
        ))}
      </View>
    ),
    // Goes through the path table itself, so a newly added icon appears here without a change to
    // this example. Object.keys is typed as returning plain strings, and the cast gives back the
    // narrower type that Icon asks for.
    lines: () => (
      <View style={styles.icons}>
        {(Object.keys(paths) as IconName[]).map((name) => (
          <View key={name} style={styles.icon}>
            <Icon name={name} color={Colors.primary} />
            <Text style={Typography.bodySmall}>{name}</Text>
          </View>
        ))}
      </View>
    ),
  },
};

/**
 * Declared last, yet used by everything above: that works because the styles are read only when an
 * example is drawn, after the module has loaded. Reading them while show or showSmall is being
 * called would throw. A small tile measures 64 + 2 × 6 = 76 each way. The wide box clips its
 * content to the rounded corners, and at a width of 300 its borders leave 298 inside. Icon cells
 * are 74 wide, so five fit where 390 is available: 390 − 16 = 374, and 5 × 74 = 370.
 */
const styles = StyleSheet.create({
  page: { padding: 8, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  small: { padding: 6, borderRadius: 8 },
  tint: { backgroundColor: Colors.greyLight },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, padding: 12 },
  wide: { borderWidth: 1, borderColor: Colors.grey, borderRadius: 16, overflow: 'hidden' },
  icons: { flexDirection: 'row', flexWrap: 'wrap', padding: 8 },
  icon: { width: 74, height: 58, alignItems: 'center' },
});
