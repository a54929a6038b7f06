import { memo, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NO_FIGURE, StatCard } from '@/components/display/StatCard';
import { ActionMenu } from '@/components/overlays/ActionMenu';
import { Text } from '@/components/text/Text';
import { getGlobalData, getStats } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Fonts, Typography } from '@/theme';
import { useToday } from '@/utils/hooks';
import { getCurrencySymbolByCurrencyCode } from '@/utils/lookups';
import { formatTotalOrderPrice, hasAmount } from '@/utils/money';
import { figuresOf, INIT_DASHBOARD_STATS, periodName } from '../logic/figures';
import { canSeeFigures } from '../logic/status';
import { DomainNotices } from './DomainNotices';

const tints = [Colors.lighterGreen, Colors.lightBlue, Colors.lightOrange, Colors.wine];

/** The shop's figures for the day, the week or the month. */
export const HomeScreenStats = memo(() => {
  const isAllowed = useAppSelector(canSeeFigures);
  const stats = useAppSelector(getStats);
  const day = useAppSelector((state) => getGlobalData(state).statsDay);
  const today = useToday();
  const currency = useAppSelector((state) => getStoreDetails(state).currency) || 'NGN';
  const [currentTimeline, setCurrentTimeline] = useState('week');
  const [groups, setGroups] = useState(INIT_DASHBOARD_STATS);
  const newest = useMemo(() => figuresOf(stats, day, today), [stats, day, today]);
  if (newest && newest !== groups) setGroups(newest);
  if (!isAllowed) return null;

  const [total, ...others] = groups;
  const sales = total?.[0]?.stats ?? {};
  const items = Object.keys(sales).map((period) => ({ title: periodName(period), action: () => setCurrentTimeline(period) }));
  return (
    <View>
      <View style={styles.head}>
        <Text style={styles.label}>Total sales</Text>
        <ActionMenu label={periodName(currentTimeline)} items={items} labelIconStyle={{ color: Colors.primary }} />
      </View>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
        {hasAmount(sales[currentTimeline]) ? (
          <>
            <Text style={styles.symbol}>{getCurrencySymbolByCurrencyCode(currency)}</Text>
            {formatTotalOrderPrice(sales[currentTimeline], currency, 3)}
          </>
        ) : (
          NO_FIGURE
        )}
      </Text>
      <DomainNotices />
      <View style={styles.cards}>
        {others.map((group, index) => (
          <StatCard
            key={group[0]?.title}
            stat={group}
            currentTimeline={currentTimeline}
            isFirstChild={index === 0}
            isLastChild={index === others.length - 1}
            containerStyle={[styles.card, { backgroundColor: tints[index] }]}
            titleStyle={styles.title}
          />
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { ...Typography.bodyMedium, color: Colors.textGrey },
  total: { fontFamily: Fonts.CalibreSemiBold, fontSize: 48, lineHeight: 58 },
  symbol: { fontFamily: Fonts.CalibreSemiBold, fontSize: 18 },
  cards: { flexDirection: 'row', marginTop: 8 },
  card: { paddingHorizontal: 0 },
  title: { fontSize: 11 },
});
