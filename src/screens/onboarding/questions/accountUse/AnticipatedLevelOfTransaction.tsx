/*
 * Asks how much money and how many transactions the applicant expects each month. Both ranges
 * start from the saved answer, live in local state and are sent together by
 * submitAnticipatedLevelOfTransaction.
 */
import { useState } from 'react';
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { QuestionStep } from '../frame/QuestionStep';
import { useOnboardingScreenStartView } from '../frame/useOnboardingScreenStartView';
import { withAnswers } from '../frame/withAnswers';
import { submitAnticipatedLevelOfTransaction } from './accountUseActions';
import { AmountRangeInput, VolumeRangeInput } from './RangeInputs';
import './texts';

export const AnticipatedLevelOfTransaction = withAnswers(function AnticipatedLevelForm({ applicant }) {
  const saved = applicant.onboardingAnswers.anticipatedLevelOfTransaction;
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isDisabled = useIsStepBusy();
  // undefined stands for a range not chosen yet, which is also the start when nothing was saved.
  const [amountRange, setAmountRange] = useState(saved?.amountRange);
  const [volumeRange, setVolumeRange] = useState(saved?.volumeRange);
  // Becomes an object once both ranges are there. With UNDER_50K chosen and no volume it is
  // undefined, which keeps the step invalid.
  const input = amountRange && volumeRange && { amountRange, volumeRange };
  useOnboardingScreenStartView(OnboardingScreens.OnboardingAnticipatedTransaction);

  // The check of input inside onSubmit narrows its type as well: without both ranges nothing is
  // dispatched, even if onSubmit were called.
  return (
    <QuestionStep
      picture="questionTransactions"
      title={t('onboarding.anticipatedTransaction.title')}
      description={t('onboarding.anticipatedTransaction.description')}
      isValid={input !== undefined}
      onSubmit={() => input && dispatch(submitAnticipatedLevelOfTransaction(input))}
    >
      <FieldGroup>
        <AmountRangeInput
          placeholder={t('onboarding.anticipatedTransaction.amount')}
          value={amountRange}
          onChange={setAmountRange}
          isDisabled={isDisabled}
        />
        <VolumeRangeInput
          placeholder={t('onboarding.anticipatedTransaction.volume')}
          value={volumeRange}
          onChange={setVolumeRange}
          isDisabled={isDisabled}
        />
      </FieldGroup>
    </QuestionStep>
  );
});
