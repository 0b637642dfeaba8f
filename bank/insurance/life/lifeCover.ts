import { Decimal } from 'decimal.js';
import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import type { ApplyForLifeInput } from '../../frame/schema.generated.ts';
import { addDays, addMonths, ageOn } from '../../frame/time.ts';
import { buyPolicy } from '../purchase.ts';
import { refusal } from '../refusal.ts';

const TERM_YEARS = 10;
const SUMS_INSURED = { L1: '500000', L2: '1000000', L3: '2000000' };
const SMOKER_FACTOR = '1.6';

/** A month and per million insured, by the age at the start. */
const RATES = [
  { upToAge: 29, rate: '56' },
  { upToAge: 39, rate: '78' },
  { upToAge: 49, rate: '164' },
];
const HIGHEST_RATE = '390';

export function quoteLifeCover(bank: Bank, customer: Customer, isSmoker: boolean) {
  const age = ageOn(customer.dateOfBirth, bank.clock.today());
  const rate = Decimal.mul(
    RATES.find(({ upToAge }) => age <= upToAge)?.rate ?? HIGHEST_RATE,
    isSmoker ? SMOKER_FACTOR : 1,
  );
  return Object.entries(SUMS_INSURED).map(([planId, sumInsured]) => ({
    planId,
    sumInsured,
    quote: rate.times(sumInsured).div(1_000_000).toFixed(2),
    termYears: TERM_YEARS,
  }));
}

export const applyForLife = (
  context: Context,
  { requestId, planId, quote, paymentMethod, isSmoker, isInGoodHealth }: ApplyForLifeInput,
) =>
  buyPolicy(context, {
    operation: 'applyForLife',
    requestId,
    productId: 'LIFE',
    confirmedAmount: quote,
    confirmedMethod: paymentMethod,
    underwrite(bank, customer) {
      const offer = quoteLifeCover(bank, customer, isSmoker).find((plan) => plan.planId === planId);
      if (!offer) throw refusal('UNKNOWN_PLAN');
      if (!isInGoodHealth) throw refusal('HEALTH');
      const startDay = bank.clock.today();
      return {
        productId: 'LIFE',
        details: { sumInsured: offer.sumInsured, isSmoker },
        planId,
        startDay,
        endDay: addDays(addMonths(startDay, 12 * TERM_YEARS), -1),
        frequency: 'MONTHLY',
        premium: offer.quote,
        renews: false,
      };
    },
  });
