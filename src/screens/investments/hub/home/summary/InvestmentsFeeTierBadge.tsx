import '../../../feeTiers/texts';
import { StyleSheet } from 'react-native';
import { InvestmentTierId } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { type RankedTier, TIER_NAMES } from '../../../feeTiers/tiers';

const BUTTON_HEIGHT = 24;
const ICON_SIZE = 16;
const GRADIENT_START = { x: 0, y: 0 };
const GRADIENT_END = { x: 0, y: 1 };

const ON_DARK = { font: 'Label2MediumWhite', iconColor: Colors.Primary.white } as const;

const TIER_BADGE_STYLE_CONFIG_MAP = {
  [InvestmentTierId.Tier1]: {
    font: 'Label2MediumBlack',
    iconColor: Colors.Primary.black,
    gradient: Gradients.Investments.TierPricingBasic,
  },
  [InvestmentTierId.Tier2]: { ...ON_DARK, gradient: Gradients.Investments.TierPricingAdvance },
  [InvestmentTierId.Tier3]: { ...ON_DARK, gradient: Gradients.Investments.TierPricingPro },
  [InvestmentTierId.Tier4]: { ...ON_DARK, gradient: Gradients.Investments.TierPricingElite },
} as const;

/** Opens the fees of the customer's tier. */
export function InvestmentsFeeTierBadge({ tier }: { tier: RankedTier }) {
  const t = useTranslation();
  const { font, iconColor, gradient } = TIER_BADGE_STYLE_CONFIG_MAP[tier];
  return (
    <PressableOpacity
      onPress={() => NavigationService.navigateWithParams(Routes.InvestmentsTierPricing, { currentTier: tier })}
    >
      <SafeLinearGradient colors={gradient} start={GRADIENT_START} end={GRADIENT_END} style={styles.badge}>
        <Text type={font}>{t(TIER_NAMES.get(tier)?.tierName ?? 'investments.fee.tier.name.basic')}</Text>
        <Icon name="chevronForward" size={ICON_SIZE} color={iconColor} />
      </SafeLinearGradient>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XXS,
    height: BUTTON_HEIGHT,
    paddingHorizontal: Spacings.SM,
    borderRadius: Theme.borderRadius.xl,
  },
});
