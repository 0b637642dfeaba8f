import { amend, group, restate } from '../activities/activities.ts';
import type { Bank } from '../frame/bank.ts';
import type { MutualFundCorePortfolioInstructionType } from '../frame/schema.generated.ts';
import type { FundOrder } from './orderBook.ts';

declare module '../activities/kinds.ts' {
  interface ActivityKinds {
    ActivityMutualFundCorePortfolio: { instructionType: MutualFundCorePortfolioInstructionType };
  }
}

/** Lists the fund orders that one instruction to the managed portfolio has placed as one. */
export function groupAsInstruction(
  bank: Bank,
  instructionType: MutualFundCorePortfolioInstructionType,
  orders: readonly FundOrder[],
): void {
  const placed = bank.state.activities.filter(({ id }) => orders.some(({ activityId }) => activityId === id));
  const instruction = group(bank, placed, { __typename: 'ActivityMutualFundCorePortfolio', instructionType });
  if (!instruction || instructionType !== 'REBALANCE') return;
  // What is sold pays for what is bought.
  restate(bank, instruction, 'COMPLETED', '0');
  for (const activity of placed) amend(bank, activity, { countedElsewhere: activity.amount });
}
