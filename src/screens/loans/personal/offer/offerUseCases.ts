/*
 * Supplies the offer and the debts to be consolidated as query states that the screens can read.
 * The debt lines are joined with banks and merchants, and the three queries are reported as one
 * combined state.
 */
import { PersonalLoanLineToConsolidateStatus } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { useGetBillPaymentMerchantsQuery } from '#/domain/bills/merchants/merchants.generated';
import { useGetBanksQuery } from '../common/banks.generated';
import { usePersonalLoanLinesToConsolidateQuery, usePersonalLoanOfferQuery } from './offer.generated';
import { mapPersonalLoanLinesToConsolidate, mapPersonalLoanOfferResponse } from './offerMappers';

// The customer decides on these figures, so none of them comes from the cache.
const fetchPolicy = 'network-only';

/**
 * Kept outside the hook, so each render passes the same filter object.
 */
const ACTIVE_LINES = { lineStatus: [PersonalLoanLineToConsolidateStatus.Active], size: 10_000 };

/**
 * The query is skipped until an offerId is known, so a component can call this hook
 * unconditionally.
 */
export const usePersonalLoanOfferUseCase = ({ offerId = '' }: { offerId?: string }) =>
  useQueryState(
    usePersonalLoanOfferQuery({ variables: { offerId }, skip: !offerId, fetchPolicy }),
    mapPersonalLoanOfferResponse,
  );

/**
 * Missing results count as empty lists, so lines that arrive before the banks and merchants are
 * already returned, at first without lender names.
 */
export function usePersonalLoanLinesToConsolidateUseCase() {
  const lines = useQueryState(
    usePersonalLoanLinesToConsolidateQuery({ variables: { input: ACTIVE_LINES }, fetchPolicy }),
    (data) => data.personalLoanLinesToConsolidate.items,
  );
  const banks = useQueryState(useGetBanksQuery(), (data) => data.getBanks);
  const merchants = useQueryState(useGetBillPaymentMerchantsQuery(), (data) => data.billPaymentMerchants);
  return {
    data: mapPersonalLoanLinesToConsolidate(lines.data ?? [], banks.data ?? [], merchants.data ?? []),
    ...combineQueries(lines, banks, merchants),
  };
}
