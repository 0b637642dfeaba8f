import { useTypedSelector } from '#/core/state/hooks';
import type { ActivityCategory } from '#/domain/activities/records/activityCategories';
import { isCNIdHolderSelector } from '#/domain/customer/selectors';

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

const OF_TRADERS: readonly ActivityCategory[] = [
  'InvestDigitalAssetTrading',
  'InvestStockTrading',
  'InvestMutualFundTrading',
];

/** What is no longer offered still stands among the records. */
export function useActivityCategories(): ActivityCategory[] {
  const mayTrade = !useTypedSelector(isCNIdHolderSelector);
  return OFFERED.filter((id) => mayTrade || !OF_TRADERS.includes(id));
}
