import { Decimal } from 'decimal.js';
import type { CloseSimulationFragment } from './earlyWithdrawal.generated';

type Simulation = Pick<CloseSimulationFragment, 'principalAmount' | 'earlyClosureFee' | 'upfrontInterestAmount'>;

export function getWithdrawalFigures({ principalAmount, earlyClosureFee, upfrontInterestAmount }: Simulation) {
  const fee = Decimal.add(earlyClosureFee, upfrontInterestAmount);
  return {
    fee: fee.toNumber(),
    payout: Decimal.sub(principalAmount, fee).toNumber(),
    isPossible: fee.lt(principalAmount),
  };
}
