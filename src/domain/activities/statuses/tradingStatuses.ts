/*
 * Gives investment activity its status wording by mapping status strings to text keys. Each export
 * is a function made by statusTable, holding its own table and sharing no mutable state with the
 * others. A listed status returns its key; null, undefined or an unlisted status logs a warning
 * tagged with the investments squad and the default shared journey, then returns
 * 'common.notApplicable'. Callers therefore get a key in either case and can display it directly.
 * The text modules are imported only so that they are loaded along with the tables.
 */
import './tradingStatusTexts';
import './activityStatusTexts';
import { Squad } from '#/core/log/Logger';
import { statusTable } from './statusTable';

/**
 * A filled trade order arrives as EXECUTED and takes the key ending in completed. COMPLETED itself
 * isn't listed, so passing it would log a warning and return 'common.notApplicable'.
 */
export const getInvestmentTradeOrderStatusText = statusTable(
  'getInvestmentTradeOrderStatusText',
  Squad.INVESTMENTS,
  'common.notApplicable',
  {
    OPEN_ORDER: 'transactions.activityStatus.investmentTradeOrder.open',
    EXECUTED: 'transactions.activityStatus.investmentTradeOrder.completed',
    REJECTED: 'transactions.activityStatus.investmentTradeOrder.rejected',
    CANCELLATION_PENDING: 'transactions.activityStatus.investmentTradeOrder.cancellationPending',
    CANCELLED: 'transactions.activityStatus.investmentTradeOrder.cancelled',
  },
);

/**
 * Covers the same five statuses as the label table above; keep the two in step so that a label
 * never appears beside a fallback description.
 */
export const getInvestmentTradeOrderStatusDescription = statusTable(
  'getInvestmentTradeOrderStatusDescription',
  Squad.INVESTMENTS,
  'common.notApplicable',
  {
    OPEN_ORDER: 'transactions.activityDetail.investmentTradeOrder.statusDescription.open',
    EXECUTED: 'transactions.activityDetail.investmentTradeOrder.statusDescription.completed',
    REJECTED: 'transactions.activityDetail.investmentTradeOrder.statusDescription.rejected',
    CANCELLATION_PENDING: 'transactions.activityDetail.investmentTradeOrder.statusDescription.cancellationPending',
    CANCELLED: 'transactions.activityDetail.investmentTradeOrder.statusDescription.cancelled',
  },
);

/**
 * These statuses describe a requested change, not the order being changed. CONFIRMED here reads
 * "Change confirmed", whereas for a stock order it reads "Open", so the two tables can't be
 * swapped.
 */
export const getInvestmentModifyOrderStatusText = statusTable(
  'getInvestmentModifyOrderStatusText',
  Squad.INVESTMENTS,
  'common.notApplicable',
  {
    ACCEPTED: 'transactions.activityStatus.investmentModifyOrder.status.accepted',
    REJECTED: 'transactions.activityStatus.investmentModifyOrder.status.rejected',
    CONFIRMED: 'transactions.activityStatus.investmentModifyOrder.status.confirmed',
  },
);

/**
 * Three early stages share one label: PENDING_CONFIRMATION, CONFIRMED and EXECUTING all read
 * "Open", as nothing has been filled yet. From the first partial fill the label changes to "Partly
 * filled", and FILLED gives "Filled". Stock orders use FILLED and CANCELLING where trade orders
 * use EXECUTED and CANCELLATION_PENDING, hence the separate tables.
 */
export const getInvestmentStockOrderStatusText = statusTable(
  'getInvestmentStockOrderStatusText',
  Squad.INVESTMENTS,
  'common.notApplicable',
  {
    PENDING_CONFIRMATION: 'transactions.activityStatus.investmentStockOrder.open',
    CONFIRMED: 'transactions.activityStatus.investmentStockOrder.open',
    EXECUTING: 'transactions.activityStatus.investmentStockOrder.open',
    PARTIALLY_EXECUTED: 'transactions.activityStatus.investmentStockOrder.partiallyCompleted',
    FILLED: 'transactions.activityStatus.investmentStockOrder.completed',
    CANCELLING: 'transactions.activityStatus.investmentStockOrder.cancelling',
    CANCELLED: 'transactions.activityStatus.investmentStockOrder.cancelled',
    EXPIRED: 'transactions.activityStatus.investmentStockOrder.expired',
    REJECTED: 'transactions.activityStatus.investmentStockOrder.rejected',
  },
);

/**
 * Groups the nine statuses exactly as the label table does, so EXECUTING gives "Open" there and
 * the matching waiting sentence here. Each key is the label's key plus .description. If one of the
 * three open statuses gets its own label, its sentence has to be split off here too.
 */
export const getInvestmentStockOrderStatusDescription = statusTable(
  'getInvestmentStockOrderStatusDescription',
  Squad.INVESTMENTS,
  'common.notApplicable',
  {
    PENDING_CONFIRMATION: 'transactions.activityStatus.investmentStockOrder.open.description',
    CONFIRMED: 'transactions.activityStatus.investmentStockOrder.open.description',
    EXECUTING: 'transactions.activityStatus.investmentStockOrder.open.description',
    PARTIALLY_EXECUTED: 'transactions.activityStatus.investmentStockOrder.partiallyCompleted.description',
    FILLED: 'transactions.activityStatus.investmentStockOrder.completed.description',
    CANCELLING: 'transactions.activityStatus.investmentStockOrder.cancelling.description',
    CANCELLED: 'transactions.activityStatus.investmentStockOrder.cancelled.description',
    EXPIRED: 'transactions.activityStatus.investmentStockOrder.expired.description',
    REJECTED: 'transactions.activityStatus.investmentStockOrder.rejected.description',
  },
);

/**
 * Only COMPLETED has wording. For example, PENDING would log "Missing translation in
 * getInvestmentCashPatchingStatusDescription PENDING" and return the fallback.
 */
export const getInvestmentCashPatchingStatusDescription = statusTable(
  'getInvestmentCashPatchingStatusDescription',
  Squad.INVESTMENTS,
  'common.notApplicable',
  {
    COMPLETED: 'transactions.activityDetail.investmentCashPatching.statusDescription.completed',
  },
);

/**
 * The single sentence says the money has been paid in, so an earlier stage would need its own text
 * and not a second use of this key.
 */
export const getInvestmentCashDistributionStatusDescription = statusTable(
  'getInvestmentCashDistributionStatusDescription',
  Squad.INVESTMENTS,
  'common.notApplicable',
  {
    COMPLETED: 'transactions.activityDetail.investmentCashDistribution.statusDescription.completed',
  },
);

/**
 * Warnings carry the name getBasketOrderStatusDescription, without "Investment", so search the
 * logs for that. PARTIALLY_EXECUTED also covers baskets where some orders have ended unfilled, and
 * COMPLETED says the orders were processed, not that they were filled.
 */
export const getInvestmentBasketOrderStatusDescription = statusTable(
  'getBasketOrderStatusDescription',
  Squad.INVESTMENTS,
  'common.notApplicable',
  {
    PENDING: 'transactions.activityDetail.investmentBasketOrder.statusDescription.pending',
    PARTIALLY_EXECUTED: 'transactions.activityDetail.investmentBasketOrder.statusDescription.partiallyExecuted',
    COMPLETED: 'transactions.activityDetail.investmentBasketOrder.statusDescription.completed',
    CANCELLED: 'transactions.activityDetail.investmentBasketOrder.statusDescription.cancelled',
  },
);

/**
 * By their wording the stages run PENDING while the application is submitted, RECEIVED once its
 * money is set aside, PROCESSING after the offer closes, and COMPLETED when the allotment is out.
 * COMPLETED makes no promise that shares were allotted. CANCELLED also covers an application that
 * was changed.
 */
export const getInvestmentIPOSubscriptionStatusDescription = statusTable(
  'getInvestmentIPOSubscriptionStatusDescription',
  Squad.INVESTMENTS,
  'common.notApplicable',
  {
    PENDING: 'transactions.activityDetail.investmentIPOSubscription.statusDescription.pending',
    RECEIVED: 'transactions.activityDetail.investmentIPOSubscription.statusDescription.received',
    REJECTED: 'transactions.activityDetail.investmentIPOSubscription.statusDescription.rejected',
    COMPLETED: 'transactions.activityDetail.investmentIPOSubscription.statusDescription.completed',
    CANCELLED: 'transactions.activityDetail.investmentIPOSubscription.statusDescription.cancelled',
    PROCESSING: 'transactions.activityDetail.investmentIPOSubscription.statusDescription.processing',
  },
);

/**
 * Separate from the subscription table because COMPLETED means something else here: the leftover
 * money has been returned, not that the result is out.
 */
export const getInvestmentIPORefundStatusDescription = statusTable(
  'getInvestmentIPORefundStatusDescription',
  Squad.INVESTMENTS,
  'common.notApplicable',
  {
    COMPLETED: 'transactions.activityDetail.investmentIPORefund.statusDescription.completed',
  },
);

/**
 * Labels for a whole transfer of stocks. The item table below has the same statuses and wording
 * but its own keys, so either can be reworded alone.
 */
export const getInvestmentStockTransferOutGroupStatusText = statusTable(
  'getInvestmentStockTransferOutGroupStatusText',
  Squad.INVESTMENTS,
  'common.notApplicable',
  {
    PENDING: 'transactions.activityStatus.investmentStockTransferOutGroup.pending',
    REJECTED: 'transactions.activityStatus.investmentStockTransferOutGroup.rejected',
    COMPLETED: 'transactions.activityStatus.investmentStockTransferOutGroup.completed',
  },
);

/**
 * These sentences speak of "your stocks" in the plural; the rejected one says the holdings haven't
 * changed, so it suits only a group in which nothing moved.
 */
export const getInvestmentStockTransferOutGroupStatusDescription = statusTable(
  'getInvestmentStockTransferOutGroupStatusDescription',
  Squad.INVESTMENTS,
  'common.notApplicable',
  {
    PENDING: 'transactions.activityDetail.investmentStockTransferOutGroup.statusDescription.pending',
    REJECTED: 'transactions.activityDetail.investmentStockTransferOutGroup.statusDescription.rejected',
    COMPLETED: 'transactions.activityDetail.investmentStockTransferOutGroup.statusDescription.completed',
  },
);

/**
 * Labels for one stock within a transfer.
 */
export const getInvestmentStockTransferOutItemStatusText = statusTable(
  'getInvestmentStockTransferOutItemStatusText',
  Squad.INVESTMENTS,
  'common.notApplicable',
  {
    PENDING: 'transactions.activityStatus.investmentStockTransferOutItem.pending',
    REJECTED: 'transactions.activityStatus.investmentStockTransferOutItem.rejected',
    COMPLETED: 'transactions.activityStatus.investmentStockTransferOutItem.completed',
  },
);

/**
 * Same statuses as the group version, but the sentences speak of "this stock", so using the
 * group's function for a single item would give the wrong number.
 */
export const getInvestmentStockTransferOutItemStatusDescription = statusTable(
  'getInvestmentStockTransferOutItemStatusDescription',
  Squad.INVESTMENTS,
  'common.notApplicable',
  {
    PENDING: 'transactions.activityDetail.investmentStockTransferOutItem.statusDescription.pending',
    REJECTED: 'transactions.activityDetail.investmentStockTransferOutItem.statusDescription.rejected',
    COMPLETED: 'transactions.activityDetail.investmentStockTransferOutItem.statusDescription.completed',
  },
);
