import { ActivityType } from '#/core/graphql/schema.generated';
import { STANDARD_FILTER_STATUSES } from '#/domain/activities/records/statusFilters';
import type { BillPayeeFragment } from '#/domain/bills/billRecords.generated';
import { useGetBillPaymentHistoryQuery } from '#/domain/bills/saved/billPayees.generated';

export const BILL_CATEGORIES = [
  'BillsUtilities',
  'Education',
  'GiftsDonations',
  'Investments',
  'Travel',
  'TransportAuto',
];

export const BILL_RECORD_FILTER = {
  count: 5,
  categories: BILL_CATEGORIES,
  statuses: STANDARD_FILTER_STATUSES,
  activityTypes: [ActivityType.BillPaymentTransaction],
};

type Bill = Pick<BillPayeeFragment, 'merchantNo' | 'billAccount' | 'billTypeCode'>;

export const isPaymentOf = (bill: Bill, item: { __typename: string } & Partial<Bill>) =>
  item.__typename === 'ActivityBillPaymentTransaction' &&
  item.merchantNo === bill.merchantNo &&
  item.billAccount === bill.billAccount &&
  (!item.billTypeCode || item.billTypeCode === bill.billTypeCode);

export function useGetBillRecord({ billPayee, maxCount = 100 }: { billPayee?: Bill; maxCount?: number }) {
  // Among the latest payments of all bills, one that comes once a year would be missing.
  const bill = billPayee && { merchantNo: billPayee.merchantNo, billAccount: billPayee.billAccount };
  const { data, loading, refetch, error } = useGetBillPaymentHistoryQuery({
    variables: { filter: { ...BILL_RECORD_FILTER, count: maxCount, bill } },
    notifyOnNetworkStatusChange: true,
  });
  const all = data?.billPaymentHistoryV2.items ?? [];
  return { items: billPayee ? all.filter((item) => isPaymentOf(billPayee, item)) : all, loading, refetch, error };
}
