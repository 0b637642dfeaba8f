import type { SplashEntryFragment } from './splash.generated';

export type SplashScreenContent = {
  id: string;
  title: string;
  description: string;
  imageUri?: string;
  cta?: { label: string; link: string };
  /** How often it is shown in all, and how often in a row before the next one. */
  maxDisplayTimes: number;
  timesBeforeRotate: number;
};

export function mapToSplashScreen(entry: SplashEntryFragment): SplashScreenContent {
  const { id, title, description, image, ctaLabel, ctaLink, maxDisplayTimes, timesBeforeRotate } = entry;
  return {
    id,
    title,
    description: description ?? '',
    imageUri: image?.url,
    cta: ctaLabel && ctaLink ? { label: ctaLabel, link: ctaLink } : undefined,
    maxDisplayTimes,
    timesBeforeRotate,
  };
}
