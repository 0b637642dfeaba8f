import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { OffboardingReasonInput } from '#/core/graphql/schema.generated';
import { CustomerExtendedStatus, OffboardingStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { startInFront } from '#/core/navigation/startInFront';
import { isActiveCustomerSelector } from '#/core/state/authSelectors';
import { setExtendedStatus } from '#/core/state/authSlice';
import type { AppThunk, RootState } from '#/core/state/types';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { OffboardingStep } from '#/domain/offboarding/OffboardingStep';
import {
  OPEN_OFFBOARDING,
  parseCurrentOffboarding,
  setCurrentOffboarding,
  setErrorCode,
  setIsLoadingApi,
} from '#/domain/offboarding/offboardingSlice';
import { setNextOffboardingStep } from '#/domain/offboarding/stepActions';
import { OffboardingAppErrorCodes, OffboardingErrorCodes } from './OffboardingAppErrors';
import {
  BlockOffboardingCardDocument,
  CancelOffboardingDocument,
  InitOffboardingDocument,
  OffboardingStatusesDocument,
  OpenOffboardingsDocument,
  UpdateOffboardingDocument,
} from './offboarding.generated';

type Action = AppThunk<Promise<void>>;

/** The card and the home screen show whether the card is locked. */
const refreshCard = () => void apolloClient.refetchObservableQueries().catch(() => {});

/** The closure is cancelled. Where its flow is open, that goes on to say so. */
export const forgetOffboarding: AppThunk = (dispatch) => {
  dispatch(setCurrentOffboarding(null));
  refreshCard();
};

const whileLoading =
  (action: Action): Action =>
  async (dispatch) => {
    dispatch(setErrorCode(null));
    dispatch(setIsLoadingApi(true));
    try {
      await dispatch(action);
    } catch (error) {
      const errorCode = ErrorService.getErrorCode(error) ?? null;
      if (errorCode === OffboardingErrorCodes.cancelled) return void dispatch(forgetOffboarding);
      dispatch(setErrorCode(errorCode));
      throw error;
    } finally {
      dispatch(setIsLoadingApi(false));
    }
  };

function dataOf<Data>({ data }: { data?: Data | null }): Data {
  if (!data) throw new AppError(OffboardingAppErrorCodes.noDataInOffboardingResponse);
  return data;
}

/** The bank takes these steps once, however often they are sent. */
const takeStep = <Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
): Promise<Data> => repeatIfUnanswered(async () => dataOf(await apolloClient.mutate<Data>({ mutation, variables })));

function idOf({ offboarding }: RootState): string {
  if (!offboarding.currentOffboarding?.id) throw new AppError(OffboardingAppErrorCodes.noOffboardingInState);
  return offboarding.currentOffboarding.id;
}

export async function readStatus(id: string) {
  const { data } = await apolloClient.query({ query: OffboardingStatusesDocument, fetchPolicy: 'no-cache' });
  return data?.customer.offboardings.find((known) => known.id === id)?.status;
}

export const initOffboarding = () =>
  whileLoading(async (dispatch) => {
    await dispatch(performTmxProfiling());
    const data = await takeStep(InitOffboardingDocument, {});
    dispatch(setCurrentOffboarding(data.initOffboarding));
    dispatch(setNextOffboardingStep(OffboardingStep.REASONS));
  });

export const submitOffboardingReasons = (reason: OffboardingReasonInput) =>
  whileLoading(async (dispatch, getState) => {
    const input = { offboardingId: idOf(getState()), reason };
    const data = await takeStep(UpdateOffboardingDocument, { input });
    dispatch(setNextOffboardingStep(OffboardingStep.BLOCK_CARD));
    dispatch(setCurrentOffboarding(data.updateOffboarding));
  });

export const blockOffboardingCard = () =>
  whileLoading(async (dispatch, getState) => {
    const data = await takeStep(BlockOffboardingCardDocument, { offboardingId: idOf(getState()) });
    dispatch(setCurrentOffboarding(data.blockOffboardingCard));
    refreshCard();
    dispatch(setNextOffboardingStep(OffboardingStep.REQUIREMENTS));
  });

export const showAccountClosed: AppThunk = (dispatch) => {
  dispatch(setExtendedStatus(CustomerExtendedStatus.Closed));
  dispatch(setCurrentOffboarding(null));
  NavigationService.navigateWithParams(Routes.OffboardingSuccess);
};

/** Without an answer the bank says how it stands. An earlier order to close may have gone through unheard. */
export const cancelOffboarding = () =>
  whileLoading(async (dispatch, getState) => {
    const runInFront = startInFront();
    const offboardingId = idOf(getState());
    try {
      dataOf(await apolloClient.mutate({ mutation: CancelOffboardingDocument, variables: { offboardingId } }));
    } catch (error) {
      const status = await readStatus(offboardingId).catch(() => undefined);
      if (status === OffboardingStatus.Submitted) return runInFront(() => dispatch(showAccountClosed));
      if (status !== OffboardingStatus.Cancelled) throw error;
    }
    dispatch(forgetOffboarding);
  });

/** Another phone may have begun a closure, carried it on, cancelled it or completed it. */
export const rereadOffboarding = (): Action => async (dispatch, getState) => {
  if (!isActiveCustomerSelector(getState())) return;
  const known = getState().offboarding.currentOffboarding;
  const { data } = await apolloClient.query({
    query: OpenOffboardingsDocument,
    variables: { filter: OPEN_OFFBOARDING },
    fetchPolicy: 'no-cache',
  });
  const { currentOffboarding, isLoadingApi } = getState().offboarding;
  // A step that this phone has taken meanwhile tells more.
  if (!data || currentOffboarding !== known || isLoadingApi) return;
  if (data.customer.extendedStatus === CustomerExtendedStatus.Closed) dispatch(showAccountClosed);
  else dispatch(setCurrentOffboarding(parseCurrentOffboarding(data.customer.offboardings)));
};
