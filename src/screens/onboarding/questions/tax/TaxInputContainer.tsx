/*
 * Asks for the tax residencies as one onboarding step. The applicant's answers feed useTaxForm,
 * whose form object TaxFields draws and edits; once the form yields an answer, submit joins it to
 * the origin details and dispatches submitTaxInfo. A failure goes back into the same form.
 */
import { TaxDeclarationFooter } from '#/components/taxResidency/TaxDeclarationFooter';
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { Tagger } from '#/core/analytics/Tagger';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { useJourneyEvent } from '../../flow/useJourneyEvent';
import { QuestionStep } from '../frame/QuestionStep';
import { useOnboardingScreenStartView } from '../frame/useOnboardingScreenStartView';
import { withAnswers } from '../frame/withAnswers';
import { TaxFields } from './TaxFields';
import { submitTaxInfo } from './taxActions';
import { useTaxForm } from './useTaxForm';
import './texts';

export const TaxInputContainer = withAnswers(function TaxInputForm({ applicant }) {
  const { countryOfBirth, nationalities, usCitizenOrGreenCardHolder } = applicant;
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useIsStepBusy();
  const journeyEvent = useJourneyEvent();
  // An unanswered US person question counts as no here, and likewise in submit.
  const form = useTaxForm(applicant, countryOfBirth, usCitizenOrGreenCardHolder === true);
  useOnboardingScreenStartView(OnboardingScreens.OnboardingTaxInfo);

  function submit() {
    if (!form.answer) return;
    // submitTaxInfo may have to send the origin answers again with the place of birth, so they
    // travel along unchanged.
    const origin = { countryOfBirth, nationalities, isUsPerson: usCitizenOrGreenCardHolder === true };
    // Tracked before the request, so an attempt that fails is counted too.
    Tagger.track(journeyEvent('SUBMIT_TAX_INFO'), {});
    // handleFailure shows a refused tax number at its field and rethrows anything else, so the
    // returned promise still rejects for other errors.
    return dispatch(submitTaxInfo({ ...origin, ...form.answer })).catch(form.handleFailure);
  }

  return (
    <QuestionStep
      picture="questionTax"
      title={t('onboarding.tax.title')}
      description={t('onboarding.tax.description')}
      footerChildren={<TaxDeclarationFooter isDisabled={isBusy} />}
      isValid={form.answer !== undefined}
      onSubmit={submit}
    >
      <TaxFields form={form} />
    </QuestionStep>
  );
});
