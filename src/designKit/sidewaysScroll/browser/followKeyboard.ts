/** For the focus ring, and for a glimpse of the card beside it. */
const ROOM = 24;

/** Scrolls `row` to the card that the keyboard reaches: a browser leaves it cut off once 32 points of it show. */
export function followKeyboard(row: HTMLElement): () => void {
  function showWhole({ target }: FocusEvent) {
    if (!(target instanceof Element) || target === row || !target.matches(':focus-visible')) return;
    const [frame, card] = [row.getBoundingClientRect(), target.getBoundingClientRect()];
    const before = card.left - ROOM - frame.left;
    const after = card.right + ROOM - frame.right;
    if (before < 0) row.scrollLeft += before;
    else if (after > 0) row.scrollLeft += Math.min(before, after);
  }

  row.addEventListener('focusin', showWhole);
  return () => row.removeEventListener('focusin', showWhole);
}
