/*
 * Turns help centre articles from the GraphQL answer into fully filled feature items, and groups
 * those items into sections for display. Missing fields get defaults in one place, so the later
 * steps need no null checks. Placeholder items have the same shape as real ones, so a loading list
 * passes through the same grouping as a loaded one.
 */
import { GradientsMainTypes } from '#/designKit/colors/Gradients';
import type { HelpArticleSummaryFragment } from './articles.generated';

export type HelpCentreFeatureItem = {
  contentfulId: string;
  title: string;
  slug: string;
  category: string;
  hasVideo: boolean;
  chatWithCsIsEnabled: boolean;
  gradient: GradientsMainTypes;
};

/** One category, in rows of two. */
export type HelpCentreFeatureSection = { key: string; title: string; data: HelpCentreFeatureItem[][] };

export const HelpCentreFeatureItemsQueryLimit = { ALL: 0, FIRST_FEW: 5 } as const;

/**
 * A null article gives an item of defaults. The gradient name must match a value of
 * GradientsMainTypes, otherwise S4BlueGreen is used.
 */
export const toFeatureItem = (article: HelpArticleSummaryFragment | null): HelpCentreFeatureItem => ({
  contentfulId: article?.sys.id ?? '',
  title: article?.title ?? '',
  slug: article?.slug ?? '',
  category: article?.category ?? '',
  hasVideo: article?.hasVideo ?? false,
  chatWithCsIsEnabled: article?.chatWithCsIsEnabled ?? false,
  gradient:
    Object.values(GradientsMainTypes).find((name) => name === article?.backgroundGradient) ??
    GradientsMainTypes.S4BlueGreen,
});

const EMPTY_HELP_CENTRE_FEATURE = toFeatureItem(null);

/**
 * Numbered ids keep the five copies distinct.
 */
const PLACEHOLDERS = Array.from({ length: HelpCentreFeatureItemsQueryLimit.FIRST_FEW }, (_, index) => ({
  ...EMPTY_HELP_CENTRE_FEATURE,
  contentfulId: `placeholder_${index}`,
}));

/**
 * An error wins over loading, and loading wins over any data already there.
 */
export function getFeatureSectionDisplayData(data: HelpCentreFeatureItem[], loading: boolean, hasError: boolean) {
  if (hasError) return [];
  return loading ? PLACEHOLDERS : data;
}

export function groupHelpCentreItems(items: readonly HelpCentreFeatureItem[] = []): HelpCentreFeatureSection[] {
  // A Set keeps insertion order, so sections follow the first appearance of each category.
  return [...new Set(items.map(({ category }) => category))].map((category) => {
    const members = items.filter((item) => item.category === category);
    // Each even index starts a row: five members give rows from 0, 2 and 4, holding 2, 2 and 1
    // items.
    const data = members.flatMap((_, index) => (index % 2 === 0 ? [members.slice(index, index + 2)] : []));
    return { key: category, title: category, data };
  });
}
