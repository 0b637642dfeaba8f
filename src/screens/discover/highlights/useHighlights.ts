import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useFPSRegistered } from '#/domain/payments/fps/useFPSRegistered';
import { formatHighlightItem, HighlightSlug } from './formatHighlightItem';
import { useHighlightsQuery } from './highlights.generated';
import { useCardActivated } from './useCardActivated';

/** The highlights that still have something to tell this customer. */
export function useHighlights() {
  const isCardActivated = useCardActivated();
  const { fpsRegistered } = useFPSRegistered();
  const { data, ...status } = useQueryState(useHighlightsQuery({ variables: useContentVariables() }), (answer) =>
    answer.contentfulDiscoverHighlightCollection?.items.flatMap((item) => (item ? [formatHighlightItem(item)] : [])),
  );
  const done: Partial<Record<string, boolean>> = {
    [HighlightSlug.ActivateCard]: isCardActivated,
    [HighlightSlug.RegisterFPS]: fpsRegistered,
  };
  return { highlights: data?.filter(({ slug }) => !done[slug]) ?? [], ...status };
}

export function useHighlight(slug: string) {
  const { data, ...status } = useQueryState(
    useHighlightsQuery({ variables: { slug, ...useContentVariables() }, skip: !slug }),
    (answer) => answer.contentfulDiscoverHighlightCollection?.items.find(Boolean),
  );
  return { highlight: data && formatHighlightItem(data), ...status };
}
