/*
 * Saves the answers given on pages of the investment signup and then moves the customer on. The
 * exported thunks run inside one loading wrapper, await their mutation and only then dispatch the
 * move, so a rejected mutation leaves the customer where they are. Background and financial
 * situation also pass one answer on to the onboarding form without waiting for the result. The
 * mainland declaration sends its answers through that same form mutation, but there the result is
 * awaited.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import {
  InvestmentAccountOnboardingAnswer,
  InvestmentDerivativesProductKnowledge,
  type InvestmentEducationBackground,
  type InvestmentExperienceInSecuritiesTrading,
  InvestmentFinancialSituationCashNeeds,
  type InvestmentObjective,
  InvestmentAccountProfileQuestion as Q,
} from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { setCheckboxW8Ben, setOptInUsTrading, setSignupIsLoading } from '#/domain/investments/signupState';
import { TransitionTypes } from '#/domain/investments/signupSteps';
import { getProfileQuestionLatestVersion } from '../../profile/questions/versionedTranslations';
import {
  continueToNextStateWithoutSideEffects,
  getNextPageId,
  getPageIdToSave,
  isInWaitingMode,
  returnToConfirmation,
  setNextState,
} from './movement';
import {
  CreateInvestmentAccountOnboardingFormQuestionAnswersDocument,
  SetInvestmentBackgroundDocument,
  SetInvestmentEmploymentDetailsDocument,
  SetInvestmentFinancialSituationDocument,
  SetInvestmentUsTradingEligibilityDocument,
} from './signup.generated';

/**
 * The flag comes down whether the work succeeds or fails. An error is not caught here, so it still
 * reaches whoever awaits the dispatched thunk.
 */
const whileLoading =
  (work: () => Promise<unknown>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setSignupIsLoading(true));
    try {
      await work();
    } finally {
      dispatch(setSignupIsLoading(false));
    }
  };

const sendAnswers =
  (
    onboardingFormId: string,
    answers: Partial<Record<Q, string>>,
    lastSubmittedPageId?: string,
  ): AppThunk<Promise<unknown>> =>
  (_, getState) => {
    const flags = getState().app.customerFeatureFlags;
    // Walking the enum instead of the keys of `answers` keeps the questions typed and in enum
    // order. A question without an answer, or with an empty one, yields no entry: `{
    // [Q.Liquidity]: Yes }` becomes a list of one, with the version that the customer's feature
    // flags select.
    const questions = Object.values(Q).flatMap((question) => {
      const answer = answers[question];
      return answer ? [{ question, answer, version: getProfileQuestionLatestVersion(question, flags) }] : [];
    });
    return apolloClient.mutate({
      mutation: CreateInvestmentAccountOnboardingFormQuestionAnswersDocument,
      variables: { input: { onboardingFormId, lastSubmittedPageId, questions } },
    });
  };

/**
 * The page's own save has these answers, too, so their failure holds nobody up. They come after it: their page to
 * resume at must not lead past a page that was never saved.
 */
const sendAnswersAside =
  (...batch: Parameters<typeof sendAnswers>): AppThunk =>
  (dispatch) =>
    void dispatch(sendAnswers(...batch)).catch(() => {});

/** The tax declaration was made for the answers as they stood. */
const leavePage = (): AppThunk => (dispatch, getState) => {
  dispatch(setCheckboxW8Ben(false));
  // A page opened for editing from the confirmation leads back there; otherwise the flow goes on
  // to its next step.
  const { isInConfirmation } = getState().investments.signup;
  dispatch(isInConfirmation ? returnToConfirmation() : continueToNextStateWithoutSideEffects());
};

type Background = {
  objective: InvestmentObjective;
  experience: InvestmentExperienceInSecuritiesTrading;
  education: InvestmentEducationBackground;
  onboardingFormId: string;
};

export const setInvestmentBackground =
  ({ objective, experience, education, onboardingFormId }: Background): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      whileLoading(async () => {
        // Worked out before the save because the id travels with it. The form answers below reuse
        // the same value, so both name the same page.
        const nextPageId = dispatch(getPageIdToSave()) ?? '';
        await apolloClient.mutate({
          mutation: SetInvestmentBackgroundDocument,
          variables: {
            input: {
              nextPageId,
              investmentObjective: objective,
              investmentExperience: experience,
              educationBackground: education,
              derivativesProductKnowledge: InvestmentDerivativesProductKnowledge.IHaveExperienceAndOrKnowledge,
            },
          },
        });
        // Of the three answers only the objective goes to the form as well; experience and
        // education are saved by the mutation above alone.
        dispatch(sendAnswersAside(onboardingFormId, { [Q.InvestmentObjective]: objective }, nextPageId));
        dispatch(leavePage());
      }),
    );

export const setFinancialSituation =
  ({
    cashNeeds,
    onboardingFormId,
  }: {
    cashNeeds: InvestmentFinancialSituationCashNeeds;
    onboardingFormId: string;
  }): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      whileLoading(async () => {
        const nextPageId = dispatch(getPageIdToSave()) ?? '';
        const { Yes, No } = InvestmentAccountOnboardingAnswer;
        const { InvestmentAsAdditionalSource } = InvestmentFinancialSituationCashNeeds;
        // The form takes only Yes or No: `InvestmentAsAdditionalSource` becomes Yes and any other
        // value No. The page's own mutation keeps the exact `cashNeeds`.
        const answer = cashNeeds === InvestmentAsAdditionalSource ? Yes : No;
        await apolloClient.mutate({
          mutation: SetInvestmentFinancialSituationDocument,
          variables: { input: { nextPageId, cashNeeds } },
        });
        dispatch(sendAnswersAside(onboardingFormId, { [Q.Liquidity]: answer }, nextPageId));
        dispatch(leavePage());
      }),
    );

export const setEmployementDetails =
  (isSFCRegisteredInstitution: boolean): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      whileLoading(async () => {
        const nextPageId = dispatch(getPageIdToSave()) ?? '';
        await apolloClient.mutate({
          mutation: SetInvestmentEmploymentDetailsDocument,
          variables: { input: { isSFCRegisteredInstitution, nextPageId } },
        });
        dispatch(leavePage());
      }),
    );

export const setChineseMainlandDeclaration =
  ({ onboardingFormId }: { onboardingFormId: string }): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      whileLoading(async () => {
        const { Yes } = InvestmentAccountOnboardingAnswer;
        // Awaited, because no other mutation here carries these two confirmations: if it rejects,
        // the customer must not move on. No page id is passed, so `lastSubmittedPageId` is
        // undefined.
        await dispatch(
          sendAnswers(onboardingFormId, {
            [Q.NonHkidHolderConfirmation]: Yes,
            [Q.SourceOfFundsConfirmation]: Yes,
          }),
        );
        // Bypasses `leavePage`, so the W-8BEN tick stays as it is.
        dispatch(continueToNextStateWithoutSideEffects());
      }),
    );

export const setUsTradingEligibility =
  (usTrading: boolean): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(
      whileLoading(async () => {
        const nextPageId = dispatch(getNextPageId()) ?? '';
        await apolloClient.mutate({
          mutation: SetInvestmentUsTradingEligibilityDocument,
          variables: { input: { usTrading, nextPageId } },
        });
        // The store takes the choice only once the mutation has resolved, so a failed save leaves
        // the earlier value.
        dispatch(setOptInUsTrading(usTrading));
        // Waiting mode is read after the save, not when the button was pressed, so a change during
        // the request counts.
        dispatch(
          isInWaitingMode(getState())
            ? setNextState(TransitionTypes.LOADING_CUSTOMER_DATA)
            : continueToNextStateWithoutSideEffects(),
        );
      }),
    );
