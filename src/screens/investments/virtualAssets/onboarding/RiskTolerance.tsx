/*
 * Asks for the yearly loss that the customer would bear, on a slider, and shows the exposure limit
 * that goes with it. The parent owns the value, the preview and the flag for confirming only, and
 * this component reports changes to it. On opening, it checks whether the question may still be
 * changed and sets that flag. The value also goes to `useRestrictedVA`, whose assets are named in
 * a notice.
 */
import './texts';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { floatToPercent } from '#/components/numbers/percentages';
import { Slider } from '#/components/slider/Slider';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { useJoinedNames } from '#/core/texts/useJoinedNames';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { ExposureLimitModal, ExposureLimitValue } from '../../profile/inputs/exposureLimit';
import type { InvestmentProfileQuestionAnswerMap } from '../../profile/questions/questionAnswerMap';
import { useEvaluateQuestionsUpdateEligibility } from '../../profile/update/useEvaluateQuestionsUpdateEligibility';
import { useRestrictedVA } from './useRestrictedVA';

/**
 * Fractions, not percentages. The slider runs from 0 to 0.5 in steps of 0.05, which gives 11
 * positions from 0 to 50 percent.
 */
const MAX_LOSS = 0.5;
const STEP = 0.05;

type Props = {
  /** A fraction, chosen now or earlier. 0 is an answer too. */
  value: number | undefined;
  onChange: (value: number) => void;
  exposureLimitPreview?: number;
  exposureLimitPercentage?: number;
  isPreviewLoading: boolean;
  questionAnswerMap: InvestmentProfileQuestionAnswerMap;
  /** The answer of before stands for now. */
  isConfirmationOnly: boolean;
  setIsConfirmationOnly: (isConfirmationOnly: boolean) => void;
  onPressNext: () => void;
};

export function RiskTolerance(props: Props) {
  const t = useTranslation();
  const explanation = useIsVisible();
  const join = useJoinedNames();
  // While the hook has no list, the empty default keeps the notice hidden and gives `join`
  // something to work on.
  const { isAllRestricted, restricted = [] } = useRestrictedVA(props.value);
  const names = join(restricted.map(({ name }) => name));

  // Visible from the first render, so the button shows loading and the slider is locked before the
  // check has even begun. Nothing in this component hides it; that is left to the evaluation hook,
  // which receives it as `eligibleVisibility`.
  const checking = useIsVisible(true);
  const { evaluateQuestionsUpdateEligibility } = useEvaluateQuestionsUpdateEligibility({
    eligibleVisibility: checking,
    questionAnswerMap: props.questionAnswerMap,
  });
  const checkOnOpening = useEffectEvent(async () => {
    // A bank that could not be asked has locked nothing.
    const { firstIneligibleQuestion } = await evaluateQuestionsUpdateEligibility([Q.MaximumLossPerYear]);
    // Both conditions are needed. A locked question with an earlier answer can only be confirmed.
    // Without an earlier answer the slider has to stay usable, because an undefined value keeps
    // the button disabled and the customer would be stuck.
    const hasEarlierAnswer = props.questionAnswerMap[Q.MaximumLossPerYear] !== undefined;
    props.setIsConfirmationOnly(firstIneligibleQuestion !== undefined && hasEarlierAnswer);
  });
  // Runs on mounting only. The effect event sees the props of the latest render, so the empty
  // dependency list doesn't tie the check to old ones.
  useEffect(() => void checkOnOpening(), []);

  // The value is compared with undefined because 0 is falsy but a real answer: it enables the
  // button and shows a limit, whereas undefined gives a dash and the hint. While only confirming,
  // the slider is locked but the button still works, so the earlier answer can be passed on.
  return (
    <>
      <UserInputTemplate
        title={t('investments.va.onboard.riskTolerance.title')}
        primaryBtn={{
          label: t('common.cta.continue'),
          isLoading: props.isPreviewLoading || checking.isVisible,
          isDisabled: props.value === undefined,
          onPress: props.onPressNext,
        }}
      >
        <View style={styles.body}>
          <Text type="H1BoldBlack" textAlign="center" hasTabularFigures>
            {props.value === undefined ? '–' : floatToPercent(props.value)}
          </Text>
          <Slider
            aria-label={t('investments.va.onboard.riskTolerance.slider')}
            minValue={0}
            maxValue={MAX_LOSS}
            stepSize={STEP}
            value={props.value}
            onValueChange={props.onChange}
            getLabel={floatToPercent}
            isDisabled={props.isConfirmationOnly || checking.isVisible}
          />
          {props.value === undefined ? (
            <InsightsBox isVisible type="blue" description={t('investments.va.onboard.riskTolerance.unanswered')} />
          ) : (
            <View style={styles.limit}>
              <TextLink
                type="Label1LightBlue"
                text={t('investments.va.onboard.riskTolerance.limit')}
                onPress={explanation.show}
              />
              <ExposureLimitValue
                isInputTooHigh={false}
                isLoading={props.isPreviewLoading}
                exposureLimitPreview={props.exposureLimitPreview}
                remainingDigitalAssetPercentage={props.exposureLimitPercentage}
              />
            </View>
          )}
          <InsightsBox
            isVisible={props.isConfirmationOnly}
            type="blue"
            hasPointer={false}
            description={t('investments.va.onboard.riskTolerance.locked')}
          />
          <InsightsBox
            isVisible={restricted.length > 0}
            hasPointer={false}
            description={
              isAllRestricted
                ? t('investments.va.onboard.riskTolerance.allRestricted')
                : t('investments.va.onboard.riskTolerance.restricted', { names })
            }
          />
        </View>
      </UserInputTemplate>
      <ExposureLimitModal {...explanation} />
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacings.L, marginHorizontal: Spacings.L },
  limit: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.M },
});
