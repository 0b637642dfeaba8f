import '../texts';
import { StyleSheet, View } from 'react-native';
import { CircleView, dynamicContainer } from '#/components/gradientShapes/CircleView';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { InvestmentAccountTierProgressQuery, InvestmentTierRequirementsQuery } from '../feeTiers.generated';
import {
  findTierIdIndex,
  INVESTMENT_TIER_ID_ORDERED_LIST,
  isRankedTier,
  MAX_TIER_VALUE,
  MIN_TIER_VALUE,
  onPressLearnMoreButton,
  type RankedTier,
  TIER_NAMES,
} from '../tiers';
import { InvestmentsFeeTierProgressBar } from './InvestmentsFeeTierProgressBar';
import { ProgressRequirementDescription } from './ProgressRequirementDescription';
import { ICON_SIZE, TIER_PRICING_BACKGROUND_IMAGE, TIER_PRICING_TOP_SECTION_CONFIG } from './tierLooks';
import { TierCriteriaPill, type TierRelation, TopSectionPill } from './tierRelations';

type Money = { amount: number; currency: string };

type Props = {
  tier: RankedTier;
  onSelectTier: (tier: RankedTier) => void;
  progress: InvestmentAccountTierProgressQuery['getInvestmentAccountTierProgress'] | undefined;
  requirements: InvestmentTierRequirementsQuery['getInvestmentTierRequirements'];
};

const inWholeUnits = ({ amount, currency }: Money) => amountWithCurrency(amount, currency, 0);

export function InvestmentsTierPricingTopSection({ tier, onSelectTier, progress, requirements }: Props) {
  const t = useTranslation();
  const { getResponsiveValue } = useDimensions();
  const look = TIER_PRICING_TOP_SECTION_CONFIG[tier];
  const rank = findTierIdIndex(tier);
  const ownTier = isRankedTier(progress?.tierId) ? progress.tierId : undefined;
  const relation: TierRelation = {
    // Without a tier of their own, a customer only reads what each one asks for.
    isCurrentSelectionLowerThanCurrentTier: !ownTier || rank < findTierIdIndex(ownTier),
    isSelectedTier: tier === ownTier,
  };
  const requirement = requirements.find(({ tierId }) => tierId === tier);
  // The customer's own tier shows how far they are, any other what it asks for.
  const figures = relation.isSelectedTier && progress ? progress : requirement;
  const step = (by: number) => {
    const next = INVESTMENT_TIER_ID_ORDERED_LIST[rank + by];
    if (next) onSelectTier(next);
  };

  return (
    <View style={styles.section}>
      <SafeLinearGradient
        colors={TIER_PRICING_BACKGROUND_IMAGE[tier]}
        useAngle
        angle={150}
        style={[StyleSheet.absoluteFill, styles.ground]}
      >
        <View style={[styles.circle, dynamicContainer(260, colorOfOpacity(Colors.Primary.white, 0.06))]} />
        <View style={[styles.lowerCircle, dynamicContainer(180, colorOfOpacity(Colors.Primary.white, 0.05))]} />
      </SafeLinearGradient>

      <View style={styles.navigation}>
        <IconButton
          icon="chevronBack"
          aria-label={t('investments.fee.tier.page.previous')}
          size={ICON_SIZE}
          color={look.iconColor}
          disabled={tier === MIN_TIER_VALUE}
          onPress={() => step(-1)}
        />
        <View style={styles.name}>
          <TopSectionPill {...relation} />
          <Text type={look.titleFontStyle} role="heading">
            {t(TIER_NAMES.get(tier)?.tierName ?? 'investments.fee.tier.name.basic')}
          </Text>
        </View>
        <IconButton
          icon="chevronForward"
          aria-label={t('investments.fee.tier.page.next')}
          size={ICON_SIZE}
          color={look.iconColor}
          disabled={tier === MAX_TIER_VALUE}
          onPress={() => step(1)}
        />
      </View>

      <View style={styles.heading}>
        <TierCriteriaPill
          {...relation}
          updateDateTime={progress?.updatedAt}
          tierCriteriaPillFontStyle={look.tierCriteriaPillFontStyle}
        />
      </View>

      {figures && (
        <View style={styles.criteria}>
          <ProgressRequirementDescription
            placeholder={t('investments.fee.tier.page.criterion.volume')}
            value={inWholeUnits(figures.transactionVolume)}
            textAlign="left"
            placeholderFontStyle={look.placeholderFontStyle}
            valuesFontStyle={look.valuesFontStyle}
          />
          <CircleView size={getResponsiveValue(48)}>
            <Text type="Label2BoldBlack">{t('investments.fee.tier.page.condition.statement')}</Text>
          </CircleView>
          <ProgressRequirementDescription
            placeholder={t('investments.fee.tier.page.criterion.holdings')}
            value={inWholeUnits(figures.aumHoldings)}
            textAlign="right"
            placeholderFontStyle={look.placeholderFontStyle}
            valuesFontStyle={look.valuesFontStyle}
          />
        </View>
      )}

      <InvestmentsFeeTierProgressBar tier={tier} currentTier={ownTier} font={look.tierCriteriaPillFontStyle} />

      <PressableOpacity
        onPress={onPressLearnMoreButton}
        rootStyle={styles.learnMore}
        viewStyle={[styles.outline, { borderColor: look.iconColor }]}
      >
        <Text type={look.tierCriteriaPillFontStyle}>{t('investments.fee.tier.page.learnMore')}</Text>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Spacings.L, paddingTop: Spacings.M, paddingBottom: Spacings.XXL + Spacings.L },
  ground: { overflow: 'hidden' },
  circle: { position: 'absolute', right: -80, top: -90 },
  lowerCircle: { position: 'absolute', left: -60, bottom: -40 },
  navigation: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacings.M,
  },
  name: { alignItems: 'center', gap: Spacings.XS },
  heading: { alignItems: 'center', paddingHorizontal: Spacings.L },
  criteria: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacings.XL,
  },
  learnMore: { alignSelf: 'center' },
  outline: { paddingHorizontal: Spacings.M, paddingVertical: Spacings.S, borderWidth: 1.5, borderRadius: 20 },
});
