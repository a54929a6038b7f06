import { StyleSheet, View } from 'react-native';
import { EmptyDomains } from '@/assets/pictures/EmptyDomains';
import { CenteredDivider } from '@/components/display/CenteredDivider';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/text/Text';
import { useIsOwner } from '@/features/auth/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Layout, Typography } from '@/theme';
import { useDomains } from '../api/useDomains';
import type { Domain } from '../types';
import { DomainRow } from './DomainRow';
import { StoreAddress } from './StoreAddress';

const addDomain = () => navigateToRoute('DOMAIN_SETUP');
const renderDomain = (domain: Domain) => <DomainRow domain={domain} />;

/** The address of the shop's website, and all domains that it has. */
export default function Domains() {
  const domains = useDomains();
  const isOwner = useIsOwner();
  return (
    <Screen>
      <Header
        title="Domains"
        left
        rightComponent={isOwner ? <Icon name="plus" color={Colors.primary} /> : undefined}
        rightLabel="Add a Domain"
        handleRightPress={addDomain}
      />
      <View style={Layout.screen}>
        <PagedList
          name="domains"
          list={domains}
          renderRow={renderDomain}
          hasDividers={false}
          header={
            <>
              <StoreAddress />
              {domains.rows.length > 0 ? (
                <>
                  <Text role="heading" style={styles.title}>
                    Domains linked to your store
                  </Text>
                  <CenteredDivider />
                </>
              ) : null}
            </>
          }
          footer={<View style={styles.end} />}
          empty={
            <EmptyStateView
              Icon={<EmptyDomains width={72} height={72} />}
              title="No connected Domain"
              subtitle="You haven’t connected any domains to your zavlo website. When you connect a domain, they’ll show up here."
              hasPrimaryButton={isOwner}
              primaryButtonTitle="Add a Domain"
              handlePrimaryButtonPress={addDomain}
            />
          }
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { ...Typography.bodyBigSemiBold, marginHorizontal: 16, marginBottom: 8 },
  end: { height: 24 },
});
