/*
 * Turns the status of a mutual fund order into the key of a short label or of a longer
 * explanation. Both lookups are closures built by statusTable when the module loads. The two text
 * modules are imported without names, purely so that they run before the tables are built. A null
 * or unlisted status logs a warning and yields 'common.notApplicable'.
 */
import './fundStatusTexts';
import './activityStatusTexts';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { Squad } from '#/core/log/Logger';
import type { TextKey } from '#/core/texts/defineTexts';
import { statusTable } from './statusTable';

/**
 * PENDING and PARTIALLY_EXECUTED take keys outside the mutualFundTradeOrder group, so a change to
 * fund wording alone doesn't reach them.
 */
export const getMutualFundTradeOrderStatusText = statusTable(
  'getMutualFundTradeOrderStatusText',
  Squad.MF,
  'common.notApplicable',
  {
    PENDING: 'transactions.activityStatus.pending',
    REJECTED: 'transactions.activityStatus.mutualFundTradeOrder.rejected',
    OPEN_ORDER: 'transactions.activityStatus.mutualFundTradeOrder.open',
    CANCELLED: 'transactions.activityStatus.mutualFundTradeOrder.cancelled',
    CANCELLATION_PENDING: 'transactions.activityStatus.mutualFundTradeOrder.cancellationPending',
    EXECUTED: 'transactions.activityStatus.mutualFundTradeOrder.executed',
    COMPLETED: 'transactions.activityStatus.mutualFundTradeOrder.completed',
    PARTIALLY_EXECUTED: 'transactions.activityStatus.partiallyExecuted',
  },
);

/**
 * Stays private because the exported wrapper below must check for cash dividends first. It logs
 * under the wrapper's name, which is the one callers know.
 */
const getOrderDescription = statusTable('getMutualFundTradeOrderStatusDescription', Squad.MF, 'common.notApplicable', {
  PENDING: 'transactions.activityDetail.mutualFundTradeOrder.statusDescription.pending',
  REJECTED: 'transactions.activityDetail.mutualFundTradeOrder.statusDescription.rejected',
  OPEN_ORDER: 'transactions.activityDetail.mutualFundTradeOrder.statusDescription.open',
  CANCELLED: 'transactions.activityDetail.mutualFundTradeOrder.statusDescription.cancelled',
  CANCELLATION_PENDING: 'transactions.activityDetail.mutualFundTradeOrder.statusDescription.cancellationPending',
  EXECUTED: 'transactions.activityDetail.mutualFundTradeOrder.statusDescription.executed',
  COMPLETED: 'transactions.activityDetail.mutualFundTradeOrder.statusDescription.completed',
  PARTIALLY_EXECUTED: 'transactions.activityDetail.mutualFundTradeOrder.statusDescription.partiallyExecuted',
});

/**
 * Only a completed cash dividend skips the table. With isCashDividend true and a null status, the
 * comparison fails, so getOrderDescription logs the miss and returns 'common.notApplicable'.
 */
export const getMutualFundTradeOrderStatusDescription = (
  status: string | null | undefined,
  isCashDividend = false,
): TextKey =>
  isCashDividend && status === ActivityStatus.Completed
    ? 'transactions.activityDetail.mutualFundTradeOrder.statusDescription.cashDividend.completed'
    : getOrderDescription(status);
