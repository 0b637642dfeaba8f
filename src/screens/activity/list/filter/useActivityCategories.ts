import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTypedSelector } from '#/core/state/hooks';
import type { ActivityCategory } from '#/domain/activities/records/activityCategories';
import { isCNIdHolderSelector } from '#/domain/customer/selectors';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_crypto: true;
  }
}

const OFFERED: readonly ActivityCategory[] = [
  'Zephyr',
  'ATM',
  'BillsUtilities',
  'Borrowed',
  'CashAdvance',
  'Cashback',
  'LumenPoints',
  'CreditPayment',
  'CurrencyConversion',
  'DigitalWallets',
  'Education',
  'Entertainment',
  'ExpressRemit',
  'FeesCharges',
  'FoodDrinks',
  'GiftsDonations',
  'Groceries',
  'Insurance',
  'Interest',
  'Investments',
  'InvestDigitalAssetTrading',
  'InvestStockTrading',
  'InvestMutualFundTrading',
  'MerchantPayment',
  'MilesRewardReversal',
  'Others',
  'OwnAccountTransfer',
  'Paycation',
  'PeerTransfer',
  'Promotions',
  'Rent',
  'Salary',
  'Shopping',
  'Taxes',
  'TimeDeposit',
  'TransportAuto',
  'Travel',
  'Wellness',
  'LoanRepayment',
];

export function useActivityCategories(): ActivityCategory[] {
  const mayTrade = !useTypedSelector(isCNIdHolderSelector);
  const hasCrypto = useIsCustomerFeatureFlagEnabled('invest_crypto');
  const hasHolidays = useIsCustomerFeatureFlagEnabled('payment_holidays_for_balance_transfer');
  const conditions: Partial<Record<ActivityCategory, boolean>> = {
    InvestDigitalAssetTrading: mayTrade && hasCrypto,
    InvestStockTrading: mayTrade,
    InvestMutualFundTrading: mayTrade,
    Paycation: hasHolidays,
  };
  return OFFERED.filter((id) => conditions[id] ?? true);
}
