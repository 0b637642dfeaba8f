/*
 * Gathers what the offer screen needs: the offer, whether the customer may take it, and one
 * loading and one error flag. The offer comes from the route params or from a query by id, and its
 * product type then selects which eligibility answer applies.
 */
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { LocProductType } from '#/core/graphql/schema.generated';
import type { ParamsOf } from '#/core/navigation/routes';
import { useGetCustomerLoanEligibilityCheckQuery } from '#/domain/loans/application/application.generated';
import { CASH_AND_TOP_UP } from '#/domain/loans/application/eligibilityCodes';
import { LoanType } from '#/domain/loans/loanTypes';
import { useGetEligiblePromotions } from '../common/promotion/useGetEligiblePromotions';
import { useGetLoanOfferByIdQuery } from './offers.generated';

/**
 * The `Record` over the enum makes a new product type fail to compile until it has an entry here.
 */
const LOAN_TYPES: Record<LocProductType, LoanType | undefined> = {
  CASH: LoanType.CASH,
  TOP_UP: LoanType.TOP_UP,
  BT: LoanType.BALANCE_TRANSFER,
  PAYMENT_HOLIDAY_BALANCE_TRANSFER: LoanType.PAYMENT_HOLIDAYS_FOR_BALANCE_TRANSFER,
  SP: LoanType.SPLIT_PURCHASE,
  SPLITSTMT: LoanType.SPLIT_STATEMENT,
};

export const mapLoanType = (productType: LocProductType) => LOAN_TYPES[productType];

export function useLoanOfferScreenData(params: ParamsOf<'LoanOnCardLoanOfferScreen'>) {
  const isById = params.paramsType === 'loan_offer_id';
  // Hooks can't be called conditionally, so `skip` holds this query back when the offer came with
  // the params.
  const offer = useGetLoanOfferByIdQuery({
    variables: { loanOfferId: isById ? params.loanOfferId : '' },
    skip: !isById,
  });
  const eligibility = useGetCustomerLoanEligibilityCheckQuery({ variables: CASH_AND_TOP_UP });
  // A reward stands above the terms.
  const promotions = useGetEligiblePromotions({});
  // Promotions count towards `loading` only through this wait, and their error isn't part of
  // `hasError`, so a failed reward doesn't block the offer.
  const isWaitingForPromotions = useBriefWait(promotions.loading);

  const loanOffer = isById ? (offer.data?.loanOffer ?? null) : params.loanOffer;
  const check = eligibility.data?.customer.getCustomerLoanEligibilityCheck;
  const isTopUp = loanOffer?.productType === LocProductType.TopUp;
  // Eligibility is false until the check has answered. A top-up reads its own answer alone: a no
  // there stays a no, even if a cash loan would be allowed.
  return {
    loanOffer,
    isEligibleForLoanOffer: (isTopUp ? check?.cashLoanTopupEligibility : check?.cashLoanEligibility)?.canApply ?? false,
    loading: offer.loading || eligibility.loading || isWaitingForPromotions,
    hasError: Boolean(offer.error ?? eligibility.error),
    refetch: offer.refetch,
  };
}
