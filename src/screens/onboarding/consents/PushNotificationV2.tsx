import './texts';
import { useState } from 'react';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { useActiveAppStateEffect } from '#/components/hooks/useActiveAppStateEffect';
import { Tagger } from '#/core/analytics/Tagger';
import { isPushNotificationEnabled } from '#/core/device/permissions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { moveToNextStateWithoutSideEffects } from '#/domain/onboarding/stateMachine';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { useJourneyEvent } from '../flow/useJourneyEvent';
import { enablePushNotificationsV2 } from './consentActions';

export function PushNotificationV2() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useIsStepBusy();
  const event = useJourneyEvent()('CONFIRM_PUSH_PREFERENCE_WHEN_DISALLOW');
  const confirmation = useIsVisible();
  const [isInSettings, setIsInSettings] = useState(false);

  const moveOn = () => dispatch(moveToNextStateWithoutSideEffects());

  async function turnOn() {
    const isEnabled = await dispatch(enablePushNotificationsV2(t));
    setIsInSettings(isEnabled === undefined);
    if (isEnabled) moveOn();
    else if (isEnabled === false) confirmation.show();
  }

  useActiveAppStateEffect(() => {
    if (isInSettings) void isPushNotificationEnabled().then((isEnabled) => (isEnabled ? turnOn() : undefined));
  });

  function confirm(action: 'allow' | 'continue') {
    Tagger.track(event, { action });
    confirmation.hide();
    if (action === 'allow') void turnOn();
    else moveOn();
  }

  return (
    <>
      <ExplanationPage
        picture="onboardingPushNotifications"
        title={t('onboarding.push.title')}
        description={t('onboarding.push.description')}
        tips={[
          { icon: 'tickCircle', text: t('onboarding.push.tip.decision') },
          { icon: 'security', text: t('onboarding.push.tip.payments') },
        ]}
        primaryBtn={{ label: t('onboarding.push.cta'), isLoading: isBusy, onPress: turnOn }}
        tertiaryBtn={{ label: t('common.notNow'), isDisabled: isBusy, onPress: moveOn }}
      />
      <PopupAlert
        isVisible={confirmation.isVisible}
        title={t('onboarding.push.refused.title')}
        description={t('onboarding.push.refused.description')}
        primaryButton={{ label: t('common.tryAgain'), onPress: () => confirm('allow') }}
        secondaryButton={{ label: t('onboarding.push.refused.continue'), onPress: () => confirm('continue') }}
        onCancel={confirmation.hide}
      />
    </>
  );
}
