import '../texts';
import { useEffect } from 'react';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { ContactMethods } from '#/domain/service/ContactMethods';
import { HelpPage } from '../../../HelpPage';
import { setShouldShowVoiceSurveyOverlay } from '../../../survey/conversationSurveySlice';

export function VoiceCallEndToSurveyOverlayScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const callSid = useTypedSelector((state) => state.conversationSurvey.surveyCallSid);

  useEffect(() => void dispatch(setShouldShowVoiceSurveyOverlay(false)), [dispatch]);

  function rate() {
    if (!callSid) return NavigationService.goBack();
    NavigationService.replace(Routes.ConversationSurveyOverlay, {
      method: ContactMethods.Voice,
      conversationSid: callSid,
    });
  }

  return (
    <HelpPage leave={CloseButtonProps} hasOwnFooter>
      <ExplanationPage
        picture="onboardingScheduleACall"
        title={t('contactService.voicecall.survey.title')}
        description={t('contactService.voicecall.survey.description')}
        primaryBtn={{ label: t('contactService.voicecall.survey.rate'), onPress: rate }}
        tertiaryBtn={{ label: t('contactService.voicecall.survey.notNow'), onPress: () => NavigationService.goBack() }}
      />
    </HelpPage>
  );
}
