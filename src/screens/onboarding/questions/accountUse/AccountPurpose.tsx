/*
 * Asks what the account will be used for, with checkboxes and a text field that appears when
 * others is ticked. Saved answers supply the first ticks and words, the form keeps both in local
 * state, and submission merges them into one input for submitAccountPurpose.
 */
import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { Tagger } from '#/core/analytics/Tagger';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { MAX_TEXT_GROWTH } from '#/designKit/text/textGrowth';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFont } from '#/designKit/typography/useFont';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { useJourneyEvent } from '../../flow/useJourneyEvent';
import { CheckboxCard } from '../frame/CheckboxCard';
import { QuestionStep } from '../frame/QuestionStep';
import { useCheckboxInput } from '../frame/useCheckboxInput';
import { useOnboardingScreenStartView } from '../frame/useOnboardingScreenStartView';
import { withAnswers } from '../frame/withAnswers';
import { submitAccountPurpose } from './accountUseActions';
import { chosenPurposes, PURPOSE_ICONS } from './purposes';
import './texts';

const MAX_PURPOSE_LENGTH = 200;

/**
 * Takes the focus when it appears empty, as after a first tick of others, but not when saved words
 * are already there. The limit of 200 applies to the text as typed, before submit trims it.
 */
function TextInputArea({ value, onChangeText }: { value: string; onChangeText: (text: string) => void }) {
  const label = useTranslation()('onboarding.accountPurpose.others.placeholder');
  return (
    <TextInput
      maxFontSizeMultiplier={MAX_TEXT_GROWTH}
      multiline
      autoFocus={value === ''}
      aria-label={label}
      placeholder={label}
      placeholderTextColor={Colors.Supporting.grey700}
      value={value}
      onChangeText={onChangeText}
      maxLength={MAX_PURPOSE_LENGTH}
      readOnly={useIsStepBusy()}
      style={[useFont('Label2LightBlack'), styles.area]}
    />
  );
}

export const AccountPurpose = withAnswers(function AccountPurposeForm({ applicant }) {
  const saved = applicant.onboardingAnswers.accountPurpose;
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const journeyEvent = useJourneyEvent();
  const isDisabled = useIsStepBusy();
  // Held by the form and not by the field, so the words survive when others is unticked and ticked
  // again.
  const [ownWords, setOwnWords] = useState(saved?.others ?? '');
  // Labels are looked up by purpose, so savings needs the text onboarding.accountPurpose.savings.
  const { selected, checkboxes } = useCheckboxInput(PURPOSE_ICONS, chosenPurposes(saved), (key) =>
    t(`onboarding.accountPurpose.${key}`),
  );
  // With others ticked, the step is valid only if the words contain more than spaces, even when
  // further boxes are ticked. Without it, one tick is enough.
  const hasOther = selected.includes('others');
  useOnboardingScreenStartView(OnboardingScreens.OnboardingAccountPurpose);

  function submit() {
    const ticks = Object.fromEntries(checkboxes.map(({ key, checked }) => [key, checked]));
    Tagger.track(journeyEvent('SUBMIT_ACCOUNT_PURPOSE'), {});
    // The ticks include others as a mere checked value, so the words must come after the spread to
    // replace it. Savings and others with " Rent " send savings as ticked and others as "Rent". If
    // others is unticked, undefined keeps leftover words from being sent.
    return dispatch(submitAccountPurpose({ ...ticks, others: hasOther ? ownWords.trim() : undefined }));
  }

  return (
    <QuestionStep
      picture="questionPurpose"
      title={t('onboarding.accountPurpose.title')}
      description={t('onboarding.accountPurpose.description')}
      isValid={hasOther ? ownWords.trim() !== '' : selected.length > 0}
      onSubmit={submit}
    >
      <CheckboxCard checkboxes={checkboxes} isDisabled={isDisabled} />
      {hasOther && <TextInputArea value={ownWords} onChangeText={setOwnWords} />}
      <Text type="Label2LightGrey700" textAlign="center">
        {t('onboarding.accountPurpose.footer')}
      </Text>
    </QuestionStep>
  );
});

const styles = StyleSheet.create({
  area: {
    minHeight: 64,
    padding: Spacings.SM,
    borderRadius: 8,
    backgroundColor: Colors.Supporting.background,
    textAlignVertical: 'top',
  },
});
