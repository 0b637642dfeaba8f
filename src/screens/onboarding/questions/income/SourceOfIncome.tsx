/*
 * Lets the applicant tick every source of income that applies and stores the choice. The saved
 * sources go into the checkbox state, and at least one must be selected before the step is valid.
 * Submitting names no detail step, so an edit goes on to the first detail step that the chosen
 * sources call for.
 */
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import type { SourceOfIncome as Source } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { CheckboxCard } from '../frame/CheckboxCard';
import { QuestionStep } from '../frame/QuestionStep';
import { useCheckboxInput } from '../frame/useCheckboxInput';
import { useOnboardingScreenStartView } from '../frame/useOnboardingScreenStartView';
import { withAnswers } from '../frame/withAnswers';
import { submitSourceOfIncome } from './incomeActions';
import './texts';

/**
 * A Record over the schema's type, so the compiler asks for an icon when a source is added there.
 */
const ICONS: Record<Source, KivIconName> = {
  BUSINESS_OWNERSHIP: 'barChart',
  INVESTMENT: 'investments',
  PREVIOUS_EMPLOYMENT: 'salary',
  PROPERTY: 'home',
  SUPPORT_BY_FAMILY: 'people',
  PENSION: 'timeDeposit',
  OTHER: 'edit',
};

export const SourceOfIncome = withAnswers(function SourceOfIncomeForm({ applicant }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isDisabled = useIsStepBusy();
  // The source itself ends the text key: PENSION looks up 'onboarding.sourceOfIncome.PENSION'.
  const { selected, checkboxes } = useCheckboxInput(ICONS, applicant.onboardingAnswers.sourcesOfIncome, (source) =>
    t(`onboarding.sourceOfIncome.${source}`),
  );
  useOnboardingScreenStartView(OnboardingScreens.OnboardingSourceOfIncome);

  return (
    <QuestionStep
      picture="questionFunds"
      title={t('onboarding.sourceOfIncome.title')}
      description={t('onboarding.sourceOfIncome.description')}
      isValid={selected.length > 0}
      onSubmit={() => dispatch(submitSourceOfIncome({ sources: [...selected] }))}
    >
      <CheckboxCard checkboxes={checkboxes} isDisabled={isDisabled} />
    </QuestionStep>
  );
});
