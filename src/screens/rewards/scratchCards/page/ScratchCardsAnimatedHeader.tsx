/*
 * Presets the rewards header with the scratch card animation; props are spread last, so a caller's
 * lottieSrc wins.
 */
import type { ComponentProps } from 'react';
import { animations } from '#/assets/animations/animations';
import { RewardsAnimatedHeader } from '../../RewardsAnimatedHeader';

export const ScratchCardsAnimatedHeader = (props: ComponentProps<typeof RewardsAnimatedHeader>) => (
  <RewardsAnimatedHeader lottieSrc={animations.scratchCards} {...props} />
);
