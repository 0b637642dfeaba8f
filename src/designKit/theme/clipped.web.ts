/** Unlike "hidden", "clip" is not scrolled by a control that takes the focus. React Native's types don't know it. */
export const CLIPPED = 'clip' as 'hidden';
