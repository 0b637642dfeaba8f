/*
 * Ends the onboarding of an applicant who cannot become a customer, with a button to close and, if
 * there is a hotline, one to call it. Closing tracks the tap and wipes the customer; the page does
 * no navigation of its own.
 */
import './texts';
import { wipeCustomer } from '#/auth/session/wipeCustomer';
import { HoldingTemplate } from '#/components/waitingScreen/HoldingTemplate';
import { Tagger } from '#/core/analytics/Tagger';
import { useHotline } from '#/core/device/useHotline';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';

export function OnboardingIneligibleEnd() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const hotline = useHotline();
  const size = useDimensions().selectOnScreenHeightSize({ LARGE: 320, MEDIUM: 290, SMALL: 200 });

  // The tap is tracked before the wipe starts, and the wipe is not awaited, so the handler returns
  // at once.
  function leave() {
    Tagger.track(onboardingTaggings.INELIGIBLE_END_CLOSE);
    // Whoever applies on this phone next must not meet this page.
    void dispatch(wipeCustomer());
  }

  return (
    <HoldingTemplate
      picture="sorry"
      pictureSize={size}
      title={t('postOnboarding.ineligible.title')}
      description={t('postOnboarding.ineligible.description')}
      primaryBtn={{ label: t('common.cta.close'), onPress: leave }}
      tertiaryBtn={hotline?.button}
    />
  );
}
