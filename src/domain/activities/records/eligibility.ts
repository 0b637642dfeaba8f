/*
 * Turns the loan type and eligibility of a purchase or a bill payment into the small pill on its
 * row. Card purchases are judged by their split purchase eligibility, bill payments by their LoC
 * eligibility together with the loan type. Something pending and something done get different
 * pills, and a record that is merely eligible gets none.
 */
import './texts';
import { ActivityLoanType, LoCEligibility, SplitPurchaseEligibility } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PillType } from '#/designKit/pill/Pill';
import type { BillPaymentRecordFragment } from './kinds.generated';

/**
 * The checks below compare strictly with one value, so null and undefined give false in each of
 * them and lead to no pill.
 */
type Split = SplitPurchaseEligibility | null | undefined;
type LoC = LoCEligibility | null | undefined;

export type RowPill = { text: string; type: PillType };

export const isSplitPurchaseEligible = (value: Split) => value === SplitPurchaseEligibility.Eligible;
export const isSplitPurchasePending = (value: Split) => value === SplitPurchaseEligibility.PendingForSplitPurchase;
export const isSplitPurchaseUsed = (value: Split) => value === SplitPurchaseEligibility.UsedForSplitPurchase;
/** Nothing uses it yet. */
export const isLoCElibilityEligible = (value: LoC) => value === LoCEligibility.Eligible;
export const isLoCElibilityPending = (value: LoC) => value === LoCEligibility.Pending;
export const isLoCElibilityUsed = (value: LoC) => value === LoCEligibility.Used;

/**
 * Both halves are needed: a balance transfer that is only Eligible does not count as paid that
 * way.
 */
export const isPaidByBalanceTransfer = (loanType: ActivityLoanType | null, eligibility: LoC) =>
  loanType === ActivityLoanType.BalanceTransfer &&
  (isLoCElibilityUsed(eligibility) || isLoCElibilityPending(eligibility));

export function useSplitEligibilityPill(eligibility: Split, loanType?: ActivityLoanType | null): RowPill | undefined {
  const t = useTranslation();
  // Changes the wording alone. The type of the pill follows from the eligibility.
  const isInstalment = loanType === ActivityLoanType.MerchantInstalment;
  if (isSplitPurchasePending(eligibility)) {
    const text = t(
      isInstalment
        ? 'transactions.activityList.merchantInstalmentPill.pending'
        : 'transactions.activityList.splitPurchase.pending',
    );
    return { text, type: PillType.PROGRESS };
  }
  // Pending has been dealt with above, so what leaves here is an eligible, missing or other value.
  if (!isSplitPurchaseUsed(eligibility)) return undefined;
  const text = t(
    isInstalment ? 'transactions.activityList.merchantInstalment.done' : 'transactions.activityList.splitPurchase.done',
  );
  return { text, type: PillType.POSITIVE };
}

type Bill = Pick<BillPaymentRecordFragment, 'loanType' | 'locEligibility'>;

export function useGetBillPaymentTransactionListItemRightProps({ loanType, locEligibility }: Bill): { pill?: RowPill } {
  const t = useTranslation();
  // Comes before the split purchase checks and shows the same pill whether the transfer is pending
  // or used.
  if (isPaidByBalanceTransfer(loanType, locEligibility)) {
    return { pill: { text: t('transactions.activityList.balanceTransfer.title'), type: PillType.FREQUENCY } };
  }
  // A balance transfer that is neither pending nor used leaves here too. For a split purchase,
  // Used gives the POSITIVE pill, Pending the PROGRESS one and anything else an empty object, so
  // the result can be read without a null check.
  if (loanType !== ActivityLoanType.SplitPurchase) return {};
  if (isLoCElibilityUsed(locEligibility)) {
    return { pill: { text: t('transactions.activityList.splitPurchase.done'), type: PillType.POSITIVE } };
  }
  return isLoCElibilityPending(locEligibility)
    ? { pill: { text: t('transactions.activityList.splitPurchase.pending'), type: PillType.PROGRESS } }
    : {};
}
