import { mapStringToEnum } from '#/components/strings/mapStringToEnum';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import type { FeatureLink, LinkNavigation } from '#/core/links/FeatureLink';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

/** Where content may lead, by the path of a `product` link. `exchange/JPY` names what is bought, `time-deposit/USD` what is deposited. */
const PRODUCTS: Record<string, (open: LinkNavigation['open'], detail?: string) => void> = {
  'add-goal': (open) => open(Routes.CreateSubAccount),
  'balance-transfer': (open) => open(Routes.CreditBalanceTransfer),
  bills: (open) => open(Routes.BillPaymentActionScreen),
  borrow: (open) => open(Routes.LoanHubHome),
  card: (open) => open(Routes.CardHub),
  credit: (open) => open(Routes.CreditAccountCreationHome, { onBack: NavigationService.goBack }),
  discover: (open) => open(Routes.DiscoverHome),
  exchange: (open, currency) =>
    open(Routes.ForeignExchangeStack, {
      screen: 'ForeignExchangeInputs',
      params: currency ? { initBuySelection: { currency } } : undefined,
    }),
  fps: (open) => open(Routes.SettingsFps, {}),
  payroll: (open) => open(Routes.PayrollDetailScreen),
  remit: (open) => open(Routes.RemitActions),
  rewards: (open) => open(Routes.RewardsHubHome, { source: 'Discover' }),
  'time-deposit': (open, currency) =>
    open(Routes.TimeDepositOpening, {
      screen: 'TimeDepositOpeningInputV2',
      params: { initDenomination: mapStringToEnum(currency, CurrencyCode) },
    }),
  transfer: (open) => open(Routes.TransferActionScreen),
};

export function openProduct({ path, open, navigateToDashboard }: FeatureLink): void {
  const [name = '', detail] = path.split('/').filter(Boolean);
  if (Object.hasOwn(PRODUCTS, name)) PRODUCTS[name]?.(open, detail);
  else navigateToDashboard();
}
