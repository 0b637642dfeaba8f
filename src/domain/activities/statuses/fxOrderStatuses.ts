/*
 * Maps the status of a currency limit order to a label key and a description key through two
 * tables with the same six statuses. A status added to one needs adding to the other, or half of
 * the display falls back to 'common.notApplicable' with a warning.
 */
import './fxOrderStatusTexts';
import { Squad } from '#/core/log/Logger';
import { statusTable } from './statusTable';

/**
 * Status names and key endings differ here: ACTIVE gives openOrder, shown as "Open", and ON_ERROR
 * gives rejected, shown as "Unsuccessful".
 */
export const getFxLimitOrderStatusText = statusTable('getFxLimitOrderStatusText', Squad.MF, 'common.notApplicable', {
  ACTIVE: 'transactions.activityStatus.fxLimitOrder.openOrder',
  IN_EXECUTION: 'transactions.activityStatus.fxLimitOrder.inExecution',
  CANCELLED: 'transactions.activityStatus.fxLimitOrder.cancelled',
  EXPIRED: 'transactions.activityStatus.fxLimitOrder.expired',
  ON_ERROR: 'transactions.activityStatus.fxLimitOrder.rejected',
  SUCCESSFUL: 'transactions.activityStatus.fxLimitOrder.executed',
});

/**
 * ON_ERROR leads to a sentence saying the balances haven't changed, so the status must not cover
 * an exchange that went through in part.
 */
export const getFxLimitOrderStatusDescription = statusTable(
  'getFxLimitOrderStatusDescription',
  Squad.MF,
  'common.notApplicable',
  {
    ACTIVE: 'transactions.activityDetail.fxLimitOrder.statusDescription.openOrder',
    IN_EXECUTION: 'transactions.activityDetail.fxLimitOrder.statusDescription.inExecution',
    CANCELLED: 'transactions.activityDetail.fxLimitOrder.statusDescription.cancelled',
    EXPIRED: 'transactions.activityDetail.fxLimitOrder.statusDescription.expired',
    ON_ERROR: 'transactions.activityDetail.fxLimitOrder.statusDescription.rejected',
    SUCCESSFUL: 'transactions.activityDetail.fxLimitOrder.statusDescription.executed',
  },
);
