import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckboxOptions } from '#/components/checkbox/CheckboxOptions';
import { amountWithCurrency } from '#/components/numbers/money';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { CardNamePreferences, type ProductRef } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { setCardReplacementData } from '#/domain/cards/cardReplacement';
import { isMetalCard } from '#/domain/cards/data/cardLooks';
import { CardPreview } from './CardPreview';
import { getCardTypeTranslationKey } from './getCardTypeTranslationKey';
import { isRenewalSelector, setCardReplacementReason } from './replacementActions';
import { useOrderedCardType } from './useOrderedCardType';
import { useReplacementData } from './useViewTransition';

const REASONS = ['LOST', 'STOLEN', 'DAMAGED', 'NOT_RECEIVED', 'CARD_RENEWAL', 'OTHER'] as const;

export function CardReplacementReasonScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { reasonV2, canRenew } = useReplacementData();
  const offersRenewal = useIsCustomerFeatureFlagEnabled('manual_card_renewal') && canRenew;
  const [chosen, setChosen] = useState(reasonV2);
  const options = REASONS.filter((key) => offersRenewal || key !== 'CARD_RENEWAL').map((key) => ({
    key,
    label: t(`cards.replacement.reason.${key}`),
  }));

  return (
    <UserInputTemplate
      disableEnteringAnimation
      title={t('cards.replacement.reason.title')}
      titleFontType="H3MediumBlack"
      primaryBtn={{
        label: t('common.cta.next'),
        isDisabled: !chosen,
        onPress: () => dispatch(setCardReplacementReason(chosen === 'CARD_RENEWAL' ? undefined : chosen, chosen)),
      }}
    >
      <CheckboxOptions
        aria-label={t('cards.replacement.reason.title')}
        circular
        options={options}
        selectedOptions={chosen ? [{ key: chosen }] : []}
        onSelect={({ key }) => setChosen(key)}
        containerStyle={styles.options}
      />
    </UserInputTemplate>
  );
}

export function CardSelection({ onConfirm }: { onConfirm: (cardType: ProductRef) => Promise<void> }) {
  const t = useTranslation();
  const { replacementOptions, replacementCardType } = useReplacementData();
  const isLoading = useTypedSelector((state) => state.cards.cardReplacement.isLoading);
  const current = useTypedSelector((state) => state.cards.cardType);
  const isRenewal = useTypedSelector(isRenewalSelector);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [picked, setPicked] = useState(replacementCardType);
  // A renewal is free, and so brings the same kind of card again.
  const options = replacementOptions.filter(
    ({ cardType }) => !isRenewal || isMetalCard(cardType) === isMetalCard(current),
  );
  const chosen = (options.find(({ cardType }) => cardType === picked) ?? options[0])?.cardType;

  return (
    <UserInputTemplate
      disableEnteringAnimation
      title={t('cards.replacement.cardType.title')}
      titleFontType="H3MediumBlack"
      primaryBtn={{
        label: t('common.cta.next'),
        isLoading,
        onPress: () =>
          chosen &&
          onConfirm(chosen).catch((error: unknown) => openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) })),
      }}
    >
      <View role="radiogroup" aria-label={t('cards.replacement.cardType.title')} style={styles.cards}>
        {options.map(({ cardType, fee, isWaived }) => {
          const label = getCardTypeTranslationKey(cardType);
          const isChosen = cardType === chosen;
          return (
            <PressableOpacity key={cardType} role="radio" aria-checked={isChosen} onPress={() => setPicked(cardType)}>
              <SafeLinearGradient colors={isChosen ? Gradients.Main.BrandDebit : UNCHOSEN} style={styles.frame}>
                <View style={styles.option}>
                  <CardPreview cardType={cardType} size="small" />
                  <View style={styles.caption}>
                    <Text type="Label1BoldBlack">{label && t(label)}</Text>
                    <Text type="Label1LightGrey700">
                      {isWaived || isRenewal ? t('cards.replacement.free') : amountWithCurrency(fee, 'HKD')}
                    </Text>
                  </View>
                </View>
              </SafeLinearGradient>
            </PressableOpacity>
          );
        })}
      </View>
      {errorAlert}
    </UserInputTemplate>
  );
}

export function CardReplacementNameChangeScreen({ onPressNext }: { onPressNext: () => void }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { namePattern, newNamePreference } = useReplacementData();
  const cardType = useOrderedCardType();
  const options = [CardNamePreferences.SurnameFirst, CardNamePreferences.GivenNameFirst].map((key) => ({
    key,
    label: namePattern[key],
    description: t(`cards.replacement.name.${key}`),
  }));

  return (
    <UserInputTemplate
      disableEnteringAnimation
      title={t('cards.replacement.name.title')}
      titleFontType="H3MediumBlack"
      primaryBtn={{ label: t('common.cta.next'), onPress: onPressNext }}
    >
      <View style={styles.cards}>
        <CardPreview name={namePattern[newNamePreference]} cardType={cardType} />
      </View>
      <CheckboxOptions
        aria-label={t('cards.replacement.name.title')}
        circular
        options={options}
        selectedOptions={[{ key: newNamePreference }]}
        onSelect={({ key }) => dispatch(setCardReplacementData({ newNamePreference: key }))}
      />
    </UserInputTemplate>
  );
}

const FRAME_WIDTH = 2;
const UNCHOSEN: GradientColors = [Colors.Supporting.grey200, Colors.Supporting.grey200];

const styles = StyleSheet.create({
  options: { marginTop: Spacings.M },
  cards: { gap: Spacings.M, marginTop: Spacings.M, paddingHorizontal: Spacings.L },
  frame: { padding: FRAME_WIDTH, borderRadius: Theme.borderRadius.l },
  option: {
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.l - FRAME_WIDTH,
    backgroundColor: Colors.Primary.white,
  },
  caption: { flexDirection: 'row', justifyContent: 'space-between' },
});
