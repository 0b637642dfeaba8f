/*
 * Reads the highlights from Contentful and drops those whose task the customer has already done,
 * judged by card activation and FPS registration. The list hook holds everything back while it
 * waits for those two answers; the hook for a single highlight applies no such filter.
 */
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { useContentVariables } from '#/core/content/useContentVariables';
import { needsNoCatch, useQueryState } from '#/core/graphql/useQueryState';
import { useFPSRegistered } from '#/domain/payments/fps/useFPSRegistered';
import { formatHighlightItem, HighlightSlug } from './formatHighlightItem';
import { useHighlightsQuery } from './highlights.generated';
import { useCardActivated } from './useCardActivated';

/** The highlights that still have something to tell this customer. */
export function useHighlights() {
  const card = useCardActivated();
  const { fpsRegistered, isKnown: isFpsKnown } = useFPSRegistered();
  // One that shows late would push the others.
  const isWaiting = useBriefWait(card.isLoading || !isFpsKnown);
  const { data, ...status } = useQueryState(useHighlightsQuery({ variables: useContentVariables() }), (answer) =>
    answer.contentfulDiscoverHighlightCollection?.items.flatMap((item) => (item ? [formatHighlightItem(item)] : [])),
  );
  // Slugs without an entry here read as undefined, so they stay in the list. With an activated
  // card and no FPS registration, only the ActivateCard highlight goes.
  const done: Partial<Record<string, boolean>> = {
    [HighlightSlug.ActivateCard]: card.isCardActivated,
    [HighlightSlug.RegisterFPS]: fpsRegistered,
  };
  const highlights = isWaiting ? [] : (data?.filter(({ slug }) => !done[slug]) ?? []);
  return {
    highlights,
    ...status,
    isLoading: status.isLoading || isWaiting,
    refetch: () => needsNoCatch(Promise.all([status.refetch(), card.refetch()])),
  };
}

/**
 * An empty slug skips the query. Otherwise the first non-null item of the answer is taken.
 */
export function useHighlight(slug: string) {
  const { data, ...status } = useQueryState(
    useHighlightsQuery({ variables: { slug, ...useContentVariables() }, skip: !slug }),
    (answer) => answer.contentfulDiscoverHighlightCollection?.items.find(Boolean),
  );
  return { highlight: data && formatHighlightItem(data), ...status };
}
