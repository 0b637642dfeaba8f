import { cardAnimations } from './cards.ts';
import type { Animation } from './compose.ts';
import { eSignatureTips, selfieGuide, sliderThumb } from './guides.ts';
import { christmasScratchCards, loanSuccess, referral, rewards, scratchCards, travel } from './scenes.ts';

type Animations = Record<string, Animation | Promise<Animation>>;

export const appAnimations: Animations = {
  ...cardAnimations,
  eSignatureTips,
  loanSuccess,
  rewards,
  scratchCards,
  selfieGuideEn: selfieGuide('en'),
  selfieGuideZh: selfieGuide('zh'),
  sliderThumb,
};

/** What the local bank's content service sends. */
export const contentAnimations: Animations = {
  'christmas-scratch-cards': christmasScratchCards,
  referral,
  travel,
};
