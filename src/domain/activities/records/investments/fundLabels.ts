import './texts';
import {
  ActivityMovement,
  ActivityStatus,
  MutualFundCorePortfolioInstructionType as CoreInstruction,
  MutualFundOrderSide,
} from '#/core/graphql/schema.generated';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { PillType } from '#/designKit/pill/Pill';
import { formatQuantity } from '#/domain/funds/fundFigures';
import type { RightProps } from '../../rows/ActivityListItemRightComponent';
import type { ActivityOf } from '../ActivityRecord';

export const statusPillTypeMap: Partial<Record<ActivityStatus, PillType>> = {
  [ActivityStatus.Rejected]: PillType.FAILED,
  [ActivityStatus.OpenOrder]: PillType.PROGRESS,
  [ActivityStatus.Cancelled]: PillType.FAILED,
  [ActivityStatus.CancellationPending]: PillType.PROGRESS,
  [ActivityStatus.Executed]: PillType.FREQUENCY,
  [ActivityStatus.Completed]: PillType.POSITIVE,
  [ActivityStatus.PartiallyExecuted]: PillType.POSITIVE,
};

/** In which an order under a core-portfolio instruction counts as carried out. */
export const CHILD_ORDER_EXECUTED_STATUSES: readonly ActivityStatus[] = [
  ActivityStatus.Executed,
  ActivityStatus.Completed,
];

const CORE_TITLES = {
  [CoreInstruction.Buy]: 'transactions.activityList.mutualFundCorePortfolio.title.buy',
  [CoreInstruction.Sell]: 'transactions.activityList.mutualFundCorePortfolio.title.sell',
  [CoreInstruction.Rebalance]: 'transactions.activityList.mutualFundCorePortfolio.title.rebalance',
} as const;

export const getMutualFundCorePortfolioTransactionTitle = (
  instruction: CoreInstruction,
  t: TranslationFunction,
): string => t(CORE_TITLES[instruction] ?? 'common.notApplicable');

type FundAmount = Pick<RightProps, 'amount' | 'currency' | 'amountFormatter' | 'showAmountSign' | 'showAmountColor'>;

/** A sale shows its units until it has a price. */
export function getMutualFundAmountComponentProps(
  { amount, currencyCode, status, movement, mutualFundTransaction }: ActivityOf<'ActivityMutualFundOrder'>,
  t: TranslationFunction,
): FundAmount {
  const { side, quantity } = mutualFundTransaction.order;
  const isPriced = status === ActivityStatus.Executed || status === ActivityStatus.Completed;
  if (side === MutualFundOrderSide.Buy) return { amount: 0 - amount, currency: currencyCode };
  if (isPriced || !quantity)
    return { amount: movement === ActivityMovement.Debit ? 0 - amount : amount, currency: currencyCode };
  return {
    amount: quantity,
    currency: t('transactions.activityList.mutualFundTradeOrder.unit'),
    amountFormatter: formatQuantity,
    showAmountSign: 'never',
    showAmountColor: false,
  };
}

/** What a rebalancing sells pays for what it buys, so it has no amount. */
export function getMutualFundCorePortfolioAmountComponentProps({
  amount,
  currencyCode,
  corePortfolioTransaction,
}: ActivityOf<'ActivityMutualFundCorePortfolio'>): FundAmount | undefined {
  const { instructionType } = corePortfolioTransaction.order;
  if (instructionType === CoreInstruction.Rebalance) return undefined;
  return { amount: instructionType === CoreInstruction.Buy ? 0 - amount : amount, currency: currencyCode };
}
