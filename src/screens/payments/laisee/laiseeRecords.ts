/*
 * Picks the laisees out of a customer's activities and adds them up. The guard narrows a record to
 * one with a cover, the filter keeps completed ones in Hong Kong dollars, and the sum relies on
 * that filter because it adds amounts without looking at the currency.
 */
import { Decimal } from 'decimal.js';
import { ActivityStatus, PaymentCurrency } from '#/core/graphql/schema.generated';
import type { ActivityOf, ActivityRecord } from '#/domain/activities/records/ActivityRecord';
import { isPairKey } from './laiseeRules';

export type LaiseeRecord = ActivityOf<'ActivityInternalPaymentTransaction' | 'ActivityFpsPaymentTransaction'> & {
  laisee: { coverId: string };
};

/**
 * The `in` test comes first because the field does not exist on every kind of activity.
 */
export const isLaiseeRecord = (record: ActivityRecord): record is LaiseeRecord =>
  'laisee' in record && record.laisee !== null;

/** Only what has arrived counts. */
export const getCountedLaisees = (records: readonly ActivityRecord[]) =>
  records
    .filter(isLaiseeRecord)
    .filter(({ status, currencyCode }) => status === ActivityStatus.Completed && currencyCode === PaymentCurrency.Hkd);

/**
 * Amounts of 20 and 50, the second with a pair cover, give a total of 70 and 3 packets. Decimal
 * keeps 0.1 + 0.2 at 0.3, and the leading 0 gives an empty list a total of 0.
 */
export const sumLaisees = (laisees: readonly LaiseeRecord[]) => ({
  total: Decimal.sum(0, ...laisees.map(({ amount }) => amount)).toNumber(),
  packets: laisees.reduce((count, { laisee }) => count + (isPairKey(laisee.coverId) ? 2 : 1), 0),
});
