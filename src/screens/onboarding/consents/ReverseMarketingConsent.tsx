import './texts';
import { ConsentItem } from './ConsentItem';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { Tagger } from '#/core/analytics/Tagger';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { goToNextState, saveDocumentVersion } from './consentActions';
import { onboardingTaggings } from '../flow/onboardingTaggings';
import { setReverseMarketingConsentVersion } from '#/store/onboarding/onboardingSlice';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { useTranslation } from '#/core/texts/useTranslation';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';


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
      primaryBtn={{ label: t('common.continue'), isLoading: isBusy, onPress: proceed }}
    >
      <ConsentItem title={t('onboarding.reverseConsent.item')} checked={version !== null} onCheckboxChange={toggle} />
    </UserInputTemplate>
  );
}
