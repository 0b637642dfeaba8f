/*
 * Decides whether a purchase gets a button for splitting it into instalments, and what that button
 * says and opens. A record is first reduced to a `SplitPurchaseTransaction`, which later serves as
 * the parameters of the route. Eligibility then settles the button: absent, active, or disabled as
 * a mere statement. Records that carry a `LoCEligibility` pass through
 * `useSplitPurchaseLocEligibility`, which translates it and leaves the decision to
 * `useSplitPurchase`.
 */
import '../records/texts';
import type { LoCEligibility } from '#/core/graphql/schema.generated';
import { ActivityLoanType, SplitPurchaseEligibility } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { convertStringToActivityCategory } from '../records/activityCategories';
import { isSplitPurchaseEligible, isSplitPurchasePending, isSplitPurchaseUsed } from '../records/eligibility';
import type { ActivityCommonFragment } from '../records/kinds.generated';
import type { ActivityButton } from './ActivityData';

export type SplitPurchaseTransaction = {
  transactionAmount: number;
  transactionCategory: string;
  transactionCurrencyCode: string;
  transactionMerchantLogo?: string | null;
  transactionName: string;
  transactionReferenceNumber: string;
  /** Of a purchase that can be split free of interest. */
  promotionId?: string;
};

const openSplitPurchase = (transaction: SplitPurchaseTransaction) =>
  NavigationService.navigateWithParams(Routes.SplitPurchaseLoc, transaction);

/**
 * Adds what is needed only for the decision. Both extra fields are taken out again before
 * navigating, so the route receives just the transaction.
 */
type Purchase = SplitPurchaseTransaction & {
  splitPurchaseEligibility: SplitPurchaseEligibility | null;
  loanType?: ActivityLoanType | null;
};

/** Once a purchase is split, or being split, the button only says so. */
export function useSplitPurchase({ splitPurchaseEligibility: eligibility, loanType, ...transaction }: Purchase): {
  /**
   * Absent when there is nothing to offer or to state. The caller then has no button to show.
   */
  button?: ActivityButton;
} {
  const t = useTranslation();
  // Pending and used both lead to a disabled button, which gets past the early return below even
  // for a merchant instalment.
  const isDisabled = isSplitPurchasePending(eligibility) || isSplitPurchaseUsed(eligibility);
  const isInstalment = loanType === ActivityLoanType.MerchantInstalment;
  // The merchant, not the bank, offers those instalments.
  if (!isDisabled && (isInstalment || !isSplitPurchaseEligible(eligibility))) return {};

  // The instalment wording can only appear on a disabled button, since an instalment that is
  // neither pending nor used has already returned.
  const label = t(
    isInstalment ? 'transactions.activityDetail.merchantInstalment' : 'transactions.activityDetail.splitPurchase',
  );
  const onPress = () => openSplitPurchase(transaction);
  return { button: { label, icon: 'splitInstalments', isDisabled, onPress } };
}

/**
 * Typed over the whole enum, so a value added to `LoCEligibility` fails to compile until it is
 * mapped here.
 */
const AS_SPLIT_ELIGIBILITY: Record<LoCEligibility, SplitPurchaseEligibility> = {
  ELIGIBLE: SplitPurchaseEligibility.Eligible,
  PENDING: SplitPurchaseEligibility.PendingForSplitPurchase,
  USED: SplitPurchaseEligibility.UsedForSplitPurchase,
};

/**
 * Null eligibility is passed on as null. `loanType` is not part of the input, so the button
 * carries the wording for split purchases.
 */
export function useSplitPurchaseLocEligibility({
  locEligibility,
  ...transaction
}: SplitPurchaseTransaction & { locEligibility: LoCEligibility | null }) {
  return useSplitPurchase({
    ...transaction,
    splitPurchaseEligibility: locEligibility && AS_SPLIT_ELIGIBILITY[locEligibility],
  });
}

type Splittable = ActivityCommonFragment & { referenceNumber: string; merchantLogo?: string | null };

/**
 * The category defaults to the record's own, and a caller can pass another one when the purchase
 * should be filed differently. The amount is copied as recorded, without adjusting it for the
 * movement.
 */
export const toSplitPurchaseTransaction = (
  record: Splittable,
  transactionName: string,
  category = record.category,
): SplitPurchaseTransaction => ({
  transactionAmount: record.amount,
  transactionCategory: convertStringToActivityCategory(category),
  transactionCurrencyCode: record.currencyCode,
  transactionMerchantLogo: record.merchantLogo,
  transactionName,
  transactionReferenceNumber: record.referenceNumber,
});
