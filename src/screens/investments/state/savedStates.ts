/*
 * Restores two flags of the signup from device storage into the store, and returns the same values
 * so that the caller need not read them back. The stored form flag is weighed against the account
 * status in the store, so that status has to be loaded before this runs.
 */
import { InvestmentAccountStatus } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem } from '#/core/storage/storage';
import { setAcknowledgedRejection, setIsContinueOnboardingForm } from '#/domain/investments/signupState';

/**
 * Adds this feature's keys to the shared key interface by declaration merging, so the names must
 * not clash with those other features add.
 */
declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    INVESTMENTS_CONTINUE_ONBOARDING_FORM: true;
    INVESTMENTS_ACKNOWLEDGED_ONBOARDING_REJECTION: true;
    INVESTMENTS_POST_ONBOARD_HINT_CLOSED: true;
    INVESTMENTS_LAST_REVIEWED_DOCUMENT_VERSION: true;
  }
}

/** Reads what is known of the application across restarts. */
export const getAndSetSavedStates =
  (): AppThunk<Promise<{ isContinueOnboardingForm: boolean; hasAcknowledgedRejection: boolean }>> =>
  async (dispatch, getState) => {
    // The status is read after this await, so a change that lands during the read still counts. A
    // stored flag with a Pending account gives false, but the stored item itself stays.
    const isStored = Boolean(await getItem(AsyncStorageKeys.INVESTMENTS_CONTINUE_ONBOARDING_FORM));
    // Over a lost answer, the form has become an application that the bank looks at.
    const isContinueOnboardingForm =
      isStored && getState().investments.accountStatus !== InvestmentAccountStatus.Pending;
    const hasAcknowledgedRejection = Boolean(
      await getItem(AsyncStorageKeys.INVESTMENTS_ACKNOWLEDGED_ONBOARDING_REJECTION),
    );
    dispatch(setIsContinueOnboardingForm(isContinueOnboardingForm));
    dispatch(setAcknowledgedRejection(hasAcknowledgedRejection));
    return { isContinueOnboardingForm, hasAcknowledgedRejection };
  };
