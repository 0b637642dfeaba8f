/*
 * Builds the price rows of the confirmation from an accident quote.
 * `getPremiumBreakdownHeaderSection` is the entry point: it shows either a free period followed by
 * the price, or an optional rebate row followed by the price.
 */
import '../texts';
import { View } from 'react-native';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { inHkd } from '#/components/numbers/inHkd';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Plan } from '#/domain/insurance/insuranceConstants';
import { KeyItemHeader } from '../../common/KeyItemHeader';
import type { AccidentQuote } from '../quotes/accidentQuote';
import { WELCOME_OFFER } from '../welcomeOffer';

/**
 * Stands in only for an undefined `quote`. The confirmation drawer is hidden in that case, since
 * `isPriced` needs a quote.
 */
const DEFAULT_QUOTE = 20;

/**
 * Returns two functions rather than finished nodes, so the caller supplies the amount and the
 * link's handler. The amount is ignored when `isEligible` is false.
 */
export const getRebateText = (isEligible: boolean, t: TranslationFunction) => ({
  promotionText: (amount: string) => (
    <Text type="Label1BoldBlack" textAlign="right">
      {isEligible
        ? t('insurance.keyValue.promotionAmount', { amount })
        : t('insurance.keyValue.promotionAmount.notEligible')}
    </Text>
  ),
  tncText: (onPress: () => void) => (
    <Text type="Label2LightGrey700" textAlign="right">
      {translateWithJsx(
        t(isEligible ? 'insurance.keyValue.applyTnC' : 'insurance.keyValue.promotionAmount.notEligible.desc'),
        {
          termsAndConditions: (
            <TextLink type="Label2LightBlack" text={t('insurance.keyValue.termsAndConditions')} onPress={onPress} />
          ),
        },
      )}
    </Text>
  ),
});

type Breakdown = AccidentQuote & { t: TranslationFunction; onPressTnCs?: () => void };

export function getCashRebateSection({
  totalRebateAmount = 0,
  t,
  hasPromotion,
  onPressTnCs,
}: Breakdown): KeyValueItemType[] {
  // The row carries a link to the terms, so it is dropped when there is no handler for it.
  if (!hasPromotion || !onPressTnCs) return [];
  // A total of 0, which is also the default, still gives a row, but one that says the customer is
  // not eligible.
  const { promotionText, tncText } = getRebateText(totalRebateAmount > 0, t);
  const value = (
    <View>
      {promotionText(inHkd(totalRebateAmount))}
      {tncText(onPressTnCs)}
    </View>
  );
  return [{ keyTitle: t('insurance.common.promotion'), value, multipleLines: true }];
}

export function getPremiumBreakdownHeaderSection(breakdown: Breakdown & { plan: Plan }): KeyValueItemType[] {
  const { promotionQuote = 0, quote = DEFAULT_QUOTE, hasPromotion, plan, t } = breakdown;
  const topComponent = <KeyItemHeader title={t('insurance.common.cta.PremiumBreakdown')} />;
  const paid = {
    keyTitle: t('insurance.personalAccident.cta.paymentPeriod'),
    dynamicFlex: { key: 2 },
    value: inHkd(quote),
  };

  // The free period comes first here, and no rebate row is added. With no `promotionQuote` and a
  // quote of 50, the rows show 0 and then 50.
  if (hasPromotion && plan === Plan.B1) {
    const keyTitle = t('insurance.personalAccident.cta.freePaymentPeriod', WELCOME_OFFER);
    return [{ topComponent, keyTitle, value: inHkd(promotionQuote) }, paid];
  }
  // The header sits on the price row, which leaves a rebate row above the breakdown.
  return [...getCashRebateSection(breakdown), { topComponent, ...paid }];
}
