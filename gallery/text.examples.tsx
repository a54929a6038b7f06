/*
 * Shows the text components, mostly in pairs that bring out one difference: a short and a long
 * text, with and without an option, just within and just over a limit. Nearly all are stacked in
 * the same padded column, and the type scale is drawn from a list of style names. Only the links
 * that are given a handler use the log.
 */
import { View } from 'react-native';
import { AgreementComponent } from '@/components/text/AgreementComponent';
import { BlockTextLink } from '@/components/text/BlockTextLink';
import { ChevronLink } from '@/components/text/ChevronLink';
import { HelperText } from '@/components/text/HelperText';
import { LimitTextComponent } from '@/components/text/LimitTextComponent';
import { Note } from '@/components/text/Note';
import { ScreenTitle } from '@/components/text/ScreenTitle';
import { SignupHeader } from '@/components/text/SignupHeader';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { TextWithoutFontScaling } from '@/components/text/TextWithoutFontScaling';
import { WebAppNote } from '@/components/text/WebAppNote';
import { Colors, Typography } from '@/theme';
import type { Examples } from './examples';

/**
 * A plain object rather than a stylesheet entry, so an example can use it as it is, put it in an
 * array with additions, or spread it into a new object. It is shared, so it must not be changed in
 * place.
 */
const column = { padding: 16, gap: 24 };
/**
 * Names of entries in Typography, not styles themselves. as const keeps them as exact names, which
 * lets Typography[name] pass the type check; as plain strings they would not. A new entry in
 * Typography has to be added here to be seen.
 */
const styles = [
  'headerLarge',
  'header1',
  'header2',
  'bodyLarge',
  'bodyBigger',
  'bodyBigSemiBold',
  'bodyBig',
  'bodyMedium',
  'bodySmall',
  'bodyExtraSmall',
] as const;

/**
 * The two LimitTextComponent texts sit on either side of the limit of 9: `Adire bag` has exactly 9
 * characters and `Adire bags` has 10. The disabled TextLink still gets a handler, so a press that
 * came through would show up in the log.
 */
export const examples: Examples = {
  Text: {
    'the type scale': () => (
      <View style={{ padding: 16, gap: 8 }}>
        {styles.map((name) => (
          <Text key={name} style={Typography[name]}>
            {name}: ₦12,500.00
          </Text>
        ))}
        <TextWithoutFontScaling>TextWithoutFontScaling</TextWithoutFontScaling>
      </View>
    ),
  },
  ScreenTitle: {
    'short and long': () => (
      <View style={column}>
        <ScreenTitle title="Welcome back" />
        <ScreenTitle title="Tell us a little more about your business" />
      </View>
    ),
  },
  SignupHeader: {
    'with and without a text': () => (
      <View style={column}>
        <SignupHeader title="Welcome back" subTitle="Manage your business like a pro, track sales." />
        <SignupHeader title="Reset Password" />
      </View>
    ),
  },
  HelperText: {
    // Sets only a padding at the top, unlike the shared column, so any space at the sides is the
    // component's own.
    hint: () => (
      <View style={{ paddingTop: 16 }}>
        <HelperText text="Any edit done here on this item does not affect the main product details on your store." />
      </View>
    ),
  },
  Note: {
    'short and long': () => (
      <View style={column}>
        <Note>The following fields are optional</Note>
        <Note>Coupon will only be applied to the products selected when customers shop on your website</Note>
      </View>
    ),
  },
  WebAppNote: {
    'with and without an icon': () => (
      <View style={column}>
        <WebAppNote path="products" text=" to access a more detailed history on the Zavlo web app." hasIcon />
        <WebAppNote path="store/location" before="You can set up or add locations directly on the Zavlo web app. " text=" to add more locations." />
      </View>
    ),
  },
  LimitTextComponent: {
    'whole and cut': () => (
      <View style={column}>
        <LimitTextComponent text="Adire bag" limit={9} />
        <LimitTextComponent text="Adire bags" limit={9} />
      </View>
    ),
  },
  AgreementComponent: {
    'terms line': () => (
      <View style={column}>
        <AgreementComponent />
      </View>
    ),
  },
  TextLink: {
    'all looks': (log) => (
      <View style={column}>
        <TextLink linkText="Forgot password?" handleLinkPress={log('handleLinkPress')} />
        <TextLink linkText="Edit Details" disabled handleLinkPress={log('handleLinkPress')} />
        <TextLink linkText="Underlined" underline containerStyle={{ alignSelf: 'center' }} />
        <TextLink linkText="https://a-very-long-shop-name-that-does-not-fit.example/products/adire" ellipsizeMode="middle" />
      </View>
    ),
  },
  ChevronLink: {
    // Children of a column stretch to its full width by default; flex-start lets the link be only
    // as wide as its content.
    short: (log) => (
      <View style={[column, { alignItems: 'flex-start' }]}>
        <ChevronLink text="10% off" handlePress={log('handlePress')} />
      </View>
    ),
  },
  BlockTextLink: {
    'on a dark ground': (log) => (
      <View style={{ ...column, backgroundColor: Colors.black }}>
        <BlockTextLink
          linkText="How can I fix this issue?"
          handleLinkPress={log('handleLinkPress')}
          linkStyle={{ color: Colors.white, textDecorationLine: 'underline' }}
        />
      </View>
    ),
  },
};
