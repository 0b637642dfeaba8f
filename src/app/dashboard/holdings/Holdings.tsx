import { type ReactNode, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountListBannerV2 } from '#/app/dashboard/banners/AccountListBannerV2';
import { useSideMargin } from '#/app/dashboard/home/useSideMargin';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { MAX_TIME_DEPOSITS_NEW } from '#/domain/accounts/accountRules';
import { LoadingAccountList } from '#/domain/accounts/data/LoadingAccountList';
import { useDashboard } from '#/domain/customer/overview/useDashboard';
import { AccountsSection } from './AccountsSection';
import { getTimeDeposits } from './accountGroups';
import { GoalsSection } from './GoalsSection';
import { OtherHoldingsSection } from './OtherHoldingsSection';
import { ReadableHoldings } from './ReadableHoldings';
import { RecentActivitySection } from './RecentActivitySection';
import { RefreshFailedNote } from './RefreshFailedNote';
import { Section } from './Section';
import { TimeDepositsSection } from './TimeDepositsSection';
import './texts';

/**
 * What the customer owns, with `children` below the accounts. Nothing stands under the skeleton, whose true length
 * nobody knows yet, and the skeleton stays while something above it may still come: so nothing jumps.
 */
export function Holdings({ isWaiting, children }: { isWaiting: boolean; children?: ReactNode }) {
  const t = useTranslation();
  const { customer, isLoading, hasError, refetch } = useDashboard();
  const isOnline = useTypedSelector((state) => state.app.isOnline);
  const frame = [styles.sections, { marginHorizontal: useSideMargin() }];
  // The accounts are drawn first, for the rest begins near the screen's edge.
  const hasRest = useDeferredValue(!isLoading && !isWaiting, false);

  const skeleton = (
    <Section title={t('dashboard.holdings.accounts')}>
      <LoadingAccountList count={3} {...COMPACT_ROW} />
    </Section>
  );

  if (isLoading || isWaiting) return <View style={frame}>{skeleton}</View>;

  if (!customer) {
    return (
      <View style={frame}>
        <ReadableHoldings skeleton={skeleton} onRetry={() => refetch()}>
          {children}
        </ReadableHoldings>
      </View>
    );
  }

  return (
    <View style={frame}>
      {(hasError || !isOnline) && <RefreshFailedNote onRetry={() => refetch()} />}
      {customer.mainAccount && <AccountsSection account={customer.mainAccount} />}
      {hasRest && (
        <>
          {children}
          {customer.timeDepositAccountsV5.length < MAX_TIME_DEPOSITS_NEW && <AccountListBannerV2 />}
          <GoalsSection goals={customer.subAccounts} />
          <TimeDepositsSection deposits={getTimeDeposits(customer)} />
          <OtherHoldingsSection customer={customer} />
          <RecentActivitySection />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ sections: { gap: Spacings.SM } });
