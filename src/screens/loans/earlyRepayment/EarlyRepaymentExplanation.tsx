import './texts';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import type { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { amountWithCurrency } from '#/components/numbers/money';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useLoanProductsEligibilityCheck } from '#/domain/loans/useLoanProductsEligibilityCheck';
import type { EarlyRepaymentQuote } from './useEarlyRepaymentQuote';
import { useHelpCentreNavigation } from './useHelpCentreNavigation';

export const calculateInsightBoxPointerPositionX = (x: number) => x - 78;

type Props = {
  name: string;
  currency: CurrencyCode;
  quote: EarlyRepaymentQuote;
  faqTag?: FaqMainTags;
  children: ReactNode;
};

export function EarlyRepaymentExplanation({ name, currency, quote, faqTag, children }: Props) {
  const t = useTranslation();
  const { navigateToHelpCentre } = useHelpCentreNavigation();
  const { selectOnScreenHeightSize } = useDimensions();
  const fee = useComponentLayout();
  const paddingBottom = selectOnScreenHeightSize({ LARGE: 128, MEDIUM: 64, SMALL: 20 });
  const feeInsight = quote.feeAmount > 0 ? 'lending.earlyRepayment.feeInsight' : 'lending.earlyRepayment.noFee';

  return (
    <View style={{ paddingBottom }}>
      <View style={styles.headline}>
        <Text type="BodyLightGrey700" role="heading" textAlign="center">
          {t('lending.earlyRepayment.heading', { name })}
        </Text>
        <Amount amount={quote.totalAmount} currencyLabel={currency} fontSize="l" testID="EarlyRepaymentTotal" />
      </View>
      <View style={styles.figure}>
        <KeyValueField
          multipleLines
          keyTitle={t('lending.earlyRepayment.remaining')}
          value={amountWithCurrency(quote.remainingAmount, currency)}
        />
      </View>
      <View style={styles.figure}>
        <KeyValueField
          multipleLines
          keyTitle={t('lending.earlyRepayment.interestSaved')}
          value={amountWithCurrency(quote.interestSaved, currency)}
        />
      </View>
      <View style={styles.figure} onLayout={fee.onLayout}>
        <KeyValueField
          multipleLines
          keyTitle={t('loanOnCard.earlyRepaymentSuccess.earlyRepaymentFee')}
          value={amountWithCurrency(quote.feeAmount, currency)}
        />
      </View>
      <InsightsBox
        isVisible
        hasPointer
        type="blue"
        borderRadius={Theme.borderRadius.l}
        // The fee stands at the end of its row.
        pointerPositionX={fee.width ? calculateInsightBoxPointerPositionX(fee.width) : undefined}
        containerStyle={styles.insight}
        description={t(quote.isCheaperToKeep ? 'lending.earlyRepayment.cheaperToKeep' : feeInsight)}
        primaryBtn={{
          type: 'tertiary',
          label: t('lending.earlyRepayment.learnMore'),
          onPress: () => navigateToHelpCentre(faqTag),
        }}
      />
      {children}
    </View>
  );
}

/** For a customer who repays only in order to borrow more. */
export function TopUpEntry() {
  const t = useTranslation();
  const { topUp } = useLoanProductsEligibilityCheck();
  if (!topUp.canApply) return null;
  return (
    <PressableOpacity
      onPress={() => NavigationService.replace(Routes.TopUpLoc, { isFromEarlyRepayment: true })}
      viewStyle={styles.topUp}
    >
      <Image aria-hidden source={getImage('loanProductTopUp')} style={styles.picture} />
      <View style={styles.topUpText}>
        <Text type="Label1MediumBlack" textAlign="center">
          {t('lending.earlyRepayment.topUp')}
        </Text>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  headline: { alignItems: 'center', marginHorizontal: 48, paddingTop: Spacings.L, paddingBottom: Spacings.M },
  figure: { marginHorizontal: Spacings.L, paddingVertical: Spacings.S },
  insight: { marginHorizontal: Spacings.L },
  topUp: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    marginHorizontal: Spacings.L,
    marginTop: Spacings.L,
    padding: Spacings.SM,
    borderRadius: 16,
    backgroundColor: Colors.Supporting.background,
  },
  picture: { width: 64, height: 64 },
  topUpText: { flex: 1 },
});
