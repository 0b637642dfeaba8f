export const MAX_ENROLMENTS = 3;

type Limits = { minAmount: number; balance: number; newFundAmount: number };

export function findAmountProblem(amount: number | undefined, { minAmount, balance, newFundAmount }: Limits) {
  if (amount === undefined || amount < minAmount) return 'belowMinimum';
  if (amount > newFundAmount) return 'aboveNewFunds';
  return amount > balance ? 'aboveBalance' : undefined;
}
