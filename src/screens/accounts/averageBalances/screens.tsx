/*
 * Provides two screens over the same view and the same query. The first shows the whole average,
 * and pressing a currency there opens the second with that currency's code as its parameter. The
 * second narrows each month to that currency before handing the list on.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';
import { MonthlyAverageBalanceView } from './MonthlyAverageBalanceView';
import { inCurrency } from './months';
import { useMonthlyAverageBalances } from './useMonthlyAverageBalances';
import './texts';

/**
 * Passing onCurrencyPress is what makes the view draw cards, which is why the placeholders are
 * boxes.
 */
function MonthlyAverageBalanceScreen() {
  const t = useTranslation();
  return (
    <MonthlyAverageBalanceView
      {...useMonthlyAverageBalances()}
      title={t('accounts.monthlyAverageBalance.screen.title')}
      tipDescription={t('accounts.monthlyAverageBalance.screen.tip.description')}
      backIcon="close"
      loadingType="boxes"
      onCurrencyPress={(currencyCode) =>
        NavigationService.navigateWithParams(Routes.MonthlyAverageBalanceCurrencyDetail, { currencyCode })
      }
    />
  );
}

/**
 * Leaves out onCurrencyPress, so the single currency is drawn as a plain row, matching the listing
 * placeholder. The months are taken out of the query's result to be mapped, and the loading state,
 * error and refetch pass through as they are.
 */
function MonthlyAverageBalanceCurrencyDetailScreen({ route }: ScreenProps<'MonthlyAverageBalanceCurrencyDetail'>) {
  const { currencyCode } = route.params;
  const getCurrencyLabel = useGetCurrencyLabel();
  const { monthlyAverageBalances, ...status } = useMonthlyAverageBalances();
  return (
    <MonthlyAverageBalanceView
      {...status}
      title={getCurrencyLabel(currencyCode)}
      backIcon="chevronBack"
      loadingType="listing"
      monthlyAverageBalances={monthlyAverageBalances.map((record) => inCurrency(record, currencyCode))}
    />
  );
}

export const screens = {
  MonthlyAverageBalance: MonthlyAverageBalanceScreen,
  MonthlyAverageBalanceCurrencyDetail: MonthlyAverageBalanceCurrencyDetailScreen,
};
