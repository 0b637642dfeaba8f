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
 * For whoever can't confirm that they are this phone's customer: an applicant whom nobody can recognise, since the bank
 * has no photo before their identity document, or somebody else at a computer that they share. Nothing of the
 * customer's is opened: the phone only forgets them.
 */
export function useNewStart(isRecognisable: boolean) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const [isApplicant, setIsApplicant] = useState<boolean>();
  const [isLeaving, setIsLeaving] = useState(false);
  const alert = useIsVisible();

  useEffectOnce(() => hasApplicationToFinish().then(setIsApplicant));

  function leave() {
    setIsLeaving(true);
    return dispatch(wipeCustomer());
  }

  const what = isApplicant && !isRecognisable ? 'newApplication' : 'otherAccount';
  const label = t(`iam.forgotPasscode.${what}.cta`);
  return {
    button: isApplicant === undefined ? undefined : { label, onPress: alert.show },
    alert: (
      <PopupAlert
        isVisible={alert.isVisible}
        title={t(`iam.forgotPasscode.${what}.title`)}
        description={t(`iam.forgotPasscode.${what}.description`)}
        primaryButton={{ label, onPress: leave }}
        secondaryButton={{ label: t(`iam.forgotPasscode.${what}.keep`), onPress: alert.hide }}
        onCancel={alert.hide}
        isLoading={isLeaving}
      />
    ),
  };
}
