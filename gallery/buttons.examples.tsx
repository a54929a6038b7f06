/*
 * Lays out the button components in their looks and states for the gallery: outlined, dangerous,
 * busy, disabled, with an icon, and in pairs at the foot of a page. The variants are functions
 * that return a fixed layout and keep no state, so a busy button stays busy for as long as it is
 * shown. Handlers come from the gallery's log, called with the name of the prop, and what they
 * receive is printed below the example. Buttons without a handler are there for their look.
 */
import { View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { CustomButton } from '@/components/buttons/CustomButton';
import { DeleteButton } from '@/components/buttons/DeleteButton';
import { IconButton } from '@/components/buttons/IconButton';
import { InlineIconButton } from '@/components/buttons/InlineIconButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryButtonLink } from '@/components/buttons/PrimaryButtonLink';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, StyleConstants } from '@/theme';
import type { Examples } from './examples';

/**
 * The gap sets the children apart, so they need no margins of their own here.
 */
const column = { padding: 16, gap: 16 };
/**
 * Two of these take 98% of the row and leave 2% free. The as const keeps '49%' a literal type;
 * widened to string, it would not fit the type of a style's width.
 */
const half = { width: '49%' } as const;
/**
 * Covers just the box: the Reject button that uses it gets its red title separately, through
 * titleStyle.
 */
const outline = { backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.red };

/**
 * The keys become part of the gallery's addresses, as in 'buttons/PrimaryButton/all looks', so
 * renaming one changes its address. Some disabled and loading buttons get a handler too: a press
 * that still came through would show as a line in the log.
 */
export const examples: Examples = {
  PrimaryButton: {
    'all looks': (log) => (
      <View style={column}>
        <PrimaryButton title="Save" handlePress={log('handlePress')} />
        <PrimaryButton title="Delete" config={StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER} handlePress={log('handlePress')} />
        <PrimaryButton title="Cancel" mode="outlined" handlePress={log('handlePress')} />
        <PrimaryButton title="Outline on the box" mode="outlined" containerStyle={{ borderWidth: 1, borderColor: Colors.primary, elevation: 0 }} />
        <PrimaryButton title="In capitals" uppercase />
        <PrimaryButton title="Next" ButtonIcon={<Icon name="arrow-right" size={20} color={Colors.white} />} />
        <PrimaryButton title="A title that is far too long for the width of a phone" />
      </View>
    ),
    'busy and disabled': (log) => (
      <View style={column}>
        <PrimaryButton title="Validating Info..." loading handlePress={log('handlePress')} />
        <PrimaryButton title="Request Payment" mode="outlined" loading />
        <PrimaryButton title="Deleting..." config={StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER} loading disabled />
        <PrimaryButton title="Save" disabled handlePress={log('handlePress')} />
        <PrimaryButton title="Save" disabled disabledStyle={{ backgroundColor: Colors.grey2 }} />
        <PrimaryButton title="Cancel" mode="outlined" disabled />
      </View>
    ),
  },
  DeleteButton: {
    'beside another, at rest and busy': (log) => (
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', padding: 16 }}>
        <DeleteButton handlePress={log('handlePress')} />
        <DeleteButton loading handlePress={log('handlePress')} />
      </View>
    ),
  },
  IconButton: {
    'side by side': (log) => (
      <View style={{ flexDirection: 'row', padding: 16 }}>
        <IconButton icon="phone" label="Call" handlePress={log('handlePress')} />
        <IconButton icon="whatsapp" label="WhatsApp" disabled handlePress={log('handlePress')} />
        <IconButton icon="more" label="Options" color={Colors.arrowGrey} handlePress={log('handlePress')} />
      </View>
    ),
  },
  BottomActions: {
    // Three bars above one another: a single action, a pair, and a pair in a bar without
    // elevation. Both buttons of a pair get half, which together stays under the full width. In
    // the last pair one button is at rest and the other is loading, so their sizes can be
    // compared.
    bars: () => (
      <View style={{ flex: 1, justifyContent: 'flex-end', gap: 24, backgroundColor: Colors.grey3 }}>
        <BottomActions>
          <PrimaryButton title="Continue" />
        </BottomActions>
        <BottomActions>
          <PrimaryButton title="Reject" containerStyle={half} buttonStyle={outline} titleStyle={{ color: Colors.red }} />
          <PrimaryButton title="Confirm Payment" containerStyle={half} />
        </BottomActions>
        <BottomActions containerStyle={{ elevation: 0 }}>
          <PrimaryButton title="Remove" color={Colors.redDark} containerStyle={half} />
          <PrimaryButton title="Saving..." loading containerStyle={half} />
        </BottomActions>
      </View>
    ),
  },
  CustomButton: {
    'all looks': (log) => (
      <View style={column}>
        <CustomButton text="Copy link" variant="primary" onPress={log('onPress')} />
        <CustomButton text="Share" ButtonIcon={<Icon name="share" size={18} color={Colors.primary} />} onPress={log('onPress')} />
        <CustomButton text="Loading" variant="primary" loading onPress={log('onPress')} />
        <CustomButton text="Disabled" disabled onPress={log('onPress')} />
      </View>
    ),
  },
  InlineIconButton: {
    'beside a text': (log) => (
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
        <Text>Order #104</Text>
        <InlineIconButton icon="info" label="Order ID" size={14} handlePress={log('handlePress')} />
      </View>
    ),
  },
  PrimaryButtonLink: {
    'all looks': (log) => (
      <View style={column}>
        <PrimaryButtonLink text="Don't have an account?" linkText="Sign up" handleLinkPress={log('handleLinkPress')} />
        <PrimaryButtonLink text="Already have an account?" linkText="Sign in" disabled handleLinkPress={log('handleLinkPress')} />
        <PrimaryButtonLink linkText="Logout" handleLinkPress={log('handleLinkPress')} />
      </View>
    ),
  },
};
