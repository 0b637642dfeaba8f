/*
 * Joins the customer's stored consent with a press made on this screen. The query tells what the
 * bank has, and a successful press sets local state that outweighs it. The press saves the consent
 * first and then has the matching story decided again, so that the story sees the new answer.
 */
import { useState } from 'react';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { reEvaluateStories } from '../stories/fetchStories';
import { RECEIVE_MOBILE_UPDATE_SLUG } from '../stories/storySlugs';
import { allowMarketingCalls } from './allowMarketingCalls';
import { useMarketingPreferencesQuery } from './mobileUpdates.generated';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    customer_telemarketing_consent: true;
  }
}

/** For a screen that invites a customer who has refused marketing calls to allow them. It renders `errorAlert`. */
export function useReceiveMobileUpdates() {
  const dispatch = useTypedDispatch();
  const isOffered = useIsCustomerFeatureFlagEnabled('customer_telemarketing_consent');
  const isLoadingApi = useTypedSelector((state) => state.customer.isLoadingApi);
  // Asks the server even if a consent is cached. With the flag off nothing is asked, and
  // `isUndecided` is false from the start.
  const { data, loading } = useMarketingPreferencesQuery({ skip: !isOffered, fetchPolicy: 'network-only' });
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [isCalloutEnabled, setIsCalloutEnabled] = useState(false);
  const consents = data?.customer.preferences.marketingConsents;

  async function onPressMarketingCta() {
    try {
      await dispatch(allowMarketingCalls());
      setIsCalloutEnabled(true);
      // Handles its own failures, so the alert below speaks of the save.
      await dispatch(reEvaluateStories([RECEIVE_MOBILE_UPDATE_SLUG]));
    } catch (error) {
      openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) });
    }
  }

  // A refusal shows the callout without agreement, and after a successful press both are true.
  // With `consents` undefined both comparisons fail, so neither is.
  return {
    isOffered,
    isUndecided: loading,
    isCalloutVisible: isCalloutEnabled || consents?.phoneCalls === false,
    isCalloutEnabled,
    /** Only the bank's word counts: an answer that is missing is no consent. */
    hasAgreed: isCalloutEnabled || consents?.phoneCalls === true,
    isLoadingApi,
    onPressMarketingCta,
    errorAlert,
  };
}
