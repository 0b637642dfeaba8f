/*
 * Shows on a card what one tier pays: trading fees for stocks and crypto, then the fees of funds.
 * The two groups come from separate data and appear independently, so either can be missing while
 * the other shows. Trading fees pass through valuesOf, which gives each a value and a minimum, and
 * fund fees are written as plain percentages.
 */
import '../texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { floatToPercent } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { formatMinimumAmountBenefitText, formatValuePerScheme } from '../feeFormats';
import type {
  FundTierPricingFragment,
  InvestmentStaticConfigurationQuery,
  TradingFeeFragment,
} from '../feeTiers.generated';
import { type RankedTier, TIER_NAMES } from '../tiers';
import { BenefitSectionContent } from './BenefitSectionContent';

type Props = {
  tier: RankedTier;
  /**
   * A single configuration out of the list that the query returns, or undefined where there is
   * none.
   */
  benefits: InvestmentStaticConfigurationQuery['getInvestmentStaticConfiguration']['tierConfigs'][number] | undefined;
  fundBenefits: FundTierPricingFragment | null | undefined;
};

/**
 * Groups rows under a centred heading, which is also announced as one by screen readers.
 */
function BenefitSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <Text type="Label2MediumGrey700" textAlign="center" role="heading">
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * Both sets of benefits have to belong to the tier passed with them, since the heading is taken
 * from the tier and the figures from the benefits, with no comparison between them.
 */
export function InvestmentsTierPricingBottomSection({ tier, benefits, fundBenefits }: Props) {
  const t = useTranslation();
  // The result's keys are props of BenefitSectionContent, so it can be spread into a row. A fee of
  // 0.0008 by percentage with a minimum of 20 USD gives 0.08% and, below it, Min. 20 USD. It takes
  // its argument apart at once and so needs a fee that exists, which the check on benefits sees
  // to.
  const valuesOf = ({ fee, scheme, minimumAmount }: TradingFeeFragment) => ({
    value: formatValuePerScheme(t, fee, scheme),
    subValue: formatMinimumAmountBenefitText(t, minimumAmount),
  });

  // The fragment around stocks and crypto adds no view of its own, so both sections are direct
  // children of the card and get its gap, as the funds do.
  return (
    <View style={styles.card}>
      <Text type="H4MediumBlack" textAlign="center" role="heading">
        {t('investments.fee.tier.page.benefits.title', {
          tier: t(TIER_NAMES.get(tier)?.tierName ?? 'investments.fee.tier.name.basic'),
        })}
      </Text>
      {benefits && (
        <>
          <BenefitSection title={t('investments.fee.tier.page.benefits.stocks')}>
            <BenefitSectionContent
              description={t('investments.fee.tier.page.benefits.hk')}
              subDescription={t('investments.fee.tier.page.benefits.perOrder')}
              {...valuesOf(benefits.hkStocks)}
            />
            <BenefitSectionContent
              description={t('investments.fee.tier.page.benefits.us')}
              subDescription={t('investments.fee.tier.page.benefits.perOrder')}
              {...valuesOf(benefits.usStocks)}
            />
          </BenefitSection>
          <BenefitSection title={t('investments.fee.tier.page.benefits.crypto')}>
            <BenefitSectionContent
              description={t('investments.fee.tier.page.benefits.buyAndSell')}
              subDescription={t('investments.fee.tier.page.benefits.perOrder')}
              {...valuesOf(benefits.virtualAssets)}
            />
          </BenefitSection>
        </>
      )}
      {fundBenefits && (
        <BenefitSection title={t('investments.fee.tier.page.benefits.funds')}>
          <BenefitSectionContent
            description={t('investments.fee.tier.page.benefits.subscription')}
            value={floatToPercent(fundBenefits.subscriptionFee)}
          />
          <BenefitSectionContent
            description={t('investments.fee.tier.page.benefits.recurring')}
            value={floatToPercent(fundBenefits.recurringSubscriptionFee)}
          />
          <BenefitSectionContent
            description={t('investments.fee.tier.page.benefits.redemption')}
            value={floatToPercent(fundBenefits.redemptionFee)}
          />
        </BenefitSection>
      )}
    </View>
  );
}

/**
 * The negative top margin draws the card up over whatever stands above it, so that this shows
 * behind the rounded corners. Growing lets the white reach the end of the container when there are
 * few rows.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: Spacings.L,
    marginTop: -Spacings.L,
    padding: Spacings.L,
    borderTopLeftRadius: Theme.borderRadius.xxl,
    borderTopRightRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Primary.white,
  },
});
