import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { OptionList, type Option } from '@/components/overlays/OptionList';
import { Sheet, type SheetProps, type SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { countries } from '@/constants/countries';
import { Colors } from '@/theme';
import type { Examples, Log } from './examples';

function OpenSheet(props: SheetProps) {
  const sheet = useRef<SheetRef>(null);
  useEffect(() => sheet.current?.open(), []);
  return <Sheet ref={sheet} {...props} />;
}

function Picker({ options, first, log }: { options: Option<string>[]; first: string; log: Log }) {
  const [value, setValue] = useState(first);
  const [isVisible, setVisible] = useState(true);
  const choose = (next: string) => {
    log('handleSelect')(next);
    setValue(next);
    setVisible(false);
  };
  return (
    <View style={{ padding: 16 }}>
      <PrimaryButton title={value || 'Choose'} handlePress={() => setVisible(true)} />
      <OptionList isVisible={isVisible} title="Select Currency" options={options} value={value} handleSelect={choose} handleDismiss={() => setVisible(false)} />
    </View>
  );
}

export const examples: Examples = {
  Sheet: {
    'as high as its content': (log) => (
      <OpenSheet label="Notes" handleModalOpen={log('handleModalOpen')} handleModalClose={log('handleModalClose')}>
        <View style={{ padding: 32 }}><Text>Three lines{'\n'}of content{'\n'}and no more</Text></View>
      </OpenSheet>
    ),
    'half the screen': () => <OpenSheet height={420}><View style={{ padding: 32 }}><Text>Short</Text></View></OpenSheet>,
  },
  OptionList: {
    'few options': (log) => (
      <Picker
        log={log}
        first="NGN"
        options={[{ label: 'Select Currency', value: '', color: Colors.grey }, { label: 'Nigerian Naira', value: 'NGN' }, { label: 'US Dollar', value: 'USD' }]}
      />
    ),
    'many options': (log) => <Picker log={log} first="Nigeria" options={countries.map(({ name }) => ({ label: name, value: name }))} />,
  },
};
