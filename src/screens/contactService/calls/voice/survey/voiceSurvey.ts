import { useEffect } from 'react';
import { AppState } from 'react-native';
import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import type { AppThunk, RootState } from '#/core/state/types';
import { setVoiceSurveyOverlayInfo } from '../../../survey/conversationSurveySlice';
import { isInCall } from '../callRules';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    voice_call_survey: true;
  }
}

const isSurveyOn = ({ app, contactCentreConfig }: RootState) =>
  isCustomerFeatureFlagEnabled(app.customerFeatureFlags)('voice_call_survey') && contactCentreConfig.isSurveyAvailable;

/** Offers the survey for a call that has reached an agent, to a customer who is looking at the app. */
export const checkShowVoiceSurvey = (): AppThunk => (dispatch, getState) => {
  const { callState, agentName, callSid } = getState().voiceCall;
  if (isSurveyOn(getState()) && isInCall(callState, agentName) && callSid && AppState.currentState === 'active') {
    dispatch(setVoiceSurveyOverlayInfo(true, callSid));
  }
};

export function useShowVoiceCallSurveyOverlay(): void {
  const isDue = useTypedSelector(
    (state) =>
      isSurveyOn(state) &&
      state.conversationSurvey.shouldShowVoiceSurveyOverlay &&
      !state.voiceCall.isInVoiceCallScreen &&
      // It must not cover an identity call.
      state.app.currentSwitchRoute === SwitchRoutes.LoggedInStack,
  );

  useEffect(() => {
    if (!isDue) return;
    NavigationService.openByItself(() => NavigationService.navigateIfNecessary(Routes.VoiceCallEndToSurveyOverlay));
  }, [isDue]);
}
