const NARROW_CHARACTERS = '.,() ';

/** Runs on the animation thread, where a text cannot be measured. */
export function getAndroidApproxTextWidth(
  text: string,
  fontSize: number,
  ordinaryRatio: number,
  narrowRatio: number,
): number {
  'worklet';
  let width = 0;
  for (const character of text) {
    width += fontSize * (NARROW_CHARACTERS.includes(character) ? narrowRatio : ordinaryRatio);
  }
  return width;
}
