import './texts';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { setReverseMarketingConsentVersion } from '#/domain/onboarding/onboardingSlice';
import { onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { ConsentItem } from './ConsentItem';
import { goToNextState, saveDocumentVersion } from './consentActions';

export function ReverseMarketingConsent() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useIsStepBusy();
  const version = useTypedSelector(({ onboarding }) => onboarding.reverseMarketingConsentVersion);

  function proceed() {
    Tagger.track(onboardingTaggings.CN_REVERSE_CONSENT, { action: version ? 'agreed' : 'skipped' });
    void dispatch(version ? saveDocumentVersion(version) : goToNextState());
  }

  function toggle() {
    if (version) dispatch(setReverseMarketingConsentVersion(null));
    else NavigationService.navigateWithParams(Routes.SignupReverseMarketingConsentDocumentScreen);
  }

  return (
    <UserInputTemplate
      imageComponent={<Illustration imageType="promotions" imageSize="DRAWER" />}
      title={t('onboarding.reverseConsent.title')}
      description={t('onboarding.reverseConsent.description')}
      primaryBtn={{ label: t('common.cta.continue'), isLoading: isBusy, onPress: proceed }}
    >
      <ConsentItem title={t('onboarding.reverseConsent.item')} checked={version !== null} onCheckboxChange={toggle} />
    </UserInputTemplate>
  );
}
