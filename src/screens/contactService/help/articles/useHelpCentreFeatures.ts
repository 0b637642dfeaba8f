/*
 * Reads help centre articles for the current locale and returns them in plain shapes with loading,
 * error and refetch beside them. The sectioned hook builds on the item list hook and passes its
 * result through the display and grouping rules of featureItems. All the queries share one
 * cache-first policy, so an answer already in the cache is used before the network.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useLocale } from '#/core/texts/useLocale';
import { useGetHelpCentreFeatureItemsQuery, useGetHelpCentreFeatureQuery } from './articles.generated';
import {
  getFeatureSectionDisplayData,
  groupHelpCentreItems,
  HelpCentreFeatureItemsQueryLimit,
  toFeatureItem,
} from './featureItems';

const fetchPolicy = 'cache-first';

export function useHelpCentreFeatureItems(limit: number = HelpCentreFeatureItemsQueryLimit.FIRST_FEW) {
  // One list is asked for, which is why the selector below reads only items[0].
  const variables = { locale: useLocale(), helpCenterArticlesLimit: limit, helpCenterListLimit: 1 };
  const {
    data = [],
    isLoading,
    hasError,
    refetch,
  } = useQueryState(
    useGetHelpCentreFeatureItemsQuery({ variables, fetchPolicy }),
    (answer) => answer.contentfulListHelpCenterFeaturedCollection?.items[0]?.helpCenterArticlesCollection?.items,
  );
  return { data: data.map(toFeatureItem), loading: isLoading, hasError, refetch };
}

export function useSectionedHelpCentreFeatureItems() {
  // The flat data is taken out of the status, so callers get the sections in its place. While
  // loading, these are built from placeholders, and after an error there are none.
  const { data, ...status } = useHelpCentreFeatureItems(HelpCentreFeatureItemsQueryLimit.ALL);
  return {
    ...status,
    sections: groupHelpCentreItems(getFeatureSectionDisplayData(data, status.loading, status.hasError)),
  };
}

export function useHelpCentreFeature(id: string) {
  const { data, isLoading, hasError, refetch } = useQueryState(
    useGetHelpCentreFeatureQuery({ variables: { id, locale: useLocale() }, fetchPolicy }),
    (answer) => answer.contentfulHelpCenterArticle,
  );
  // A null section keeps its place in the order as an entry of defaults.
  const sections = (data?.helpCenterSectionsCollection?.items ?? []).map((section) => ({
    title: section?.title ?? '',
    content: section?.content ?? '',
  }));
  return { data: { contentfulId: data?.sys.id ?? '', sections }, loading: isLoading, hasError, refetch };
}
