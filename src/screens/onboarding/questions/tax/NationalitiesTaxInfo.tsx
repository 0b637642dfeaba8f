import { TaxDeclarationFooter } from '#/components/taxResidency/TaxDeclarationFooter';
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { QuestionStep } from '../frame/QuestionStep';
import { useOnboardingScreenStartView } from '../frame/useOnboardingScreenStartView';
import { withAnswers } from '../frame/withAnswers';
import { OriginFields, useOriginForm } from './OriginFields';
import { TaxFields } from './TaxFields';
import { submitNationalitiesTaxInfo } from './taxActions';
import { useTaxForm } from './useTaxForm';
import './texts';

/** The answers of two steps, which the review lets the applicant change together. */
export const NationalitiesTaxInfo = withAnswers(function NationalitiesTaxInfoForm({ applicant }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useIsStepBusy();
  const origin = useOriginForm(applicant);
  const tax = useTaxForm(applicant, origin.countryOfBirth, origin.isUsPerson === true);
  const answer = origin.answer && tax.answer && { ...origin.answer, ...tax.answer };
  useOnboardingScreenStartView(OnboardingScreens.OnboardingTaxInfo);

  return (
    <QuestionStep
      title={t('onboarding.nationalitiesTax.title')}
      footerChildren={<TaxDeclarationFooter isDisabled={isBusy} />}
      isValid={answer !== undefined}
      onSubmit={() => answer && dispatch(submitNationalitiesTaxInfo(answer)).catch(tax.handleFailure)}
    >
      <OriginFields form={origin} />
      <TaxFields form={tax} />
    </QuestionStep>
  );
});
