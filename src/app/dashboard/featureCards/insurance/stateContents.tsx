/*
 * Draws the bodies of the insurance card: a title with a subtitle for the plain states, or a
 * heading with figures for a customer who has cover. The plain states look up their two texts and
 * hand them to one shared layout. The table of figures reads the hide-balance setting itself, so
 * callers pass plain amounts. The bare import at the end runs the module that defines the texts
 * used here.
 */
import { StyleSheet, View } from 'react-native';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { SMALL_INSURANCE_CIRCLE_SIZE, SMALL_INSURANCE_ICON_SIZE } from '#/domain/insurance/insuranceConstants';
import { InsuranceCircleIconInactiveState } from '#/screens/insurance/common/InsuranceCircleIconInactiveState';
import { inWholeHkd } from '#/screens/loans/common/loanAmounts';
import './texts';

/**
 * The title may wrap to two lines but ignores the font size set on the device, so that large
 * system fonts do not push it out of the card. The subtitle is cut after one line.
 */
export const InsuranceStateFeatureCardContent = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <View>
    <Text type="H2LightBlack" allowFontScaling={false} numberOfLines={2}>
      {title}
    </Text>
    <Text type="H3LightBlack" numberOfLines={1}>
      {subtitle}
    </Text>
  </View>
);

export function ApplicationInReviewContent() {
  const t = useTranslation();
  return (
    <InsuranceStateFeatureCardContent
      title={t('insurance.insuranceHub.inReview.title')}
      subtitle={t('insurance.insuranceHub.inReview.subtitle')}
    />
  );
}

export function LapsedFeatureCardContent() {
  const t = useTranslation();
  return (
    <InsuranceStateFeatureCardContent
      title={t('insurance.insuranceHub.lapsed.title')}
      subtitle={t('insurance.insuranceHub.lapsed.subtitle')}
    />
  );
}

export function TravelWalletCardDetail() {
  const t = useTranslation();
  return (
    <InsuranceStateFeatureCardContent
      title={t('insurance.insuranceHub.travelCover.title')}
      subtitle={t('insurance.insuranceHub.travelCover.subtitle')}
    />
  );
}

type Coverage = {
  /** In HKD. */
  maxSumInsured: number | null | undefined;
  /** In HKD, with its decimals. */
  premium: string;
};

/** A cover that is paid for and does not renew has no next premium. */
const NO_PREMIUM = '0.00';

/**
 * Each figure is left out when there is nothing to say: a sum that is null, undefined or 0, or a
 * premium equal to NO_PREMIUM. The table can therefore have two columns, one or none.
 */
export function CoverageTable({ maxSumInsured, premium }: Coverage) {
  const t = useTranslation();
  const { hasHiddenBalance } = useHideBalance();
  // Replaces the whole number, so not even its length shows, and keeps the currency. A figure
  // added to the table has to pass through here as well, or it would stay readable while balances
  // are hidden.
  const shown = (amount: string) => (hasHiddenBalance ? `${HIDDEN_AMOUNT} HKD` : amount);
  const figures: { label: string; value: string }[] = [];
  // Cover for a home is no single sum.
  if (maxSumInsured) {
    // The label is also the React key of its column, so the labels must differ from each other in
    // every language.
    const label = t('insurance.insuranceHub.hasCoverage.sumInsured');
    figures.push({ label, value: shown(inWholeHkd(maxSumInsured)) });
  }
  // This compares text, not numbers. The premium has to arrive with two decimals, since 0 or 0.0
  // would not match and would be drawn as a figure.
  if (premium !== NO_PREMIUM) {
    figures.push({ label: t('insurance.insuranceHub.hasCoverage.premium'), value: shown(`${premium} HKD`) });
  }
  return (
    <View style={styles.table}>
      {figures.map(({ label, value }) => (
        <View key={label} style={styles.column}>
          <Text type="Label1BoldBlack" hasTabularFigures numberOfLines={1}>
            {value}
          </Text>
          <Text type="Label2LightBlack" numberOfLines={1}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Hands its props on to the table untouched. Without a sum and a premium the heading stays, above
 * an empty table.
 */
export function CoverageFeatureCardContent(coverage: Coverage) {
  const t = useTranslation();
  return (
    <View>
      <View style={styles.heading}>
        <Text type="H2LightBlack" allowFontScaling={false} numberOfLines={1}>
          {t('insurance.insuranceHub.hasCoverage.title')}
        </Text>
        <InsuranceCircleIconInactiveState
          iconName="Insurance-shield"
          iconSize={SMALL_INSURANCE_ICON_SIZE}
          circleSize={SMALL_INSURANCE_CIRCLE_SIZE}
        />
      </View>
      <View style={styles.space} />
      <CoverageTable {...coverage} />
    </View>
  );
}

/**
 * React Native does not shrink flex items by default. With flexShrink a long amount is cut within
 * its column instead of pushing its neighbour over the edge.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  space: { height: Spacings.S },
  table: { flexDirection: 'row', gap: Spacings.L },
  column: { flexShrink: 1 },
});
