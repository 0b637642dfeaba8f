/*
 * Reduces the limit from the server to three plain numbers for the slider and the warnings.
 */
import type { RemainingExposureLimitFragment } from '#/domain/investments/virtualAssets/virtualAssets.generated';

/** In dollars: the app never offers more, whatever a profile allows. */
export const MAXIMUM_CRYPTO_LIMIT = 130_000;

/**
 * Partial and nullable, so callers can pass query data before it has arrived.
 */
type Limit = Partial<RemainingExposureLimitFragment> | null | undefined;

/**
 * A missing amount becomes 0. The cap applies to the maximum alone: 200,000 becomes 130,000, while
 * 80,000 stays.
 */
export function useCryptoLimit(limit: Limit) {
  return {
    minimumCryptoLimit: limit?.minimumExposureLimitPreviewUsd?.amount ?? 0,
    maximumCryptoLimit: Math.min(limit?.exposureLimitPreviewUsd?.amount ?? 0, MAXIMUM_CRYPTO_LIMIT),
    defaultTargetCryptoLimit: limit?.unlockedExposureLimitPreviewUsd?.amount ?? 0,
  };
}
