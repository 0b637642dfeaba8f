/*
 * Tells the applicant that signup cannot go on and offers a single way out, the close button,
 * which dispatches leaveSignup. It reads no state of its own, so whoever navigates here must
 * already have settled the outcome.
 */
import './texts';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { leaveSignup } from '../flow/leaveSignup';

export function SignupNotApplicableScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  return (
    <UserInputTemplate
      centerVertically
      imageComponent={<Illustration imageType="generalGoodbye" imageSize="DRAWER" />}
      title={t('onboarding.notApplicable.title')}
      description={t('onboarding.notApplicable.description')}
      primaryBtn={{ label: t('common.cta.close'), onPress: () => void dispatch(leaveSignup()) }}
    />
  );
}
