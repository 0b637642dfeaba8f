import { useGroundColors } from '#/designKit/styleThemes/ground';

/** Milliseconds that the highlight takes to cross a skeleton once. */
export const ANIMATION_DURATION = 1400;

/** The highlight lightens a shape; at full strength it would cut a hole into it on a white card. */
export const HIGHLIGHT_OPACITY = 0.45;

export interface ShimmerProps {
  duration?: number;
  primaryColor?: string;
  secondaryColor?: string;
}

export function useShimmerColors({ primaryColor, secondaryColor }: ShimmerProps) {
  const { line, shimmer } = useGroundColors();
  return { primaryColor: primaryColor ?? line, secondaryColor: secondaryColor ?? shimmer };
}
