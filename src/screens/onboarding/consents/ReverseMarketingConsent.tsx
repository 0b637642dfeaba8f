/*
 * Asks whether the applicant wants marketing, with one checkbox whose state combines the version
 * the bank has recorded, a version agreed to in the store and a withdrawal made on this screen.
 * Ticking the box leads to the document screen, which puts the agreed version in the store and
 * comes back. Continuing either saves the resulting version or, when nothing differs, just moves
 * on.
 */
import './texts';
import { useState } from 'react';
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
import { withAnswers } from '../questions/frame/withAnswers';
import { ConsentItem } from './ConsentItem';
import { goToNextState, saveDocumentVersion } from './consentActions';

/** The box shows what the bank has, which may come from another phone. */
export const ReverseMarketingConsent = withAnswers(function ReverseMarketingConsentForm({ applicant }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useIsStepBusy();
  const agreed = useTypedSelector(({ onboarding }) => onboarding.reverseMarketingConsentVersion);
  const [isTakenBack, setIsTakenBack] = useState(false);
  // Saving clears the agreed version from the store even when it fails. Say nothing is recorded
  // and '3' is sent but the answer is lost: version falls back to null, which equals recorded, and
  // without this flag the next press would move on without sending anything.
  const [hasSent, setHasSent] = useState(false);
  const recorded = applicant.reverseConsentVersion;
  // A fresh agreement wins, then a withdrawal, then the record. With '2' recorded the box starts
  // ticked; unticking gives null; agreeing to '3' afterwards gives '3', although isTakenBack stays
  // true.
  const version = agreed ?? (isTakenBack ? null : recorded);

  function proceed() {
    Tagger.track(onboardingTaggings.CN_REVERSE_CONSENT, { action: version ? 'agreed' : 'skipped' });
    // What was sent may have arrived although its answer did not.
    const isAsRecorded = version === recorded && !hasSent;
    setHasSent(true);
    void dispatch(isAsRecorded ? goToNextState() : saveDocumentVersion(version));
  }

  function toggle() {
    // The box can't be ticked in place: the document has to be opened, and its answer comes back
    // through the store.
    if (!version) return NavigationService.navigateWithParams(Routes.SignupReverseMarketingConsentDocumentScreen);
    // Both resets are needed. Clearing the store alone would let the recorded version show through
    // again.
    setIsTakenBack(true);
    dispatch(setReverseMarketingConsentVersion(null));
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
});
