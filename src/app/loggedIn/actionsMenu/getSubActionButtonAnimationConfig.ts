import { Theme } from '#/designKit/theme/Theme';
import { EASE_OUT } from '#/platform/animation/motion';

/** Milliseconds. */
const OPENING_SPEED = Theme.duration.calm;
const CLOSING_SPEED = Theme.duration.quick;
const EASING = EASE_OUT;

export const getSubActionButtonAnimationConfig = (isOpen: boolean) => ({
  toValue: isOpen ? 1 : 0,
  speed: isOpen ? OPENING_SPEED : CLOSING_SPEED,
  easing: EASING,
});
