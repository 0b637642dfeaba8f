import { useGetCustomerRecommendationSegmentQuery } from '#/domain/content/banners/banners.generated';

type RecommendationSegment = { recommendationSegment: string | null; rank: number | null };

const rankOf = ({ rank }: RecommendationSegment) => rank ?? Number.MAX_SAFE_INTEGER;

/** The groups to which the bank counts the customer, the best fitting first. */
export function useGetCustomerRecommendationSegments(skip = false) {
  const { data, loading, error } = useGetCustomerRecommendationSegmentQuery({ skip });
  const segments = (data?.customerSegmentRecommendation?.items ?? []).filter((item) => item !== null);
  return { segments: segments.sort((a, b) => rankOf(a) - rankOf(b)), isLoading: loading, hasError: Boolean(error) };
}

/** Lets through what is meant for everybody, or for one of these segments. */
export const getFilterBySegmentOffsets =
  (segments: readonly RecommendationSegment[]) =>
  ({ segment }: { segment: string | null }): boolean =>
    !segment || segments.some(({ recommendationSegment }) => recommendationSegment === segment);
