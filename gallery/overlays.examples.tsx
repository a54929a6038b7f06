import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { Sheet, type SheetProps, type SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import type { Examples } from './examples';

function OpenSheet(props: SheetProps) {
  const sheet = useRef<SheetRef>(null);
  useEffect(() => sheet.current?.open(), []);
  return <Sheet ref={sheet} {...props} />;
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
};
