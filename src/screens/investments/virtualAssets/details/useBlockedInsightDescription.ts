/*
 * Turns the reasons that block buying and selling into the title, description and optional details
 * action of a note on the screen. The checks run from the most specific to the most general: a
 * buying barrier described elsewhere wins, then VPN, then location, then suitability. What matches
 * none of them gives an empty description.
 */
import '../../signUp/texts';
import '../onboarding/texts';
import './texts';
import { InvestmentAssessmentActionedReason, InvestmentPermissionBlockReason } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { BlockedReason } from '../../common/permissions/blockedReasons';
import { describeBuyingBarrier } from '../../common/permissions/useBuyingBarrier';

type Reason = BlockedReason['reason'];

/**
 * Reasons that rest on the customer's age or answers. Only these get the title and the details
 * action; a new reason left out of this list ends in the empty description unless an earlier check
 * handles it.
 */
const SUITABILITY_REASONS: readonly Reason[] = [
  'AGE_BELOW_20',
  'INVESTMENT_OBJECTIVE',
  'LIQUIDITY',
  'AGE_GTE_65_NOT_ONBOARDED',
  'AGE_GTE_60_NO_TRADING_EXPERIENCE',
  InvestmentPermissionBlockReason.CustomerEducationLevelPrimaryOrBelow,
  InvestmentAssessmentActionedReason.BlockSegment3,
  InvestmentAssessmentActionedReason.BlockProductVar,
];

/** These are no matter of the asset's risk. */
const AGE_DESCRIPTIONS: { readonly [Each in Reason]?: TextKey } = {
  AGE_GTE_65_NOT_ONBOARDED: 'investments.onboarding.eSignature.refused.TOO_OLD',
  AGE_GTE_60_NO_TRADING_EXPERIENCE: 'investments.va.tradingExperience.description',
};

type Insight = { title?: string; description: string; onDetailPress?: () => void };

/** Why the customer cannot buy. An empty description means that there is nothing to explain. */
export function useBlockedInsightDescription(
  buyReason: Reason | undefined,
  sellReason: Reason | undefined,
  onDetailPress: () => void,
): Insight {
  const t = useTranslation();
  const barrier = describeBuyingBarrier(buyReason, t);
  if (barrier) return barrier;
  if (buyReason === 'VPN') return { description: t('investments.va.details.blocks.vpn') };
  if (buyReason === 'BLOCK_GEOLOCATION') {
    // Only a sell reason that is also BLOCK_GEOLOCATION gives the text that rules out both
    // directions. With no sell reason, the note says that selling is still possible.
    const isSellOpen = sellReason !== 'BLOCK_GEOLOCATION';
    return {
      description: t(isSellOpen ? 'investments.va.details.blocks.geo.sell' : 'investments.va.details.blocks.geo.both'),
    };
  }
  if (!buyReason || !SUITABILITY_REASONS.includes(buyReason)) return { description: '' };
  // A reason without an entry in AGE_DESCRIPTIONS takes the general wording: AGE_BELOW_20 does,
  // while AGE_GTE_65_NOT_ONBOARDED gets its own text under the same title.
  return {
    title: t('investments.va.details.blocks.risk'),
    description: t(AGE_DESCRIPTIONS[buyReason] ?? 'investments.va.details.blocks.risk.description'),
    onDetailPress,
  };
}
