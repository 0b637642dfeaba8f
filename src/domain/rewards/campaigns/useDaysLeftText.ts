import './texts';
import { useTranslation } from '#/core/texts/useTranslation';

/** How long a campaign still runs. On its last day no whole day is left. */
export function useDaysLeftText(): (count: number) => string {
  const t = useTranslation();
  return (count) => {
    if (count === 0) return t('cards.zephyr.reward.spendingProgress.lastDay');
    if (count === 1) return t('discover.rewards.hub.campaign.daysLeft.one');
    return t('discover.rewards.hub.campaign.daysLeft', { count });
  };
}
