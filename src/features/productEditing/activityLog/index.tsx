/*
 * Shows the activities of one kind for one product, under a total for the week. The product's id
 * and the kind come from the route, and the kind is checked before anything is fetched with it.
 * useActivities supplies the rows and the weekly figure, while useProduct is asked separately for
 * the name that the rows show. Without a known kind the product is not fetched, the title is just
 * "Product" and the list stays empty.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyProducts } from '@/assets/pictures/EmptyProducts';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/text/Text';
import { ACTIVITY_WORDS } from '@/features/products/constants';
import { readProduct, useProduct } from '@/features/products/public';
import type { ProductActivityEntry } from '@/features/products/types';
import { useParams } from '@/navigation/core/useParams';
import { useRecordId } from '@/navigation/core/useRecordId';
import { Layout, Typography } from '@/theme';
import { ActivityRow } from './ActivityRow';
import { useActivities } from './useActivities';

const loadingText = { title: 'Loading activities...' };
/**
 * Built once, outside the component, so the list gets the same element on each render.
 */
const empty = <EmptyStateView Icon={<EmptyProducts width={72} height={72} />} title="There are no activities." hasPrimaryButton={false} />;

/** One kind of things that happened to a product. Only links lead here, which may name any kind. */
export default function ActivityLogView() {
  const id = useRecordId();
  const { status: asked } = useParams('VIEW_PRODUCT_ACTIVITY_LOG');
  // Object.hasOwn and not a plain lookup: a link that asks for "toString" would otherwise find
  // what objects inherit and pass as a kind.
  const status = asked && Object.hasOwn(ACTIVITY_WORDS, asked) ? asked : undefined;
  const word = status && ACTIVITY_WORDS[status];
  const { list, weekSummary } = useActivities(id, status);
  const { data } = useProduct({ product_id: id, enabled: status !== undefined });
  const productName = readProduct(data?.product).name;
  // Rows exist only when useActivities was given a status, which the exclamation mark relies on. A
  // new name makes a new callback, so rows drawn before the product arrived can take it up.
  const renderActivity = useCallback(
    (entry: ProductActivityEntry) => <ActivityRow entry={entry} status={status!} productName={productName} />,
    [status, productName],
  );
  return (
    <Screen>
      <Header title={word ? `Product ${word}` : 'Product'} left />
      <View style={Layout.screen}>
        <PagedList
          name="activities"
          list={list}
          renderRow={renderActivity}
          loadingText={loadingText}
          empty={empty}
          header={
            word ? (
              <Text style={styles.total}>
                Total product {word} this week: <Text style={Typography.bodyBigSemiBold}>{weekSummary}</Text>
              </Text>
            ) : undefined
          }
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ total: { ...Typography.bodyBig, paddingHorizontal: 16, paddingVertical: 12 } });
