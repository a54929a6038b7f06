import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { mayManage } from '@/features/auth/public';
import { lazy } from '@/navigation/core/lazy';
import { useAppSelector } from '@/state/rootState';
import type { StockLevelProps } from './StockLevel';

// With its sheets: nobody needs them before a product is opened.
const StockLevel = lazy(() => import('./StockLevel'));

/** What lies at the current location, and the way to add to it or take from it; nothing for those who may not. */
export const CurrentStockLevel = memo((props: StockLevelProps) =>
  useAppSelector(mayManage('products')) ? (
    <View style={styles.room}>
      <StockLevel {...props} />
    </View>
  ) : null,
);

// As high as what will stand there.
const styles = StyleSheet.create({ room: { minHeight: 106, marginHorizontal: 16 } });
