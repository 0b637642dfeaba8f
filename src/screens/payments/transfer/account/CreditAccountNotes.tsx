/*
 * Explains under the account list what paying on credit means for this customer. An ineligible
 * account gets a short note; an eligible one gets either the threshold banner or the written
 * terms, depending on a customer flag. The terms read their figures from the payment state and
 * open the longer texts in drawers on the same screen, so the customer stays in the payment.
 */
import '../fees/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercent } from '#/components/numbers/percentages';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';
import { paymentDataSelector } from '#/domain/payments/transfers/paymentsSlice';
import { CreditThresholdBottomBanner } from './CreditThresholdBottomBanner';
import { ThresholdInfoImage } from './ThresholdInfoImage';

/**
 * Two drawers with separate visibility hang off the links: the info button opens the general
 * terms, and the promotion link opens its own. The promotion link shows only for promotional
 * usage, so without it nothing opens the second drawer.
 */
function CreditTerms() {
  const t = useTranslation();
  const { fpsUsageAndStatus: usage } = useTypedSelector(paymentDataSelector);
  const terms = useIsVisible();
  const promotionTerms = useIsVisible();
  // `usage` may be missing. The fee then counts as 0, while the rate and the allowance go to their
  // formatters as undefined. Both versions of the summary get the same three figures.
  const figures = {
    rate: floatToPercent(usage?.chargeRate),
    minimum: amountWithCurrency(usage?.fixedFee ?? 0, PaymentCurrency.Hkd),
    allowance: amountWithCurrency(usage?.monthlyFreeOfChargeTransferLimit, PaymentCurrency.Hkd),
  };
  // Missing usage counts as having no threshold and gets the campaign wording. The result is used
  // twice, under the list and as the opening of the terms drawer, so both places quote the same
  // figures.
  const summary = t(usage?.hasThreshold ? 'payment.account.terms' : 'payment.account.terms.campaign', figures);

  return (
    <View>
      <Text type="Label2LightGrey700" textAlign="center">
        {summary}
      </Text>
      <View style={styles.links}>
        {usage?.promotional && (
          <>
            <TextLink type="Label1LightBlack" text={t('payment.account.promotionTnc')} onPress={promotionTerms.show} />
            <Text type="Label1LightGrey500" aria-hidden>
              {' | '}
            </Text>
          </>
        )}
        <Text type="Label1LightBlack">{t('payment.account.tnc.prefix')}</Text>
        <InfoButton color={Colors.Primary.black} onPress={terms.show} />
      </View>
      <ScrollViewDrawer title={t('payment.account.tnc.prefix')} isVisible={terms.isVisible} onDismiss={terms.hide}>
        <Text type="BodyLightBlack" px="L" pb="L">
          {`${summary}\n\n${t('payment.account.tnc.body')}`}
        </Text>
      </ScrollViewDrawer>
      <ScrollViewDrawer
        title={t('payment.account.promotionTnc')}
        isVisible={promotionTerms.isVisible}
        onDismiss={promotionTerms.hide}
      >
        <Text type="BodyLightBlack" px="L" pb="L">
          {t('payment.account.promotionTnc.body', {
            amount: t('lending.fpsTransfer.unlockTransferThreshold.amount.number'),
          })}
        </Text>
      </ScrollViewDrawer>
    </View>
  );
}

/** Under the list of accounts: what paying on credit costs, or that it cannot be done. */
export function CreditAccountNotes({ isEligible }: { isEligible: boolean }) {
  const t = useTranslation();
  // The flag is read before the early return because React needs the same hooks in the same order
  // at each render, and `isEligible` can change while the notes are on screen.
  const showsThreshold = useIsCustomerFeatureFlagEnabled('lending_fps_transfer_threshold');
  // An eligible account returns here with one of the two explanations. What follows is for the
  // ineligible case, where the flag makes no difference.
  if (isEligible) return showsThreshold ? <CreditThresholdBottomBanner /> : <CreditTerms />;

  return (
    <>
      <Divider />
      <View style={styles.note}>
        <ThresholdInfoImage />
        <View style={styles.noteText}>
          <Text type="Label1MediumBlack">{t('payment.chooseAccount.bottom.creditAccount.ineligible')}</Text>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: Spacings.S,
  },
  note: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  noteText: { flex: 1 },
});
