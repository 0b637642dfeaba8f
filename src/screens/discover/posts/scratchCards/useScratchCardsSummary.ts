/*
 * Wraps the two generated queries so that callers get the useful part of each answer under data.
 * The types of the options are derived from the generated hooks and follow them.
 */
import {
  useGetScratchCardCampaignMetadataByIdQuery,
  useScratchCardsQuery,
} from '#/domain/rewards/scratchCards/scratchCards.generated';
import { summarise } from '#/domain/rewards/scratchCards/summary';

type QueryOptions = Parameters<typeof useScratchCardsQuery>[0];

/**
 * Any error turns data into null, even if some cards arrived, so no totals are built from a
 * partial answer.
 */
export function useScratchCardsSummary(options?: QueryOptions) {
  const { loading, error, data, refetch } = useScratchCardsQuery(options);
  return { loading, error, refetch, data: data && !error ? summarise(data.scratchCards) : null };
}

type MetadataOptions = Parameters<typeof useGetScratchCardCampaignMetadataByIdQuery>[0];

/**
 * Unlike the summary, this keeps data that comes with an error. A null campaign becomes undefined.
 */
export function useScratchCardsCampaignMetadata(options?: MetadataOptions) {
  const { loading, error, data, refetch } = useGetScratchCardCampaignMetadataByIdQuery(options);
  return { loading, error, refetch, data: data?.getScratchCardCampaignMetadataById ?? undefined };
}

/** Nothing uses it yet. */
export type ScratchCardsCampaignMetadata = NonNullable<ReturnType<typeof useScratchCardsCampaignMetadata>['data']>;
