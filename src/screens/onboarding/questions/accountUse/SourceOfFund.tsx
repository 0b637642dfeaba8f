/*
 * Asks where the money paid into the account will come from. The saved sources set the first
 * ticks, useCheckboxInput tracks the changes, and submitSourceOfFund sends the list of chosen
 * sources. At least one is required.
 */
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import type { SourceOfFund as Source } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { CheckboxCard } from '../frame/CheckboxCard';
import { QuestionStep } from '../frame/QuestionStep';
import { useCheckboxInput } from '../frame/useCheckboxInput';
import { useOnboardingScreenStartView } from '../frame/useOnboardingScreenStartView';
import { withAnswers } from '../frame/withAnswers';
import { submitSourceOfFund } from './accountUseActions';
import './texts';

/**
 * The Record type demands an icon for each source in the schema, so a new source fails to compile
 * until it is added. These keys also go to useCheckboxInput as the choices, and each needs a text
 * under onboarding.sourceOfFund.
 */
const ICONS: Record<Source, KivIconName> = {
  SALARY: 'salary',
  SAVINGS: 'goals',
  BUSINESS: 'barChart',
  INVESTMENTS: 'investments',
  PROPERTY: 'home',
  FAMILY: 'people',
  INHERITANCE: 'gift',
  PENSION: 'timeDeposit',
};

export const SourceOfFund = withAnswers(function SourceOfFundForm({ applicant }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isDisabled = useIsStepBusy();
  const { selected, checkboxes } = useCheckboxInput(ICONS, applicant.onboardingAnswers.sourcesOfFund, (source) =>
    t(`onboarding.sourceOfFund.${source}`),
  );
  useOnboardingScreenStartView(OnboardingScreens.OnboardingSourceOfFund);

  // The spread gives the input an array of its own instead of the one held by the hook.
  return (
    <QuestionStep
      picture="questionFunds"
      title={t('onboarding.sourceOfFund.title')}
      description={t('onboarding.sourceOfFund.description')}
      isValid={selected.length > 0}
      onSubmit={() => dispatch(submitSourceOfFund({ sources: [...selected] }))}
    >
      <CheckboxCard checkboxes={checkboxes} isDisabled={isDisabled} />
    </QuestionStep>
  );
});
