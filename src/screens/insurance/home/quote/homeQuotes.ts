/*
 * Turns the answers in the homeInsurance state into the inputs of two price queries, and runs
 * them. An input stays null until its answers are complete, and a null input becomes skipToken, so
 * nothing is requested too early. The fast quote takes its plan from the caller, the detail quote
 * from the state. A failure of the first is only returned as hasError, while one of the second
 * also goes to the error handler.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTypedSelector } from '#/core/state/hooks';
import type { HomePlanId } from '#/domain/insurance/insuranceConstants';
import { refreshQuotes } from '../../common/refreshQuotes';
import { InsuranceHomeDetailQuoteDocument, InsuranceHomeFastQuoteDocument } from '../home.generated';
import { formatHomeInsuranceDetailQuoteInput, formatHomeInsuranceFastQuoteInput } from '../homeInsuranceMappings';
import { useInsuranceErrorHandler } from './useInsuranceErrorHandler';

export function useHomeInsuranceFastQuoteInput(planId: HomePlanId | null) {
  const saleableFloorArea = useTypedSelector(({ homeInsurance }) => homeInsurance.saleableFloorArea);
  const occupancyType = useTypedSelector(({ homeInsurance }) => homeInsurance.occupancyType);
  // Any falsy answer counts as not given, a floor area of 0 included.
  const queryInput =
    saleableFloorArea && occupancyType && planId
      ? formatHomeInsuranceFastQuoteInput({ saleableFloorArea, occupancyType, planId })
      : null;
  return { isInputValid: queryInput !== null, queryInput };
}

/** The price of a plan from the product page's two answers. A failure raises no alert. */
export function useHomeInsuranceFastQuoteQuery(planId: HomePlanId | null) {
  const { queryInput } = useHomeInsuranceFastQuoteInput(planId);
  const { data, isLoading, hasError, refetch } = useQueryState(
    useQuery(InsuranceHomeFastQuoteDocument, queryInput ? { variables: { input: queryInput } } : skipToken),
    ({ homeFastQuote }) => homeFastQuote,
  );
  // Whatever data the query state returns is ignored while there is no input, so answers that were
  // cleared leave no price behind.
  const quote = queryInput ? data : undefined;
  return {
    isLoading,
    hasError,
    // Reloads this plan's price along with refreshQuotes for the same document. The promise
    // rejects as soon as either part does.
    refetch: () => Promise.all([refetch(), refreshQuotes(InsuranceHomeFastQuoteDocument)]),
    data: {
      quoteAmount: quote?.quoteAmount ?? undefined,
      quoteWithLevyAmount: quote?.quoteWithLevyAmount ?? undefined,
    },
  };
}

export function useHomeInsuranceDetailQuoteInput() {
  const { plan: planId, ...answers } = useTypedSelector(({ homeInsurance }) => homeInsurance);
  const { saleableFloorArea, occupancyType, startDate, endDate } = answers;
  const { buildingType, homeInsuredAddress, correspondenceAddress } = answers;
  // Each group is an object when all its answers are there and a falsy value otherwise. With a
  // start date but no end date, period is falsy and so queryInput is null, even if cover and home
  // are complete.
  const cover = saleableFloorArea && occupancyType && planId && { saleableFloorArea, occupancyType, planId };
  const period = startDate && endDate && { startDate, endDate };
  const home = buildingType &&
    homeInsuredAddress &&
    correspondenceAddress && { buildingType, homeInsuredAddress, correspondenceAddress };
  const queryInput =
    cover && period && home ? formatHomeInsuranceDetailQuoteInput({ ...cover, ...period, ...home }) : null;
  return { isInputValid: queryInput !== null, queryInput };
}

/** The price of the policy from all answers. Each caller raises an alert for a failure, so there must be one only. */
export function useHomeInsuranceDetailQuoteQuery({ skip = false } = {}) {
  const { queryInput } = useHomeInsuranceDetailQuoteInput();
  const { handleInsuranceError } = useInsuranceErrorHandler();
  const { data, error, ...status } = useQueryState(
    useQuery(InsuranceHomeDetailQuoteDocument, queryInput && !skip ? { variables: { input: queryInput } } : skipToken),
    (response) => response,
  );

  // The handler is a module constant, so the effect runs again only when the error changes. The
  // void leaves the rejected promise unhandled, which the alert depends on.
  useEffect(() => {
    if (error) void handleInsuranceError(error);
  }, [error, handleInsuranceError]);

  return { ...status, data, queryInput };
}
