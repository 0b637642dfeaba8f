import { DaonService } from '#/auth/authenticator/DaonService';
import { IAMService } from '#/auth/identity/IAMService';
import { parseCustomerIdFromIdToken } from '#/auth/identity/tokens';
import type { SdkResolver, SessionTokens, SilentRegistrationResult } from '#/auth/identity/types';
import { RebindingStep } from '#/auth/rebinding/RebindingStep';
import { setCurrentStep, setOAuthData, setSecondAuthenticatorChoicesOAuthData } from '#/auth/rebinding/rebindingSlice';
import { unlessLoggedOut } from '#/auth/session/unlessLoggedOut';
import { updateAuthStateAfterAuthentication } from '#/auth/session/updateAuthStateAfterAuthentication';
import { whileLoadingApi } from '#/auth/session/whileLoadingApi';
import { ErrorService } from '#/core/errors/ErrorService';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { setCustomerId, setExtendedStatus } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { removeItem, setItem } from '#/core/storage/storage';
import { storeNicknameToStateAndAsyncStorage } from '#/domain/customer/nickname';
import { GetCustomerAfterRebindingDocument } from './rebinding.generated';
import { breadcrumb, onSessionExpired, requireJourneyData } from './shared';

export const keepJourneyData =
  ({ oAuthData, secondAuthenticatorChoicesOAuthData }: SilentRegistrationResult): AppThunk =>
  (dispatch) => {
    if (oAuthData) dispatch(setOAuthData(oAuthData));
    if (secondAuthenticatorChoicesOAuthData)
      dispatch(setSecondAuthenticatorChoicesOAuthData(secondAuthenticatorChoicesOAuthData));
  };

/** Runs the last factor, which also registers the phone's silent authenticator, and moves on. */
export const registerThisPhone =
  (lastFactor: (sdk: SdkResolver) => Promise<SilentRegistrationResult>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const result = await dispatch(
      unlessLoggedOut(
        () => lastFactor(DaonService.getAdosServerDataFromListener),
        ({ token }) => token,
      ),
    );
    dispatch(keepJourneyData(result));
    await dispatch(goToNewPasscodeIfNeeded(result.token));
  };

export const goToNewPasscodeIfNeeded =
  (tokens: SessionTokens | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (tokens) {
      dispatch(updateAuthStateAfterAuthentication(tokens));
      breadcrumb('Start fetching customer data after successfully rebound device');
      await dispatch(getCustomerDataAfterSuccessfulRebinding(tokens.idToken));
    }
    dispatch(setCurrentStep(tokens ? RebindingStep.STEP_4_PUSH_NOTIFICATION : RebindingStep.STEP_SET_NEW_PASSCODE));
  };

const getCustomerDataAfterSuccessfulRebinding =
  (idToken: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const customerId = parseCustomerIdFromIdToken(idToken);
    dispatch(setCustomerId(customerId));
    await setItem(AsyncStorageKeys.CUSTOMER_ID, customerId);
    // Whoever began to apply on this phone before has left it.
    await removeItem(AsyncStorageKeys.ONBOARDING);

    try {
      const { data } = await apolloClient.query({
        query: GetCustomerAfterRebindingDocument,
        errorPolicy: 'none',
        fetchPolicy: 'network-only',
      });
      dispatch(setExtendedStatus(data.customer.extendedStatus));
      if (data.customer.nickname) await dispatch(storeNicknameToStateAndAsyncStorage(data.customer.nickname));
    } catch (error) {
      if (getState().auth.token === null) throw error;
      // The phone is bound and the code is spent, so there is no way back. The finish reads all of this again.
      Logger.error(
        error,
        { debugMessage: 'Failed to read the customer after rebinding' },
        { squad: Squad.APS, journey: Journey.DEVICE_REBINDING },
      );
    }
  };

export const setNewPasscode = (passcode: string) =>
  whileLoadingApi(async (dispatch, getState) => {
    const { authRequestIdPrefix, oAuthData } = getState().rebinding;
    const options = {
      authRequestIdPrefix: `${authRequestIdPrefix}-new-passcode`,
      customerId: getState().auth.customerId ?? '',
    };
    breadcrumb('Start setting new passcode');

    try {
      const step = requireJourneyData(oAuthData, 'No oAuthData in device rebinding, setting new passcode.');
      const register = () =>
        IAMService.onRebindingSetNewPasscode(passcode, step, DaonService.getAdosServerDataFromListener, options);
      const tokens = await dispatch(unlessLoggedOut(register, (issued) => issued));
      await dispatch(goToNewPasscodeIfNeeded(tokens));
    } catch (error) {
      ErrorService.handleErrors(error, onSessionExpired(dispatch));
    }
  });
