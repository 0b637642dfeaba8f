import { FOREIGN_PURCHASE_RATE } from '../../cards/fees.ts';
import { MERCHANT_LOGOS } from '../../cards/merchantCategories.ts';
import { wordingOf } from '../../cards/notifications.ts';
import { DAY, later } from '../../frame/time.ts';
import { payEarning } from '../../rewards/earnings.ts';
import { monthlyLimitOf, rewardRateOf } from '../../rewards/programme/earning.ts';
import { authorise, group } from '../activities.ts';
import type { ActivityKinds } from '../kinds.ts';
import { BankAccounts } from '../ledger.ts';
import type { Diary } from './Diary.ts';

type Purchase = ActivityKinds['ActivityMerchantCardTransaction'];

const atMerchant = { other: BankAccounts.merchants };

const purchase = (name: string, more?: Partial<Purchase>) =>
  ({
    __typename: 'ActivityMerchantCardTransaction',
    merchant: `${name.toUpperCase()} HONG KONG`,
    cleansedMerchant: name,
    merchantLogo: MERCHANT_LOGOS.get(name),
    ...more,
  }) as const;

const inYen = (amount: string) => ({ amount, currencyCode: 'JPY', rate: '0.0523' });

export function writeRecentPurchases({ bank, main, on, out }: Diary) {
  const coffee = out(1, '52', 'FoodDrinks', purchase('Pier Seven Coffee'), atMerchant);
  const enrichment = [{ type: 'LOAN', fields: [{ keyString: 'LOAN_PROMOTION', fieldValue: 'CIRCUIT_T1' }] }];
  const laptop = out(
    3,
    '3680',
    'Shopping',
    purchase('Circuit Lane', { splitPurchaseEligibility: 'ELIGIBLE', enrichment }),
    atMerchant,
  );
  const ride = out(0, '36.80', 'TransportAuto', purchase('Red Cab'), atMerchant);
  const flight = out(5, '2150', 'Travel', purchase('Zephyr Air'), atMerchant);
  const declined = { ...atMerchant, status: 'REJECTED', failureReason: wordingOf('blocked') } as const;
  out(8, '899', 'Entertainment', purchase('Encore Tickets'), declined);
  out(9, '1000', 'ATM', { __typename: 'ActivityLocalCashWithdrawal', location: 'Sheung Wan' });

  const cashback = [coffee, laptop, flight, ride].flatMap((bought) => {
    const { customerId, amount } = bought;
    const earned = rewardRateOf(bank, customerId, 'CASHBACK').times(amount);
    return on(0, () => payEarning(bank, bought, 'cashback', earned, monthlyLimitOf(bank, customerId))) ?? [];
  });
  on(0, () => group(bank, cashback, { __typename: 'ActivityCashbackAggregation' }));

  on(0, () =>
    authorise(
      bank,
      { from: main.id, to: BankAccounts.merchants, unit: 'HKD', amount: '88' },
      {
        ...purchase('Starling Music'),
        customerId: main.customerId,
        category: 'Entertainment',
        movement: 'DEBIT',
        isUndated: true,
      },
      later(bank.clock.now(), 3 * DAY),
    ),
  );
}

export function writeOlderPurchases({ out, into }: Diary) {
  out(38, '5400', 'Shopping', purchase('Oak & Linen'), atMerchant);
  out(67, '7200', 'Education', purchase('Harbour Language School'), atMerchant);
  out(74, '1500', 'Travel', purchase('Seaview Hotel'), { ...atMerchant, status: 'CANCELLED' });
  out(56, '300', 'GiftsDonations', purchase('Paws Rescue'), atMerchant);
  out(81, '2000', 'PeerTransfer', {
    __typename: 'ActivityJetcoInterbankTransfer',
    location: 'Mong Kok',
    counterPartyBankAccountNumber: '771204458',
  });

  // A week in Japan.
  const abroad = (name: string, yen: string) => ({
    merchant: `${name.toUpperCase()} KYOTO JP`,
    cleansedMerchant: name,
    foreignAmount: inYen(yen),
    crossBorderFeeRate: FOREIGN_PURCHASE_RATE,
  });
  out(47, '3347.20', 'Travel', purchase('Maple Garden Ryokan', abroad('Maple Garden Ryokan', '64000')), atMerchant);
  out(46, '198.74', 'FoodDrinks', purchase('Kamo River Ramen', abroad('Kamo River Ramen', '3800')), atMerchant);
  const { id } = out(45, '627.60', 'Shopping', purchase('Indigo Studio', abroad('Indigo Studio', '12000')), atMerchant);
  into(
    41,
    '627.60',
    'Shopping',
    { __typename: 'ActivityRefundCardTransaction', ...abroad('Indigo Studio', '12000'), relatedActivityId: id },
    { ...atMerchant, status: 'REFUNDED' },
  );
  const cash = out(48, '1569', 'ATM', {
    __typename: 'ActivityOverseasCashWithdrawal',
    location: 'Kyoto',
    foreignAmount: inYen('30000'),
  });
  out(
    47,
    '20',
    'FeesCharges',
    {
      __typename: 'ActivityFeeTransaction',
      activityFeeType: 'CASH_WITHDRAWAL',
      activityFeeOrigin: 'OVERSEAS',
      relatedActivityId: cash.id,
    },
    { other: BankAccounts.fees },
  );

  into(
    112,
    '500',
    'ATM',
    { __typename: 'ActivityManualTransfer', manualTransferReason: 'ATM_TRANSACTION' },
    { status: 'REFUNDED' },
  );
  out(
    190,
    '50',
    'FeesCharges',
    { __typename: 'ActivityFeeTransaction', activityFeeType: 'CARD_REPLACEMENT' },
    { other: BankAccounts.fees },
  );
  out(126, '1240', 'LoanRepayment', {
    __typename: 'ActivityLoCEarlyRepaymentRemainingTransaction',
    loanName: 'Circuit Lane',
    loanType: 'SPLIT_PURCHASE',
    merchantLogo: 'electronics',
  });
}
