/*
 * Sends a purchase through one of three submissions: a single order, a new monthly plan or a
 * change to an existing one. Both submit and the returned submission choose by isRecurring and
 * existingPlanId, so these have to stay the same while a request is under way, or the caller would
 * be watching a different submission from the one it started. Success replaces the form with the
 * success page, and a refusal passes its error code on.
 */
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmission } from '#/core/submission/useSubmission';
import { setStartsPlans } from '../../../state/investmentsSlice';
import { buyFund } from '../fundOrders';
import type { useFundOrderPreview } from '../useFundOrderPreview';
import { changeFundPlan, createRecurringRule } from './buyFundMonthly';

type Options = {
  fund: { isin: string; currency: CurrencyCode; fundName: string; shareClass: string };
  isRecurring: boolean;
  reviewedFeeRate: number;
  /** The plan that a monthly order changes. */
  existingPlanId: string | undefined;
  preview: Pick<ReturnType<typeof useFundOrderPreview>, 'orderSchedule' | 'scheduleOf'>;
  onRefused: (errorCode?: string) => void;
};

type Entries = { amount: number; tmAccountId: string; daysOfMonth: readonly number[] };

/** Buys a fund once, or makes or changes its monthly plan, and leads to the page that says so. */
export function useFundPurchase({ fund, isRecurring, existingPlanId, onRefused, ...review }: Options) {
  const { reviewedFeeRate, preview } = review;
  const { isin, currency } = fund;
  const dispatch = useTypedDispatch();

  // New and changed plans both end here. They show the days of the month in place of an order
  // schedule, which is therefore null.
  function showPlan({ amount, daysOfMonth }: Pick<Entries, 'amount' | 'daysOfMonth'>) {
    dispatch(setStartsPlans(false));
    NavigationService.replace(Routes.MutualFundBuySuccess, {
      ...fund,
      amount,
      daysOfMonth: [...daysOfMonth],
      orderSchedule: null,
    });
  }

  const purchase = useSubmission(buyFund, {
    // Amount and schedule are taken from the order that came back, not from what was typed.
    onDone: (order) =>
      NavigationService.replace(Routes.MutualFundBuySuccess, {
        ...fund,
        amount: order.amount,
        orderSchedule: preview.scheduleOf(order),
      }),
    onRefused: ({ errorCode }) => onRefused(errorCode),
  });
  const plan = useSubmission(createRecurringRule, {
    onDone: showPlan,
    onRefused: ({ errorCode }) => onRefused(errorCode),
  });
  const change = useSubmission(changeFundPlan, {
    onDone: showPlan,
    onRefused: ({ errorCode }) => onRefused(errorCode),
  });

  function submit({ amount, tmAccountId, daysOfMonth }: Entries) {
    const order = { isin, amount, currency, tmAccountId };
    // The fee rate and execution date from the review travel with a single order, and the date is
    // undefined if no schedule was loaded. Plans are sent without either.
    const reviewedExecutionDate = preview.orderSchedule?.executionDate;
    if (!isRecurring) purchase.submit({ ...order, reviewedFeeRate, reviewedExecutionDate });
    else if (existingPlanId) change.submit({ id: existingPlanId, amount, daysOfMonth: [...daysOfMonth] });
    else plan.submit({ ...order, daysOfMonth: [...daysOfMonth] });
  }

  return { submission: isRecurring ? (existingPlanId ? change : plan) : purchase, submit };
}
