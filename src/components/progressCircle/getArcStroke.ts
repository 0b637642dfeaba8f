/** The dash that draws a progress. Its round ends count towards its length, so 97 % still shows a gap. */
export function getArcStroke(progress: number, circumference: number, strokeWidth: number) {
  'worklet';
  // Also catches not-a-number, from a goal of 0.
  if (!(progress > 0)) return { strokeDashoffset: circumference, strokeOpacity: 0 };
  const length = progress >= 1 ? circumference : Math.max(progress * circumference - strokeWidth, 0.01);
  return { strokeDashoffset: circumference - length, strokeOpacity: 1 };
}
