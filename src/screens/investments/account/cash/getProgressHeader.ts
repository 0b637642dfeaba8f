import type { TranslationFunction } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import type { InvestmentBalanceDetailQuery } from './cashBalance.generated';
import './texts';

export type CashBalance = NonNullable<InvestmentBalanceDetailQuery['investmentBalance']>['balances'][number];

/** How much of the money that can be spent could also be moved out. */
function transferableShare({ transferableOut = 0, buyingPower = 0 }: Partial<CashBalance>): number {
  return buyingPower > 0 ? Math.min(1, Math.max(0, transferableOut / buyingPower)) : 0;
}

/** The cash of one currency, as `HeaderProgressCash` draws it. */
export function getProgressHeader(t: TranslationFunction, balance: Partial<CashBalance> = {}) {
  const { buyingPower = 0, total = 0, incoming = 0, incomingBlocked = 0, defaultBlocked = 0 } = balance;
  const currency = balance.primaryCurrency ?? '';
  return {
    firstProgressBarItem: {
      amount: buyingPower,
      progress: transferableShare(balance),
      filledColor: Colors.Primary.brand,
      unfilledColor: colorOfOpacity(Colors.Primary.white, 0.5),
    },
    secondProgressBarItem:
      incomingBlocked > 0 ? { amount: incomingBlocked, progress: 1, filledColor: Colors.Primary.white } : undefined,
    thirdProgressBarItem:
      defaultBlocked > 0 ? { amount: defaultBlocked, progress: 1, filledColor: Colors.Supporting.grey200 } : undefined,
    topBubbleItem:
      incomingBlocked > 0
        ? {
            amount: incomingBlocked,
            currency,
            title: `${t('investments.cashAccountDetails.cashOnHoldFromUnsettledCash')} `,
          }
        : undefined,
    bottomBubbleItem:
      defaultBlocked > 0
        ? { amount: defaultBlocked, currency, title: `${t('investments.cashAccountDetails.cashOnHold')} ` }
        : undefined,
    rowItems: [
      { amount: buyingPower, currency, title: t('investments.cashAccountDetails.buyingPower') },
      { amount: total, currency, title: t('investments.cashAccountDetails.cashValue') },
      { amount: incoming, currency, title: t('investments.cashAccountDetails.unsettledCash') },
    ],
  };
}
