import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { Tagger } from '#/core/analytics/Tagger';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useJourneyEvent } from '../../flow/useJourneyEvent';
import { QuestionStep } from '../frame/QuestionStep';
import { useOnboardingScreenStartView } from '../frame/useOnboardingScreenStartView';
import { withAnswers } from '../frame/withAnswers';
import { OriginFields, useOriginForm } from './OriginFields';
import { submitCountryOfBirthNationalitiesUsPerson } from './taxActions';
import './texts';

export const BirthplaceNationality = withAnswers(function BirthplaceNationalityForm({ applicant }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const journeyEvent = useJourneyEvent();
  const form = useOriginForm(applicant);
  useOnboardingScreenStartView(OnboardingScreens.OnboardingBirthplaceNationality);

  function submit() {
    if (!form.answer) return;
    const { countryOfBirth, nationalities, isUsPerson } = form.answer;
    Tagger.track(journeyEvent('SUBMIT_BIRTHPLACE_NATIONALITY'), {});
    return dispatch(submitCountryOfBirthNationalitiesUsPerson(countryOfBirth, nationalities, isUsPerson));
  }

  return (
    <QuestionStep
      picture="questionBirthplace"
      title={t('onboarding.birthplace.title')}
      description={t('onboarding.birthplace.description')}
      isValid={form.answer !== undefined}
      onSubmit={submit}
    >
      <OriginFields form={form} />
    </QuestionStep>
  );
});
