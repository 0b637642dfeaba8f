import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { IdDocumentType, IdvResult } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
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

/** Scans the customer's identity card and face, and has the bank judge them. Nothing after a cancel. */
const checkIdentity = (): AppThunk<Promise<{ id: string; hasPassed: boolean } | undefined>> => async (_, getState) => {
  const { auth, onboarding } = getState();
  const customerId = auth.customerId ?? '';
  const scan = await (onboarding.idDocumentType === IdDocumentType.Cnid
    ? startMainlandScan(customerId, 'CNID')
    : startIdv(launchJumio, customerId));
  const id = scan?.identityVerificationId;
  return id ? { id, hasPassed: (await confirmIdv(id)).result === IdvResult.Passed } : undefined;
};

/** For a check that is repeated: a card that cannot be the customer's is a scan that has failed. */
export const repeatIdentityCheck = (): AppThunk<Promise<string | undefined>> => async (dispatch) => {
  const check = await dispatch(checkIdentity());
  if (check && !check.hasPassed) throw new AppError(JumioErrorCodes.Generic);
  return check?.id;
};

/** The steps that follow show the name and number that the bank has read. */
const moveOnFromScan =
  (hasPassed: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Here too, a lost answer would cost another scan.
    await repeatIfUnanswered(() =>
      apolloClient.query({ query: GetFullOnboardingCustomerDocument, fetchPolicy: 'network-only' }),
    );
    dispatch(setNextState(hasPassed ? undefined : OnboardingTransitions.NOT_APPLICABLE));
  };

export const scanIdentityCard = (): AppThunk<Promise<void>> => (dispatch) =>
  dispatch(
    runStep([HKID_SCAN, CNID_SCAN], async () => {
      const check = await dispatch(checkIdentity());
      if (check) await dispatch(moveOnFromScan(check.hasPassed));
    }),
  );

export const scanTravelPermit =
  (): AppThunk<Promise<Awaited<ReturnType<typeof startMainlandScan>>>> => (dispatch, getState) =>
    dispatch(runStep([EEP_SCAN], () => startMainlandScan(getState().auth.customerId ?? '', 'EEP')));

export const confirmTravelPermit =
  (identityVerificationId: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      runStep([EEP_SCAN], async () => {
        const { result } = await confirmIdv(identityVerificationId);
        await dispatch(moveOnFromScan(result === IdvResult.Passed));
      }),
    );
