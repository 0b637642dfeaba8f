import { dragByMouse } from './dragByMouse';

/** Where a row stands in its parent, and on which sides some of it lies outside. */
export interface RowView {
  left: number;
  right: number;
  middle: number;
  hasBefore: boolean;
  hasAfter: boolean;
}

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

  function move({ pointerType }: PointerEvent) {
    if (pointerType !== 'mouse') return;
    isOver = true;
    show(look(row));
  }

  function leave() {
    isOver = false;
    show(undefined);
  }

  dragByMouse(row, signal);
  frame.addEventListener('pointermove', move, { signal });
  frame.addEventListener('pointerleave', leave, { signal });
  row.addEventListener('scroll', () => isOver && show(look(row)), { signal });
  return () => listeners.abort();
}
