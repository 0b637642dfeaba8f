/*
 * Asks for the share held in virtual assets, through a number field and a slider that answer
 * together. Both report through the sync hook, which passes the number to the caller and keeps a
 * slider position of its own. The caller's value comes back into the field directly and into the
 * slider by way of the hook. An answer that is too high disables the button, marks the field and
 * brings up the message below the slider.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { NonemptyKRVNumericInput } from '#/components/krvNumericInput/NonemptyKRVNumericInput';
import { Slider } from '#/components/slider/Slider';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { Journey, Squad } from '#/core/log/logTags';
import { useTranslation } from '#/core/texts/useTranslation';
import { BottomText } from '#/designKit/inputFrame/BottomText';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Spacings } from '#/designKit/theme/Spacings';
import { useQuestionVersionedTranslation } from '../questions/useQuestionTitle';
import { ExposureLimitValue, type ExposureLimitValueProps } from './exposureLimit';
import { FullScreenWrapper } from './FullScreenWrapper';
import { LabelledLimit } from './LabelledLimit';
import type { NumberViewProps } from './QuestionViewProps';
import { useSliderNumericInputValueSync } from './useSliderNumericInputValueSync';
import './texts';

/**
 * 21 entries from 0 to 100, so position 7 is 35%. The array must keep its identity between
 * renders: the hook's effect depends on it, and a new array each time would run that effect after
 * every render.
 */
const PERCENTAGES = Array.from({ length: 21 }, (_, index) => index * 5);
const loggerContext = { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_CRYPTO };
/**
 * The fallback covers a position outside the list, which would otherwise read "undefined%".
 */
const getLabel = (position: number) => `${PERCENTAGES[position] ?? 0}%`;

export type Props = NumberViewProps & {
  /** The limit for virtual assets that the answer would lead to. */
  exposureLimit?: ExposureLimitValueProps;
};

export function PercentageInCryptoInputView({
  version,
  isFullScreen = true,
  value,
  shouldUseUpdateTitle,
  ctaButtonProps,
  onValueChange,
  exposureLimit,
}: Props) {
  const t = useTranslation();
  const { title } = useQuestionVersionedTranslation(
    Q.InvestmentPercentageInDigitalAssets,
    value,
    version,
    shouldUseUpdateTitle,
  );
  // A typed 33 stays 33 as the answer while the slider goes to the closest step, 35. Moving the
  // slider to position 4 reports 20. An emptied field is reported as 0.
  const sync = useSliderNumericInputValueSync({
    value: value ?? 0,
    setValue: onValueChange,
    sliderValues: PERCENTAGES,
    loggerContext,
  });
  // Without an exposureLimit nothing counts as too high, and the row with the limit is left out as
  // well.
  const isTooHigh = exposureLimit?.isInputTooHigh ?? false;
  // Links the field to the message under the slider. The field gets the id just while there is a
  // message to point to.
  const messageId = useId();

  return (
    <FullScreenWrapper
      isFullScreen={isFullScreen}
      title={title}
      keyboardAwareScrollViewEnabled
      primaryBtn={ctaButtonProps && { ...ctaButtonProps, isDisabled: ctaButtonProps.isDisabled || isTooHigh }}
    >
      <View style={styles.body}>
        <FieldGroup isInset>
          <NonemptyKRVNumericInput
            value={value ?? 0}
            onChangeNumber={sync.onNumericInputChange}
            title={t('investments.profile.input.digitalAssets.label')}
            isShownAsError={isTooHigh}
            messageId={isTooHigh ? messageId : undefined}
            unit="%"
            decimalPlace={0}
            maxValue={100}
          />
        </FieldGroup>
        <View style={styles.slider}>
          <Slider
            minValue={0}
            maxValue={PERCENTAGES.length - 1}
            value={sync.sliderValue}
            onValueChange={sync.onSliderValueChange}
            getLabel={getLabel}
            aria-label={title}
          />
          {/* Above the slider it would push that away from under the finger. */}
          <BottomText
            id={messageId}
            kind="error"
            text={isTooHigh ? t('investments.profile.input.digitalAssets.tooHigh') : undefined}
          />
        </View>
        {exposureLimit && (
          <LabelledLimit>
            <ExposureLimitValue {...exposureLimit} />
          </LabelledLimit>
        )}
      </View>
    </FullScreenWrapper>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacings.L, marginTop: Spacings.M },
  slider: { marginHorizontal: Spacings.L },
});
