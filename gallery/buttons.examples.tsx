import { View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Colors, StyleConstants } from '@/theme';
import type { Examples } from './examples';

export const examples: Examples = {
  PrimaryButton: {
    'all looks': (log) => (
      <View style={{ padding: 16, gap: 16 }}>
        <PrimaryButton title="Save" handlePress={log('handlePress')} />
        <PrimaryButton title="Saving..." loading />
        <PrimaryButton title="Save" disabled disabledStyle={{ backgroundColor: Colors.grey2 }} />
        <PrimaryButton title="Delete" config={StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER} />
        <PrimaryButton title="Cancel" mode="outlined" containerStyle={{ borderWidth: 1, borderColor: Colors.primary }} />
        <PrimaryButton title="A title that is far too long for the width of a phone" />
      </View>
    ),
  },
  BottomActions: {
    'two buttons': () => (
      <View style={{ flex: 1, justifyContent: 'flex-end' }}>
        <BottomActions>
          <PrimaryButton title="Remove" color={Colors.redDark} containerStyle={{ width: '49%' }} />
          <PrimaryButton title="Keep" containerStyle={{ width: '49%' }} />
        </BottomActions>
      </View>
    ),
  },
};
