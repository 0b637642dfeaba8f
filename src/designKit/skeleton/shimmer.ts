import { useGroundColors } from '#/designKit/styleThemes/ground';

/** Milliseconds that the highlight takes to cross a skeleton once. */
export const ANIMATION_DURATION = 1400;

export interface ShimmerProps {
  duration?: number;
  primaryColor?: string;
  secondaryColor?: string;
}

export function useShimmerColors({ primaryColor, secondaryColor }: ShimmerProps) {
  const { line, shimmer } = useGroundColors();
  return { primaryColor: primaryColor ?? line, secondaryColor: secondaryColor ?? shimmer };
}
