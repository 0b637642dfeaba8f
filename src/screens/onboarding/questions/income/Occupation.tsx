/*
 * Asks the applicant for their occupation during onboarding. The saved occupation and the issuing
 * country of the ID go into an input state, which the form edits and which decides whether the
 * step is valid. On submit that state becomes the input of the mutation, an event is tracked, and
 * the action that stores the answer is dispatched along with whether sources of income are needed.
 */
import { OccupationInput } from '#/components/occupation/OccupationInput';
import { useOccupationCheckHelpers } from '#/components/occupation/useOccupationCheckHelpers';
import { toOccupationInput, useOccupationInputState } from '#/components/occupation/useOccupationInputState';
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { Tagger } from '#/core/analytics/Tagger';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { useJourneyEvent } from '../../flow/useJourneyEvent';
import { QuestionStep } from '../frame/QuestionStep';
import { useOnboardingScreenStartView } from '../frame/useOnboardingScreenStartView';
import { withAnswers } from '../frame/withAnswers';
import { submitOccupationInfo } from './incomeActions';
import './texts';

export const Occupation = withAnswers(function OccupationForm({ applicant: { occupation, idIssuingCountry } }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const journeyEvent = useJourneyEvent();
  const isDisabled = useIsStepBusy();
  const state = useOccupationInputState({ occupation, idIssuingCountry });
  const { checkIfSourceOfIncomeIsRequired } = useOccupationCheckHelpers(idIssuingCountry);
  useOnboardingScreenStartView(OnboardingScreens.OnboardingOccupation);

  function submit() {
    // The conversion can come back empty, in which case the submit ends here and nothing is
    // tracked or sent.
    const input = toOccupationInput(state);
    if (!input) return;
    Tagger.track(journeyEvent('SUBMIT_OCCUPATION'), {});
    // Judged by the status being submitted, not the saved one, so a changed status also changes
    // which income steps stay in the flow.
    return dispatch(submitOccupationInfo(input, checkIfSourceOfIncomeIsRequired(input.status)));
  }

  return (
    <QuestionStep
      picture="questionOccupation"
      title={t('onboarding.occupation.title')}
      description={t('onboarding.occupation.description')}
      isValid={state.isOccupationInputValid}
      onSubmit={submit}
    >
      <OccupationInput state={state} isDisabled={isDisabled} />
    </QuestionStep>
  );
});
