/** How far the focus ring reaches out of its control. */
const RING = 4;

const AXES = [
  {
    overflow: 'overflowX',
    start: 'left',
    end: 'right',
    border: 'clientLeft',
    moved: 'scrollLeft',
    size: 'scrollWidth',
  },
  { overflow: 'overflowY', start: 'top', end: 'bottom', border: 'clientTop', moved: 'scrollTop', size: 'scrollHeight' },
] as const;

/** False when a card, a row or the page around a control would cut its focus ring off, however far it is scrolled. */
export function hasRingRoom(control: HTMLElement): boolean {
  const place = control.getBoundingClientRect();
  return AXES.every(({ overflow, start, end, border, moved, size }) => {
    for (let box = control.parentElement; box; box = box.parentElement) {
      const kind = getComputedStyle(box)[overflow];
      if (kind === 'visible') continue;
      const origin = box.getBoundingClientRect()[start] + box[border] - box[moved];
      if (place[start] - RING < origin || place[end] + RING > origin + box[size]) return false;
      // The browser scrolls the control into sight, whatever lies further out.
      if (kind === 'auto' || kind === 'scroll') return true;
    }
    return true;
  });
}
