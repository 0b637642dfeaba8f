/*
 * Asks how much loss a customer accepts in a year, as a percentage picked on a slider. The slider
 * works in positions, so the answer is turned into a position on the way in and back into a
 * percentage before it is reported. The caller owns the answer, while the tick for having read the
 * document sits in the store. Without that tick the button stays disabled, wherever the slider
 * stands.
 */
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import type { AcknowledgementContentfulSectionIdType } from '#/components/legalDocument/sectionIds';
import {
  getProjectedValueFromSliderValue,
  getSliderValueFromProjectedValue,
} from '#/components/slider/projectedValues';
import { Slider } from '#/components/slider/Slider';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { Journey, Squad } from '#/core/log/logTags';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { navigateToInvestmentsVersionedDocumentScreen } from '../../common/documents/navigateToInvestmentsVersionedDocumentScreen';
import { setMaxLossEducationAcknowledged } from '../../state/investmentsSlice';
import { useQuestionVersionedTranslation } from '../questions/useQuestionTitle';
import { FullScreenWrapper } from './FullScreenWrapper';
import { ProductRiskRanges } from './ProductRiskRanges';
import type { NumberViewProps } from './QuestionViewProps';
import './texts';

/**
 * The steps widen from 5 to 10 above 50, so a position cannot be multiplied into an answer:
 * position 10 is 50%, but position 11 is 60%. The order must stay ascending, as the slider runs
 * from the first entry to the last.
 */
const PERCENTAGES = [0, 5, 10, 15, 20, 25, 30, 35, 40, 45, 50, 60, 70, 80, 90, 100];
const loggerContext = { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_PROFILE };

type Props = NumberViewProps & { acknowledgementContentfulSectionIdType: AcknowledgementContentfulSectionIdType };

/** In percent. The answer counts once the customer has read what a loss can mean. */
export function MaxLossPerYearInputView({
  version,
  isFullScreen = true,
  value,
  shouldUseUpdateTitle,
  ctaButtonProps,
  onValueChange,
  acknowledgementContentfulSectionIdType: sectionId,
}: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isAcknowledged = useTypedSelector((state) => state.investments.editQuestionAnswer.maxLossEducationAcknowledged);
  const { title } = useQuestionVersionedTranslation(Q.MaximumLossPerYear, value, version, shouldUseUpdateTitle);

  const percentageAt = (position: number) => getProjectedValueFromSliderValue(position, PERCENTAGES, loggerContext);
  // Position 0 has words of its own instead of "Up to 0%"; position 7 reads "Up to 35%". The
  // heading and the slider share this function, so they cannot disagree.
  const getLabel = (position: number) =>
    position === 0
      ? t('investments.profile.input.maximumLoss.none')
      : t('investments.profile.input.maximumLoss.value', { percentage: percentageAt(position) });
  // Worked out on each render and not stored, so a new value from the caller moves the slider by
  // itself. Null or nothing is placed like 0.
  const position = getSliderValueFromProjectedValue(value ?? 0, PERCENTAGES);

  // Passes no onNext, so reading the document this way leaves the tick as it is.
  const read = () => navigateToInvestmentsVersionedDocumentScreen(sectionId);
  // Unticking takes effect at once. A press on the empty box opens the document instead, and the
  // box stays empty until onNext runs; leaving the document any other way dispatches nothing from
  // here.
  const acknowledge = () =>
    isAcknowledged
      ? dispatch(setMaxLossEducationAcknowledged(false))
      : navigateToInvestmentsVersionedDocumentScreen(sectionId, {
          hasProgressButton: true,
          onNext: () => dispatch(setMaxLossEducationAcknowledged(true)),
        });

  // Without ctaButtonProps there is no button. With them, the caller's own isDisabled still holds
  // after the tick.
  return (
    <FullScreenWrapper
      isFullScreen={isFullScreen}
      title={title}
      primaryBtn={ctaButtonProps && { ...ctaButtonProps, isDisabled: ctaButtonProps.isDisabled || !isAcknowledged }}
    >
      <View style={styles.body}>
        <Text type="H2BoldBlack" textAlign="center" aria-live="polite">
          {getLabel(position)}
        </Text>
        <Slider
          minValue={0}
          maxValue={PERCENTAGES.length - 1}
          value={position}
          onValueChange={(to) => onValueChange(percentageAt(to))}
          getLabel={getLabel}
          aria-label={title}
        />
        <ProductRiskRanges onMorePress={read} />
        <Checkbox
          checked={isAcknowledged}
          onChange={acknowledge}
          text={t('investments.profile.input.maximumLoss.acknowledge')}
        />
      </View>
    </FullScreenWrapper>
  );
}

const styles = StyleSheet.create({ body: { gap: Spacings.L, marginHorizontal: Spacings.L, marginTop: Spacings.L } });
