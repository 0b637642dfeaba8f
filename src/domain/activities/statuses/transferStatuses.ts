/*
 * Maps the states of card transactions, transfers, payment requests and merchant payments to
 * explanatory text keys. What a miss returns differs by table: some give undefined, so the caller
 * must cope with having no text, and others give 'common.notApplicable'. Both kinds log a warning
 * first. The last argument, where present, replaces the shared journey in that warning.
 */
import './transferStatusTexts';
import './activityStatusTexts';
import { Journey, Squad } from '#/core/log/Logger';
import { statusTable } from './statusTable';

/**
 * With undefined as the fallback, the return type includes undefined and the compiler makes
 * callers handle a missing description.
 */
export const getCardTransactionStatusDescription = statusTable(
  'getCardTransactionStatusDescription',
  Squad.PFM,
  undefined,
  {
    PENDING: 'transactions.activityDetail.values.transactionStatusDescription.pending',
    COMPLETED: 'transactions.activityDetail.values.transactionStatusDescription.completed',
    CANCELLED: 'transactions.activityDetail.values.transactionStatusDescription.cancelled',
    REJECTED: 'transactions.activityDetail.values.transactionStatusDescription.rejected',
  },
);

/**
 * Just two outcomes are worded, so a pending manual transfer would log a warning and return
 * undefined.
 */
export const getManualTransferStatusDescription = statusTable(
  'getManualTransferStatusDescription',
  Squad.PFM,
  undefined,
  {
    REFUNDED: 'transactions.activityDetail.manualTransfer.statusDescription.refunded',
    COMPLETED: 'transactions.activityDetail.manualTransfer.statusDescription.completed',
  },
);

/**
 * PENDING means waiting for confirmation, while PROCESSING means the other bank has it.
 */
export const getPeerTransferStatusDescription = statusTable('getPeerTransferStatusDescription', Squad.PFM, undefined, {
  FAILED: 'transactions.activityDetail.peerTransfer.statusDescription.failed',
  COMPLETED: 'transactions.activityDetail.peerTransfer.statusDescription.completed',
  PENDING: 'transactions.activityDetail.peerTransfer.statusDescription.pending',
  PROCESSING: 'transactions.activityDetail.peerTransfer.statusDescription.processing',
});

/**
 * Despite the general name, these sentences are about moving money between the customer's own
 * accounts; merchant payments use getOutgoingPaymentStatusDescription. RECEIVED is worded for the
 * incoming side and the other three for the outgoing side.
 */
export const getPaymentTransactionStatusDescription = statusTable(
  'getPaymentTransactionStatusDescription',
  Squad.PFM,
  undefined,
  {
    PENDING: 'transactions.activityDetail.values.ownAccountTransactionStatusDescription.outgoing.pending',
    RECEIVED: 'transactions.activityDetail.values.ownAccountTransactionStatusDescription.incoming.received',
    COMPLETED: 'transactions.activityDetail.values.ownAccountTransactionStatusDescription.outgoing.completed',
    FAILED: 'transactions.activityDetail.values.ownAccountTransactionStatusDescription.outgoing.failed',
  },
);

/**
 * FAILED deliberately shares the cancelled sentence, which fits both outcomes. A new sentence that
 * said who cancelled would be wrong for FAILED.
 */
export const getRemitTransferStatusDescription = statusTable(
  'getRemitTransferStatusDescription',
  Squad.PAYMENTS,
  'common.notApplicable',
  {
    REFUNDED: 'transactions.activityDetail.remitTransfer.statusDescription.refunded',
    COMPLETED: 'transactions.activityDetail.remitTransfer.statusDescription.completed',
    CANCELLED: 'transactions.activityDetail.remitTransfer.statusDescription.cancelled',
    FAILED: 'transactions.activityDetail.remitTransfer.statusDescription.cancelled',
    PENDING: 'transactions.activityDetail.remitTransfer.statusDescription.pending',
    PROCESSING: 'transactions.activityDetail.remitTransfer.statusDescription.processing',
    IN_TRANSIT: 'transactions.activityDetail.remitTransfer.statusDescription.inTransit',
  },
);

/**
 * For the person who asked for money. Warnings name ActivityOutgoingPaymentRequestGroup, not this
 * function, so search the logs for that.
 */
export const getOutgoingPaymentRequestStatusDescription = statusTable(
  'ActivityOutgoingPaymentRequestGroup',
  Squad.PFM,
  'common.notApplicable',
  {
    CANCELLED: 'transactions.activityDetail.values.paymentRequestStatus.outgoing.cancelled',
    REJECTED: 'transactions.activityDetail.values.paymentRequestStatus.outgoing.rejected',
    EXPIRED: 'transactions.activityDetail.values.paymentRequestStatus.outgoing.expired',
    PENDING: 'transactions.activityDetail.values.paymentRequestStatus.outgoing.pending',
    REQUESTED: 'transactions.activityDetail.values.paymentRequestStatus.outgoing.requested',
    RECEIVED: 'transactions.activityDetail.values.paymentRequestStatus.outgoing.received',
    FAILED: 'transactions.activityDetail.values.paymentRequestStatus.outgoing.failed',
  },
  Journey.TRANSACTION_DETAILS,
);

/**
 * For the person asked to pay, so RECEIVED maps to the "paid" sentence: the same status means
 * money in for the requester and money out here. EXPIRED borrows the general activityStatus key
 * instead of one from the incoming group.
 */
export const getIncomingPaymentRequestStatusDescription = statusTable(
  'ActivityIncomingPaymentRequestItem',
  Squad.PFM,
  'common.notApplicable',
  {
    CANCELLED: 'transactions.activityDetail.values.paymentRequestStatus.incoming.cancelled',
    REJECTED: 'transactions.activityDetail.values.paymentRequestStatus.incoming.rejected',
    EXPIRED: 'transactions.activityStatus.expired',
    PENDING: 'transactions.activityDetail.values.paymentRequestStatus.incoming.pending',
    TO_BE_PAID: 'transactions.activityDetail.values.paymentRequestStatus.incoming.toBePaid',
    RECEIVED: 'transactions.activityDetail.values.paymentRequestStatus.incoming.paid',
    FAILED: 'transactions.activityDetail.values.paymentRequestStatus.incoming.failed',
  },
  Journey.PAYMENT_REQUEST,
);

/**
 * The first argument is a piece of the log message, not a function name: an unlisted REFUNDED
 * would log "Missing translation in BillPaymentTransactionDetail for status: REFUNDED" and return
 * undefined.
 */
export const getOutgoingPaymentStatusDescription = statusTable(
  'BillPaymentTransactionDetail for status:',
  Squad.PAYMENTS,
  undefined,
  {
    PENDING: 'transactions.activityDetail.values.paymentTransactionStatusDescription.outgoing.pending',
    COMPLETED: 'transactions.activityDetail.values.paymentTransactionStatusDescription.outgoing.completed',
    FAILED: 'transactions.activityDetail.values.paymentTransactionStatusDescription.outgoing.failed',
  },
  Journey.TRANSACTION_DETAILS,
);
