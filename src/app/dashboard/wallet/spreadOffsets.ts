/** How far down a card of My Wallet starts while the cards lie on one another. */
export function getBeforeSpreadCardOffset(index: number, step: number): number {
  'worklet';
  return index * step;
}

/** How far down it starts in the list. */
export function getAfterSpreadCardOffset(
  index: number,
  firstCardHeight: number,
  otherCardHeight: number,
  margin: number,
): number {
  'worklet';
  return index === 0 ? 0 : firstCardHeight + margin + (index - 1) * (otherCardHeight + margin);
}
