import { AppError } from '#/core/errors/AppError';
import { GQLNetworkError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { IdDocumentType, IdvResult } from '#/core/graphql/schema.generated';
import type { AppThunk, RootState } from '#/core/state/types';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { OnboardingTransitions } from '#/domain/onboarding/journeys';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { GetFullOnboardingCustomerDocument } from '#/domain/onboarding/onboarding.generated';
import { setNextState } from '#/domain/onboarding/stateMachine';
import { runStep } from '../flow/runStep';
import { confirmIdv } from './idvService';
import { JumioErrorCodes } from './JumioErrors';
import { launchJumio, startIdv, startMainlandScan } from './scanners';

const { HKID_SCAN, CNID_SCAN, EEP_SCAN } = OnboardingStates;

const KEPT_FOR = 10 * 60_000;

/** The last scan, until its step is done: without a connection, the next go has it judged and asks for no other. */
let lastScan: { id: string; step: string; at: number } | undefined;

const stepOf = ({ auth, onboarding }: RootState) => `${auth.customerId} ${onboarding.currentState}`;

const findLastScan = (): AppThunk<string | undefined> => (_, getState) =>
  lastScan?.step === stepOf(getState()) && Date.now() - lastScan.at < KEPT_FOR ? lastScan.id : undefined;

const isUnreached = (error: AppError) => error instanceof GQLNetworkError && error.statusCode === undefined;

const judge =
  (id: string): AppThunk<Promise<boolean>> =>
  async (_, getState) => {
    if (lastScan?.id !== id) lastScan = { id, step: stepOf(getState()), at: Date.now() };
    try {
      return (await confirmIdv(id)).result === IdvResult.Passed;
    } catch (error) {
      if (!isUnreached(toAppError(error))) lastScan = undefined;
      throw error;
    }
  };

/** Scans the customer's identity card and face. Nothing after a cancel. */
const scanCustomer = (): AppThunk<Promise<string | undefined>> => async (_, getState) => {
  const { auth, onboarding } = getState();
  const customerId = auth.customerId ?? '';
  const scan = await (onboarding.idDocumentType === IdDocumentType.Cnid
    ? startMainlandScan(customerId, 'CNID')
    : startIdv(launchJumio, customerId));
  return scan?.identityVerificationId;
};

/** For a check that is repeated: a card that cannot be the customer's is a scan that has failed. */
export const repeatIdentityCheck = (): AppThunk<Promise<string | undefined>> => async (dispatch) => {
  const id = dispatch(findLastScan()) ?? (await dispatch(scanCustomer()));
  if (!id) return undefined;
  const hasPassed = await dispatch(judge(id));
  lastScan = undefined;
  if (!hasPassed) throw new AppError(JumioErrorCodes.Generic);
  return id;
};

/** The steps that follow show the name and number that the bank has read. */
const moveOnFromScan =
  (id: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const hasPassed = await dispatch(judge(id));
    // Here too, a lost answer would cost another scan.
    await repeatIfUnanswered(() =>
      apolloClient.query({ query: GetFullOnboardingCustomerDocument, fetchPolicy: 'network-only' }),
    );
    lastScan = undefined;
    dispatch(setNextState(hasPassed ? undefined : OnboardingTransitions.NOT_APPLICABLE));
  };

export const scanIdentityCard = (): AppThunk<Promise<void>> => (dispatch) =>
  dispatch(
    runStep([HKID_SCAN, CNID_SCAN], async () => {
      const id = dispatch(findLastScan()) ?? (await dispatch(scanCustomer()));
      if (id) await dispatch(moveOnFromScan(id));
    }),
  );

/** Gives the scan whose chip is still to be read. */
export const scanTravelPermit =
  (): AppThunk<Promise<Awaited<ReturnType<typeof startMainlandScan>>>> => (dispatch, getState) =>
    dispatch(
      runStep([EEP_SCAN], async () => {
        const id = dispatch(findLastScan());
        if (!id) return startMainlandScan(getState().auth.customerId ?? '', 'EEP');
        await dispatch(moveOnFromScan(id));
        return undefined;
      }),
    );

export const confirmTravelPermit =
  (identityVerificationId: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(runStep([EEP_SCAN], () => dispatch(moveOnFromScan(identityVerificationId))));
