import { useEffect, useState } from 'react';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { apolloClient } from '#/core/graphql/apolloClient';
import { COUNT_OF_LOANS, VERIFYING_LOAN } from '#/domain/credit/account/loanListInputs';
import { GetCreditAccountMetadataDocument } from '#/domain/credit/credit.generated';
import { CASH_AND_TOP_UP } from '#/domain/loans/application/eligibilityCodes';
import { useIsBorrowingHubV2 } from '../borrowings/useIsBorrowingHubV2';
import { BorrowingHubOverviewDocument } from './borrowingHub.generated';

/** A customer should not sit through two time-outs in a row. */
const PATIENCE = 8000;

/**
 * A hub reads a dozen queries, and a browser sends six at a time. This asks for all of them in one request, so that
 * they are answered from the cache. If it fails they ask for themselves, and each shows its own failure.
 */
function useRequest() {
  const isClassic = !useIsBorrowingHubV2();
  const hasPersonalLoans = useIsCustomerFeatureFlagEnabled('lending_personal_loan');
  const hasEligibilityCheck = useIsCustomerFeatureFlagEnabled('loan_eligibility_check');
  const hasOffers = useIsCustomerFeatureFlagEnabled('loan_offer_v2');
  const asksForOne = useIsCustomerFeatureFlagEnabled('loan_offer_api_v2');

  return function ask() {
    const metadata = apolloClient.readQuery({ query: GetCreditAccountMetadataDocument })?.creditAccountMetadata;
    const variables = {
      hasLine: Boolean(metadata?.hasActiveCredit),
      hasPersonalLoans,
      hasEligibilityCheck,
      listsOffers: hasOffers && !asksForOne,
      asksForOneOffer: hasOffers && asksForOne,
      isClassic,
      eligibility: CASH_AND_TOP_UP.input,
      verifying: VERIFYING_LOAN.input,
      counted: COUNT_OF_LOANS.input,
    };
    const request = { query: BorrowingHubOverviewDocument, variables };
    const answer = apolloClient.query({ ...request, context: { timeout: PATIENCE } }).catch(() => undefined);
    return { answer, isKnown: apolloClient.readQuery(request) !== null };
  };
}

/** For the press that opens a hub. What is under way is not asked for again. */
export function useAskForBorrowing() {
  const ask = useRequest();
  return () => void ask();
}

export function useHubOverview() {
  // The request leaves before the waiting page is drawn.
  const [{ answer, isKnown }] = useState(useRequest());
  const [isSettled, setIsSettled] = useState(isKnown);

  useEffect(() => void answer.then(() => setIsSettled(true)), [answer]);

  return { isSettled };
}
