/*
 * Returns a lookup that joins prefix and key and uses the caller's fallback: 'progress.title' is
 * looked up as 'discover.rewards.hub.screen.progress.title' unless the caller passes another
 * prefix.
 */
import './texts';
import { Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';

const SCREEN_PREFIX = 'discover.rewards.hub.screen.';

/** Texts of the hub that editors may leave out. */
export function useRewardHubScreenDynamicTranslation() {
  const translate = useDynamicTranslation();
  return (key: string, fallback: string, prefix = SCREEN_PREFIX) =>
    translate(prefix + key, {
      fallback,
      logNamespace: '',
      squad: Squad.MARKETING_TECH,
      journey: Journey.REWARDS_HUB,
    });
}
