/*
 * Shows an offer of the card scheme as a campaign card, with one pill for its activation and
 * another about the reward. The merchant's name is the title and the headline the description;
 * either is empty if the offer lacks that text.
 */
import '../texts';
import { MastercardRewardOfferActivationType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { CampaignCard } from '../../campaigns/cards/grid/CampaignCard';
import type { StatusPillConfig } from '../../campaigns/cards/useCampaignStatusPillConfig';
import type { MastercardOfferItem } from './MastercardOffer';
import { MastercardRewardPill } from './MastercardRewardPill';

const { AutoActivation, Unknown } = MastercardRewardOfferActivationType;

/**
 * Every activation type but these two counts as needing activation, including one that is added to
 * the enum later.
 */
export const needsActivation = ({ activationType }: Pick<MastercardOfferItem, 'activationType'>) =>
  activationType !== AutoActivation && activationType !== Unknown;

function useActivationPill(item: MastercardOfferItem): StatusPillConfig | undefined {
  const t = useTranslation();
  // Offers that need no activation get no pill, whatever their activated flag says. The return
  // comes after useTranslation because hooks must run in the same order on each render.
  if (!needsActivation(item)) return undefined;
  return item.activated
    ? {
        type: 'PROGRESS',
        text: t('discover.rewards.campaigns.activation.activated'),
        prefixiIconProps: { name: 'tick', size: 16 },
      }
    : { type: 'BLACK', text: t('discover.rewards.campaigns.activation.activate') };
}

export function MastercardRewardOfferCard({ item, onPress }: { item: MastercardOfferItem; onPress: () => void }) {
  const t = useTranslation();
  return (
    <CampaignCard
      content={{
        image: { uri: item.mediaUrl },
        title: item.merchantDisplayName ?? '',
        description: item.headline ?? '',
      }}
      statusPillProps={useActivationPill(item)}
      onPress={onPress}
      bottomComponent={
        <MastercardRewardPill marginTop="XS" description={t('discover.rewards.hub.kivPicksOffers.list.pill')} />
      }
    />
  );
}
