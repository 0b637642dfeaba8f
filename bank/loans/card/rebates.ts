import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Loan } from '../accounts/loans.ts';
import { type Pricing, priceLoan } from '../pricing/priceLoan.ts';
import { borrowerOf } from './borrowers.ts';

export const CASH_REBATE = 'CASH_REBATE';

const tier = (min: number, max: number, shorter: number, longer: number) => ({
  amountRange: { min, max },
  tenorRanges: [
    { min: 12, max: 23, rebateAmount: shorter },
    { min: 24, max: 60, rebateAmount: longer },
  ],
});

export const REBATE_TIERS = [
  tier(20_000, 49_999, 100, 200),
  tier(50_000, 99_999, 300, 600),
  tier(100_000, 800_000, 800, 1_500),
];

/** The price of a cash loan or top-up for this customer, with the rebate that it would earn. */
export function priceCashLoan(
  bank: Bank,
  customerId: string,
  { kind, amount, tenor }: { kind: 'CASH' | 'TOP_UP'; amount: Decimal.Value; tenor: number },
): Pricing {
  const pricing = priceLoan(kind, amount, tenor);
  const rebate = REBATE_TIERS.findLast(({ amountRange }) => new Decimal(amount).gte(amountRange.min))?.tenorRanges.find(
    ({ min, max }) => min <= tenor && tenor <= max,
  );
  if (kind !== 'CASH' || !rebate || !borrowerOf(bank, customerId).hasRebate) return pricing;
  return {
    ...pricing,
    promotionId: CASH_REBATE,
    promotionDetails: {
      maxRebateAmount: String(rebate.rebateAmount),
      maxInterestRateDiscount: '0',
      bannerTitle: 'loanOnCard.promotion.cashRebate.bannerTitle',
      bannerText: 'loanOnCard.promotion.cashRebate.bannerText',
    },
  };
}

/** A customer earns it once. */
export function payRebate(bank: Bank, { customerId, pricing }: Loan): void {
  if (!pricing.promotionDetails) return;
  borrowerOf(bank, customerId).hasRebate = false;
  const to = mainAccountOf(bank, customerId).id;
  book(
    bank,
    { from: BankAccounts.rewards, to, unit: 'HKD', amount: pricing.promotionDetails.maxRebateAmount },
    {
      __typename: 'ActivityCampaignReward',
      customerId,
      category: 'Promotions',
      movement: 'CREDIT',
      stageEndDate: bank.clock.now().toISOString(),
    },
  );
}
