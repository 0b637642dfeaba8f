/*
 * Collects investment experience, education and objective on one page and saves them together. The
 * answers live in a shared hook, and the options offered there are used to turn a pressed key back
 * into a typed one. Pressing next either saves directly or, when the objective does not fit the
 * investment products, opens a warning that can continue with the same save.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { InvestmentProfileQuestionInputView } from '../../profile/inputs/InvestmentProfileQuestionInputView';
import { InvestmentUserInputTemplate } from '../../profile/inputs/InvestmentUserInputTemplate';
import { useQuestionVersionedTranslation } from '../../profile/questions/useQuestionTitle';
import { setInvestmentBackground } from '../flow/pageActions';
import { useSignupInvestmentProductsValidationModal } from '../signupMenus';
import { useInvestmentBackground, useInvestmentBackgroundOptions } from './answers';

export function InvestmentBackground() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { isLoading, onboardingFormId } = useTypedSelector((state) => state.investments.signup);
  const { objectiveOptions, experienceOptions, educationOptions } = useInvestmentBackgroundOptions();
  const answers = useInvestmentBackground();
  const { investmentObjective, investmentExperience, educationBackground } = answers;
  const objectiveTitle = useQuestionVersionedTranslation(Q.InvestmentObjective).title;
  // The form id counts as well as the three answers, because the thunk needs it to send the
  // objective to the onboarding form.
  const isComplete = Boolean(investmentObjective && investmentExperience && educationBackground && onboardingFormId);

  function save() {
    // Repeats the completeness check because `isComplete` does not narrow the types of the
    // separate values. It also covers the call that comes from the warning and not from the
    // button.
    if (!investmentObjective || !investmentExperience || !educationBackground || !onboardingFormId) return undefined;
    return dispatch(
      setInvestmentBackground({
        objective: investmentObjective.key,
        experience: investmentExperience.key,
        education: educationBackground.key,
        onboardingFormId,
      }),
    );
  }
  // Receives `save` itself, so going on from the warning runs the same checks and the same thunk
  // as the button.
  const warning = useSignupInvestmentProductsValidationModal({ continueSignup: save, investmentObjective });

  // Builds a change handler for one field. The input view reports a plain string, while each
  // setter wants a key of its own option list, and `Key` ties the list to its setter so that
  // education options cannot be paired with the experience setter.
  const choose =
    <Key extends string>(options: readonly { key: Key }[], set: (option: { key: Key }) => void) =>
    ({ key }: { key: string }) => {
      // Looking the key up gives the typed option without a cast. A key that is not in the list
      // finds nothing, and the earlier answer stays.
      const option = options.find((one) => one.key === key);
      if (option) set(option);
    };

  return (
    <InvestmentUserInputTemplate
      title={t('investments.onboarding.background.title')}
      primaryBtn={{
        label: t('common.cta.next'),
        onPress: warning.isInvalidForAnyInvestmentProducts ? warning.showValidationWarning : save,
        isDisabled: !isComplete || isLoading,
        isLoading,
      }}
    >
      <View style={styles.fields}>
        <InvestmentProfileQuestionInputView
          question={Q.InvestmentExperienceInSecuritiesTrading}
          value={investmentExperience?.key}
          onChange={choose(experienceOptions, answers.setInvestmentExperience)}
        />
        <InvestmentProfileQuestionInputView
          question={Q.EducationBackground}
          value={educationBackground?.key}
          onChange={choose(educationOptions, answers.setEducationBackground)}
        />
        <Text type="Label1BoldBlack" role="heading" mx="L" mt="M">
          {objectiveTitle}
        </Text>
        <InvestmentProfileQuestionInputView
          question={Q.InvestmentObjective}
          value={investmentObjective?.key}
          onChange={choose(objectiveOptions, answers.setInvestmentObjective)}
        />
      </View>
      {warning.validationWarningModal}
    </InvestmentUserInputTemplate>
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacings.S, marginTop: Spacings.M } });
