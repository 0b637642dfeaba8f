import type { VirtualAssetExposurePreviewInput } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useVirtualAssetExposurePreviewQuery } from '#/domain/investments/virtualAssets/virtualAssets.generated';

/** The limit that these answers would lead to. One that is left out counts as the customer last gave it. */
export const useExposureLimitPreview = (input: VirtualAssetExposurePreviewInput, { skip = false } = {}) =>
  useQueryState(
    useVirtualAssetExposurePreviewQuery({ variables: { input }, fetchPolicy: 'network-only', skip }),
    ({ virtualAssetExposurePreview }) => virtualAssetExposurePreview,
  );
