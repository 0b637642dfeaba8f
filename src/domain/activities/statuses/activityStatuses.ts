/*
 * Maps a status to the key of its text, not to the text itself, so callers pass the result through
 * t, as the payment rows do. The bare import brings in the texts behind these keys.
 */
import './activityStatusTexts';
import { Squad } from '#/core/log/Logger';
import { statusTable } from './statusTable';

/**
 * Some statuses borrow the wording of trade orders: OPEN_ORDER reads Open order, EXECUTED reads
 * Executed and CANCELLATION_PENDING reads Cancelling. Changing those texts therefore changes this
 * table's output too.
 */
export const getActivityStatusText = statusTable('getActivityStatusText', Squad.PFM, 'common.notApplicable', {
  PENDING: 'transactions.activityStatus.pending',
  COMPLETED: 'transactions.activityStatus.completed',
  REJECTED: 'transactions.activityStatus.rejected',
  CANCELLED: 'transactions.activityStatus.cancelled',
  REQUESTED: 'transactions.activityStatus.requested',
  TO_BE_PAID: 'transactions.activityStatus.toBePaid',
  FAILED: 'transactions.activityStatus.failed',
  EXPIRED: 'transactions.activityStatus.expired',
  RECEIVED: 'transactions.activityStatus.received',
  REFUNDED: 'transactions.activityStatus.refunded',
  SCHEDULED: 'transactions.activityStatus.scheduled',
  OPEN_ORDER: 'transactions.activityStatus.investmentTradeOrder.pending',
  EXECUTED: 'transactions.activityStatus.investmentTradeOrder.completed',
  CANCELLATION_PENDING: 'transactions.activityStatus.mutualFundTradeOrder.cancellationPending',
  PROCESSING: 'transactions.activityStatus.processing',
  IN_TRANSIT: 'transactions.activityStatus.inTransit',
  PARTIALLY_EXECUTED: 'transactions.activityStatus.partiallyExecuted',
});
