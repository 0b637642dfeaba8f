import type { MarketingBanner } from './MarketingBanner';

/** The ids of the banners that were shown, the latest last. */
export type BannerHistory = readonly string[];

const HISTORY_LENGTH = 50;

/** The first banner that was never shown, else the one that has waited longest. */
export function getNextBanner(
  banners: readonly MarketingBanner[],
  history: BannerHistory,
): { banner?: MarketingBanner; newHistory: BannerHistory } {
  const lastShown = ({ id }: MarketingBanner) => history.lastIndexOf(id ?? '');
  const [banner] = [...banners].sort((a, b) => lastShown(a) - lastShown(b));
  if (!banner?.id) return { banner, newHistory: history };
  return { banner, newHistory: [...history.filter((id) => id !== banner.id), banner.id].slice(-HISTORY_LENGTH) };
}
