/*
 * Shows the accident plan of the post-onboarding offer: a card with the plan's benefits and, under
 * a divider, what the customer will pay. The benefits come straight from getPlanContent, while the
 * price comes from a quote query, so only the price part has loading and error states and the rest
 * of the card can be read at once. Both are asked for with PLAN_ID, which keeps benefits and price
 * on the same plan.
 */
import './texts';
import '#/core/errors/texts';
import '../accident/texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { PLAN_ID } from '#/domain/insurance/insuranceConstants';
import { getPlanContent } from '../accident/plans/getPlanContent';
import { usePersonalAccidentInsuranceQuoteQuery } from '../accident/quotes/usePersonalAccidentInsuranceQuoteQuery';
import { WELCOME_OFFER } from '../accident/welcomeOffer';

/**
 * Checks for an error first, then for a missing amount, and only then shows the price. The other
 * way round, a failed query that left no amount would show the skeleton for good.
 */
export function OfferHighlightObligation() {
  const t = useTranslation();
  const { data, hasError } = usePersonalAccidentInsuranceQuoteQuery(PLAN_ID);
  // Runs before either check, so data has to be an object even while the query loads or after it
  // failed. An empty result means that there is no price to show yet.
  const amount = amountWithCurrency(data.quote, CurrencyCode.HKD);

  // The page's button tries again.
  if (hasError) {
    return (
      <Text type="Label2LightGrey700" textAlign="right">
        {t('common.errors.modularError.title')}
      </Text>
    );
  }
  if (!amount) return <RectangleLoadingSkeleton width="100%" height={36} borderRadius="m" />;
  // With a promotion the same amount appears twice: struck through next to the free months, then
  // in the summary as the price that follows them. The struck one is hidden from screen readers,
  // which could otherwise read it out as a price due now.
  return (
    <View>
      {data.hasPromotion && (
        <View style={styles.offer}>
          <Text type="Label2LightGrey700" textDecorationLine="line-through" aria-hidden>
            {t('insurance.postOnboarding.drawer.amountStrikethrough', { amount })}
          </Text>
          <Text type="Label2LightGrey700">{t('insurance.detailedView.offerDetails', WELCOME_OFFER)}</Text>
        </View>
      )}
      <Text type="Label2LightGrey700" textAlign="right">
        {t('insurance.postOnboarding.drawer.obligationSummary', { amount })}
      </Text>
    </View>
  );
}

/**
 * The preview keeps the first two entries and drops their amountDescription: a plan with five
 * entries gives two rows here and five in the full card. The label doubles as React key, so labels
 * within one plan must differ.
 */
export function OfferHighlightCard({ isPreview }: { isPreview: boolean }) {
  const t = useTranslation();
  const { title, entries } = getPlanContent(t, PLAN_ID, false);

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text type="H4BoldBlack">{t('insurance.personalAccident.name')}</Text>
        <Pill type={PillType.FREQUENCY} text={title} />
      </View>
      {(isPreview ? entries.slice(0, 2) : entries).map(({ label, amount, amountDescription }) => (
        <View key={label} style={styles.row}>
          <View style={styles.label}>
            <Text type="Label1LightGrey700">{label}</Text>
          </View>
          <View>
            <Text type="Label1BoldBlack" textAlign="right">
              {amount}
            </Text>
            {!isPreview && amountDescription ? (
              <Text type="Label2LightGrey700" textAlign="right">
                {amountDescription}
              </Text>
            ) : null}
          </View>
        </View>
      ))}
      <Divider />
      <OfferHighlightObligation />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Spacings.S,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Primary.brand,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Primary.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacings.S },
  label: { flex: 1 },
  offer: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: Spacings.XS },
});
