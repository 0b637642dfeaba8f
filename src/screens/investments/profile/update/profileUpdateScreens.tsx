/*
 * Provides the two screens for updating investment answers: the questions with their confirmation,
 * and the result. The first joins the submission hook and the warning hook to
 * InvestmentProfileQuestionFlow, which does the asking. The second compares the eligibility before
 * and after, both taken from its route params, and lists products only if something changed. Both
 * get originRoute as a param, and the second pops back to it.
 */
import { ScrollView, View } from 'react-native';
import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { hasEligibilityChanged, ProductEligibilityChangeList } from '../eligibility/ProductEligibilityChangeList';
import { InvestmentProfileQuestionFlow } from './InvestmentProfileQuestionFlow';
import { useConfirmationFooterInsight } from './useConfirmationFooterInsight';
import { useInvestmentProfileQuestionUpdateSubmission } from './useInvestmentProfileQuestionUpdateSubmission';
import '../eligibility/texts';
import './texts';

/**
 * Share of the height the list may fill before it scrolls: 272 of 800.
 */
const MAX_LIST_SHARE = 0.34;

export function InvestmentProfileUpdateFlowScreen({ route }: ScreenProps<'InvestmentProfileUpdateFlowScreen'>) {
  const t = useTranslation();
  const { selectedQuestions, originRoute } = route.params;
  // isSubmitting goes down to the flow, where it blocks going back and marks the confirmation as
  // loading. errorAlert is rendered beside the flow, so it does not hang on the confirmation,
  // which closes after a failure too.
  const { onSubmitRequest, isSubmitting, errorAlert } = useInvestmentProfileQuestionUpdateSubmission({ originRoute });
  const { getConfirmationFooterInsightProps } = useConfirmationFooterInsight();

  return (
    <>
      <InvestmentProfileQuestionFlow
        selectedQuestions={selectedQuestions}
        onSubmitRequest={onSubmitRequest}
        isSubmitting={isSubmitting}
        title={t('investments.profile.updateFlow.title')}
        confirmationTitle={t('investments.profile.updateFlow.confirmation.title')}
        confirmationDescription={t('investments.profile.updateFlow.confirmation.description')}
        confirmationFooterDisclaimer={t('investments.profile.updateFlow.confirmation.disclaimer')}
        confirmationFooterInsightBox={getConfirmationFooterInsightProps}
      />
      {errorAlert}
    </>
  );
}

export function InvestmentProfileUpdateSuccessScreen({ route }: ScreenProps<'InvestmentProfileUpdateSuccessScreen'>) {
  const t = useTranslation();
  const { height } = useDimensions();
  const { current, previous, originRoute } = route.params;
  // Decides both the subtitle and whether the list is shown, so the two cannot disagree.
  const hasChanged = hasEligibilityChanged({ current, previous });
  const leave = () => NavigationService.popTo(originRoute);
  // Back does the same as Done; a plain step back could lead to the questions just sent.
  useBackHandler({ backHandler: leave });

  return (
    <SuccessScreen
      image="success"
      title={t('investments.profile.updateFlow.success.title')}
      subtitle={t(`investments.profile.updateFlow.success.${hasChanged ? 'changed' : 'unchanged'}`)}
      primaryBtn={{ label: t('common.cta.done'), onPress: leave }}
      footer={
        hasChanged ? (
          <ScrollView tabIndex={0} style={{ maxHeight: height * MAX_LIST_SHARE }}>
            <View style={{ paddingHorizontal: Spacings.L, paddingBottom: Spacings.M }}>
              <ProductEligibilityChangeList current={current} previous={previous} />
            </View>
          </ScrollView>
        ) : undefined
      }
    />
  );
}
