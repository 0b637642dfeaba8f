import dayjs from 'dayjs';
import { apolloClient } from '#/core/graphql/apolloClient';
import { OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { setLoanOnboardingEstimatedCalculatorValues } from '#/core/state/appSlice';
import type { AppThunk, RootState } from '#/core/state/types';
import {
  CreditAccountApplicationsDocument,
  FindLatestLoanOnboardingApplicationV3Document,
} from '#/domain/credit/credit.generated';
import { isCreditApplicationStatusSubmitted, parseLatestCreditApplication } from '#/domain/credit/creditApplications';
import { setIsCreditPendingWithLoanOnboarding } from '#/domain/credit/creditSlice';

/** A credit application counts as pending until five whole days after its decision. */
const PENDING_HOURS = 5 * 24;

export const isLoanOnboardingSelector = ({ onboarding }: RootState) =>
  onboarding.journeyType === OnboardingJourneyType.Loan;

export const isWithinPendingPeriod = (decisionTimestamp: string | null | undefined): boolean =>
  !decisionTimestamp || dayjs().diff(decisionTimestamp, 'hour') < PENDING_HOURS;

/** Keeps the amount and tenor of the loan applied for at account opening. False when there is none. */
export const loadLoanOnboardingApplication = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const { data } = await apolloClient.query({
    query: FindLatestLoanOnboardingApplicationV3Document,
    errorPolicy: 'none',
    fetchPolicy: 'network-only',
  });
  const loan = data.findLatestLoanOnboardingApplicationV3;
  if (loan) dispatch(setLoanOnboardingEstimatedCalculatorValues({ tenor: loan.tenor, amount: loan.principalAmount }));
  return Boolean(loan);
};

export const checkIfLoanOnboardingAndCreditPending = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { data } = await apolloClient.query({ query: CreditAccountApplicationsDocument, errorPolicy: 'none' });
  const credit = parseLatestCreditApplication(data.customer.creditAccountApplications);
  if (!credit || !isCreditApplicationStatusSubmitted(credit.status) || !isWithinPendingPeriod(credit.decisionTimestamp))
    return;

  if (await dispatch(loadLoanOnboardingApplication())) dispatch(setIsCreditPendingWithLoanOnboarding(true));
};
