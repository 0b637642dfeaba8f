import { useFrameSize } from '#/platform/frame/useFrameSize';
import { MAX_TEXT_GROWTH } from './textGrowth';

/** By how much texts are larger than their font says, for what is measured in lines. */
export function useTextGrowth(): number {
  return Math.min(useFrameSize().fontScale, MAX_TEXT_GROWTH);
}
