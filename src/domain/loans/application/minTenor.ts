import { Decimal } from 'decimal.js';

/** The monthly interest that the rule allows for when the bank names none. */
export const LOAN_BUFFER = 0.003;

export type TenorLimit = { tenor: number; maxLoanAmountCanBorrow: number };

type MinTenorInputs = {
  amount: number | undefined;
  tenor: number;
  minTenor: number;
  maxTenor: number;
  maxMonthlyRepayment?: number;
  bufferFactor?: number;
  /** With these the bank's own list decides, else the buffer rule. */
  loanAmounts?: readonly TenorLimit[];
  /** Those of the boxes, while they are shown. */
  offeredTenors?: readonly number[];
};

/** The shortest tenor that the amount allows, and the tenor that follows from it. */
export function applyMinTenor(inputs: MinTenorInputs): { shortest: number; tenor: number; isAffordable: boolean } {
  const { amount, tenor, minTenor, maxTenor, maxMonthlyRepayment, loanAmounts, offeredTenors } = inputs;
  const unaffordable = { shortest: maxTenor, tenor: maxTenor, isAffordable: false };

  function from(shortest: number) {
    const selectable = Math.min(...(offeredTenors ?? []).filter((offered) => offered >= shortest));
    const moved = Number.isFinite(selectable) ? selectable : shortest;
    return { shortest, tenor: tenor < shortest ? moved : tenor, isAffordable: true };
  }

  if (!amount) return from(minTenor);
  if (loanAmounts) {
    const fitting = loanAmounts.filter((entry) => entry.maxLoanAmountCanBorrow >= amount).map((entry) => entry.tenor);
    if (fitting.length > 0) return from(Math.min(...fitting));
    return loanAmounts.length > 0 ? unaffordable : from(minTenor);
  }
  if (!maxMonthlyRepayment) return from(minTenor);

  const forPrincipal = Decimal.sub(maxMonthlyRepayment, Decimal.mul(amount, inputs.bufferFactor || LOAN_BUFFER));
  if (forPrincipal.lte(0)) return unaffordable;
  const months = Decimal.div(amount, forPrincipal).ceil().toNumber();
  return months > maxTenor ? unaffordable : from(Math.max(months, minTenor));
}
