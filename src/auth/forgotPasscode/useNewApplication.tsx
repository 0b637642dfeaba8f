/*
 * Offers an applicant a way to drop the application they have begun. The hook returns a button and
 * a confirmation alert, and the caller has to render both: the button just opens the alert, and
 * the wipe starts from the alert's primary button.
 */
import './texts';
import { useState } from 'react';
import { wipeCustomer } from '#/auth/session/wipeCustomer';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { hasApplicationToFinish } from '#/domain/onboarding/storedPosition';

/**
 * For an applicant whom nobody can recognise, since the bank has no photo before their identity document. Nothing of the
 * old application is opened: the phone only forgets it.
 */
export function useNewApplication() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // False until the stored position has been read, so the button turns up late instead of being
  // shown and then withdrawn.
  const [isOffered, setIsOffered] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const alert = useIsVisible();

  useEffectOnce(() => hasApplicationToFinish().then(setIsOffered));

  function leave() {
    // Set before the dispatch, so that the alert shows as loading while the wipe runs.
    setIsLeaving(true);
    return dispatch(wipeCustomer());
  }

  // Shared by the button and the alert's primary button, so the two read the same.
  const label = t('iam.forgotPasscode.newApplication.cta');
  return {
    button: isOffered ? { label, onPress: alert.show } : undefined,
    alert: (
      <PopupAlert
        isVisible={alert.isVisible}
        title={t('iam.forgotPasscode.newApplication.title')}
        description={t('iam.forgotPasscode.newApplication.description')}
        primaryButton={{ label, onPress: leave }}
        secondaryButton={{ label: t('iam.forgotPasscode.newApplication.keep'), onPress: alert.hide }}
        onCancel={alert.hide}
        isLoading={isLeaving}
      />
    ),
  };
}
