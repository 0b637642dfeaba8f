/** Where a row stands in its parent, and on which sides some of it lies outside. */
export interface RowView {
  left: number;
  right: number;
  middle: number;
  hasBefore: boolean;
  hasAfter: boolean;
}

/** A hand that only presses moves the mouse by less. */
const DRAG_START = 5;

function look({ offsetLeft, offsetTop, offsetWidth, offsetHeight, scrollLeft, scrollWidth }: HTMLElement): RowView {
  return {
    left: offsetLeft,
    right: offsetLeft + offsetWidth,
    middle: offsetTop + offsetHeight / 2,
    hasBefore: scrollLeft > 1,
    hasAfter: scrollLeft + offsetWidth < scrollWidth - 1,
  };
}

/** Lets a mouse drag `row`, and shows what it can reach for as long as it is over `frame`, which holds the row. */
export function followMouse(frame: HTMLElement, row: HTMLElement, show: (view?: RowView) => void): () => void {
  const listeners = new AbortController();
  const { signal } = listeners;
  let isOver = false;
  let grip: { x: number; scrollLeft: number } | undefined;
  let wasDragged = false;

  function grab({ clientX }: PointerEvent) {
    grip = { x: clientX, scrollLeft: row.scrollLeft };
    wasDragged = false;
  }

  function move({ pointerType, pointerId, buttons, clientX }: PointerEvent) {
    if (pointerType !== 'mouse') return;
    isOver = true;
    show(look(row));
    if (buttons !== 1) grip = undefined;
    if (!grip) return;
    const distance = clientX - grip.x;
    if (!wasDragged && (Math.abs(distance) < DRAG_START || row.scrollWidth <= row.clientWidth)) return;
    wasDragged = true;
    row.setPointerCapture(pointerId);
    row.scrollLeft = grip.scrollLeft - distance;
  }

  function leave() {
    isOver = false;
    show(undefined);
  }

  /** Keys press too, but without a place. */
  function dropPressOfDrag(event: MouseEvent) {
    if (!wasDragged || event.detail === 0) return;
    event.preventDefault();
    event.stopPropagation();
  }

  row.addEventListener('pointerdown', grab, { signal });
  frame.addEventListener('pointermove', move, { signal });
  frame.addEventListener('pointerleave', leave, { signal });
  row.addEventListener('scroll', () => isOver && show(look(row)), { signal });
  row.addEventListener('click', dropPressOfDrag, { signal, capture: true });
  return () => listeners.abort();
}
