import './texts';
import type { ReactNode } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardsInTurn, Turn } from '#/components/cardPage/CardsInTurn';
import { CardRow } from '#/components/groundPage/CardRow';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { RecurringFxOrderStatus } from '#/core/graphql/schema.generated';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { useIsFxMaintenanceEnabled } from '#/domain/fx/exchange/flags';
import { useRecurringOrders } from '#/domain/fx/recurringOrders/useRecurringOrders';
import { OpenLimitOrdersCard } from '../limitOrders/OpenLimitOrdersCard';
import { OPEN_STATUSES, useGetFxLimitOrders } from '../limitOrders/useGetFxLimitOrders';
import { ExchangeRatesCard } from '../rates/ExchangeRatesCard';
import { SavedRatesCard } from '../rates/SavedRatesCard';
import { useExchangeRates, useSavedRates } from '../rates/useHubRates';
import { RecurringOrdersCard } from '../recurringOrders/RecurringOrdersCard';
import { BalancesRetry } from './BalancesRetry';
import { CardColumn } from './CardColumn';
import { FXHubAccountOverView } from './FXHubAccountOverView';
import { navigateToFxAccounts } from './fxNavigation';
import { HubActionButtons } from './HubActionButtons';
import { InsightBannerCard } from './InsightBannerCard';
import { MaintenanceBanner } from './MaintenanceBanner';
import { TotalFxValue } from './TotalFxValue';
import { useHubBalances } from './useHubBalances';

export function ForeignExchangeHubScreen() {
  const t = useTranslation();
  const balances = useHubBalances();
  return (
    <HubPage refetch={balances.refetch}>
      <Module moduleBodyStyle={styles.card}>
        <TotalFxValue {...balances} />
        <Divider mx="M" />
        <View style={styles.link}>
          <CardRow
            title={t('accounts.fx.hub.accountList.title')}
            rightIcon="chevronForward"
            onPress={navigateToFxAccounts}
          />
        </View>
      </Module>
      <HubActionButtons />
      {balances.hasError && !balances.currencyBalances && (
        <Module moduleBodyStyle={styles.card}>
          <BalancesRetry refetch={balances.refetch} />
        </Module>
      )}
    </HubPage>
  );
}

export function ForeignExchangeHubScreenV2() {
  const balances = useHubBalances();
  const [collapsed, setCollapsed] = useState(true);
  return (
    <HubPage refetch={balances.refetch}>
      <FXHubAccountOverView {...balances} collapsed={collapsed} setCollapsed={setCollapsed} />
    </HubPage>
  );
}

function HubPage({ refetch, children }: { refetch: () => Promise<unknown>; children: ReactNode }) {
  const t = useTranslation();
  const isUnderMaintenance = useIsFxMaintenanceEnabled();
  const cards = useHubCards();
  const refresh = usePullToRefresh([refetch, ...Object.values(cards).map((card) => card.refetch)]);
  return (
    <GroundPage title={t('accounts.fx.hub.title')}>
      <CardColumn refresh={refresh}>
        {isUnderMaintenance && <MaintenanceBanner />}
        {children}
        <HubContent {...cards} />
      </CardColumn>
    </GroundPage>
  );
}

function useHubCards() {
  return {
    recurring: useRecurringOrders(RecurringFxOrderStatus.Open),
    limitOrders: useGetFxLimitOrders({ statuses: OPEN_STATUSES }),
    savedRates: useSavedRates(),
    exchangeRates: useExchangeRates(),
  };
}

function HubContent({ recurring, limitOrders, savedRates, exchangeRates }: ReturnType<typeof useHubCards>) {
  return (
    <>
      <InsightBannerCard />
      <CardsInTurn footer={<ExchangeRatesCard {...exchangeRates} />}>
        <Turn isSettled={!recurring.isLoading}>
          <RecurringOrdersCard {...recurring} />
        </Turn>
        <Turn isSettled={limitOrders.hasError || limitOrders.fxLimitOrders !== undefined}>
          <OpenLimitOrdersCard {...limitOrders} />
        </Turn>
        <Turn isSettled={!savedRates.isLoading}>
          <SavedRatesCard {...savedRates} />
        </Turn>
      </CardsInTurn>
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  link: { paddingHorizontal: Spacings.SM },
});
