import { InvestmentTierId } from '#/core/graphql/schema.generated';
import { Colors } from '#/designKit/colors/Colors';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import type { FontType } from '#/designKit/typography/FontType';
import type { RankedTier } from '../tiers';

export const ICON_SIZE = 20;

type TopSectionLook = {
  iconColor: string;
  titleFontStyle: FontType;
  tierCriteriaPillFontStyle: FontType;
  placeholderFontStyle: FontType;
  valuesFontStyle: FontType;
};

const ON_LIGHT: TopSectionLook = {
  iconColor: Colors.Primary.black,
  titleFontStyle: 'H3BoldBlack',
  tierCriteriaPillFontStyle: 'Label2MediumBlack',
  placeholderFontStyle: 'Label1LightBlack',
  valuesFontStyle: 'Label1BoldBlack',
};

const ON_DARK: TopSectionLook = {
  iconColor: Colors.Primary.white,
  titleFontStyle: 'H3BoldWhite',
  tierCriteriaPillFontStyle: 'Label2MediumWhite',
  placeholderFontStyle: 'Label1LightWhite',
  valuesFontStyle: 'Label1BoldWhite',
};

export const TIER_PRICING_TOP_SECTION_CONFIG: Record<RankedTier, TopSectionLook> = {
  [InvestmentTierId.Tier1]: ON_LIGHT,
  [InvestmentTierId.Tier2]: ON_DARK,
  [InvestmentTierId.Tier3]: ON_DARK,
  [InvestmentTierId.Tier4]: ON_DARK,
};

export const TIER_PRICING_BACKGROUND_IMAGE: Record<RankedTier, GradientColors> = {
  [InvestmentTierId.Tier1]: Gradients.Investments.TierPricingBasic,
  [InvestmentTierId.Tier2]: Gradients.Investments.TierPricingAdvance,
  [InvestmentTierId.Tier3]: Gradients.Investments.TierPricingPro,
  [InvestmentTierId.Tier4]: Gradients.Investments.TierPricingElite,
};

/** Where each tier's dot stands on the bar, in percent of its width. */
export const TIER_PROGRESS_BAR_STYLE_CONFIG_MAP: Record<RankedTier, number> = {
  [InvestmentTierId.Tier1]: 8,
  [InvestmentTierId.Tier2]: 29,
  [InvestmentTierId.Tier3]: 60,
  [InvestmentTierId.Tier4]: 84,
};
