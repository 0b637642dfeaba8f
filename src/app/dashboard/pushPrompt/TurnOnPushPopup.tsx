import { useState } from 'react';
import { useActiveAppStateEffect } from '#/components/hooks/useActiveAppStateEffect';
import { enablePushNotification } from '#/core/device/enablePushNotification';
import { isPushNotificationEnabled } from '#/core/device/permissions';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { Text } from '#/designKit/text/Text';
import {
  adjustLocaleAndPushNotificationPreference,
  PushNotificationSettingsUpdate,
  updateCustomerPushNotificationsPreference,
} from '#/domain/customer/pushPreferences';
import './texts';

const KEY = 'settings.appSettings.notification.forcePushNotification.popup';

type Props = {
  isVisible: boolean;
  /** The switch is on at the bank, and the phone lets nothing through. Whoever leaves it so switches it off there. */
  shouldAdjustPreferences: boolean;
  onClose: () => void;
};

export function TurnOnPushPopup({ isVisible, shouldAdjustPreferences, onClose }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const [progress, setProgress] = useState<'idle' | 'saving' | 'inSettings' | 'failed'>('idle');
  const isSaving = progress === 'saving';

  const logFailure = (error: unknown) =>
    Logger.warn(error, { debugMessage: 'Saving the push preference failed' }, LOG_TAG);

  function leaveOff() {
    onClose();
    if (shouldAdjustPreferences) dispatch(adjustLocaleAndPushNotificationPreference()).catch(logFailure);
  }

  async function turnOn() {
    setProgress('saving');
    const { isEnabled, hasOpenedSettings } = await enablePushNotification(t);
    if (hasOpenedSettings && !(await isPushNotificationEnabled())) return setProgress('inSettings');
    if (!isEnabled && !hasOpenedSettings) return leaveOff();
    await dispatch(updateCustomerPushNotificationsPreference(PushNotificationSettingsUpdate.ENABLE_PUSH));
    onClose();
  }

  const onPressTurnOn = () =>
    void turnOn().catch((error: unknown) => {
      logFailure(error);
      setProgress('failed');
    });

  useActiveAppStateEffect(() => {
    if (progress !== 'inSettings') return;
    setProgress('idle');
    void isPushNotificationEnabled().then((isEnabled) => isEnabled && onPressTurnOn());
  });

  return (
    <PopupAlert
      isVisible={isVisible}
      opensByItself
      aboveComponent={<Illustration imageType="onboardingPushNotifications" imageSize="MODULE" />}
      title={t(`${KEY}.title`)}
      description={t(shouldAdjustPreferences ? `${KEY}.blocked` : `${KEY}.description`)}
      primaryButton={{ label: t(`${KEY}.cta`), onPress: onPressTurnOn }}
      secondaryButton={{ label: t('common.notNow'), onPress: leaveOff }}
      isLoading={isSaving}
      onCancel={onClose}
    >
      {progress === 'failed' && (
        <Text type="Label1MediumNegative" role="alert" textAlign="center">
          {t(`${KEY}.failed`)}
        </Text>
      )}
    </PopupAlert>
  );
}

const LOG_TAG = { squad: Squad.FEAS, journey: Journey.DASHBOARD };
