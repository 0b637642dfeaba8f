/** A hand that only presses moves the mouse by less. */
const DRAG_START = 5;
/** Of a page's width: who has dragged that far means the next page. */
const PAGE_TURN = 0.15;
const TURN_DURATION = 500;

/** Lets a mouse drag `row`. One that snaps to its pages is let go on a page. */
export function dragByMouse(row: HTMLElement, signal: AbortSignal): void {
  let grip: { x: number; scrollLeft: number } | undefined;
  let wasDragged = false;
  let hasPages: boolean | undefined;
  let snapTimer: ReturnType<typeof setTimeout> | undefined;

  function grab({ clientX }: PointerEvent) {
    grip = { x: clientX, scrollLeft: row.scrollLeft };
    wasDragged = false;
    hasPages ??= getComputedStyle(row).scrollSnapType !== 'none';
  }

  function move({ pointerType, pointerId, buttons, clientX }: PointerEvent) {
    if (pointerType !== 'mouse') return;
    if (buttons !== 1) grip = undefined;
    if (!grip) return;
    const distance = clientX - grip.x;
    if (!wasDragged && (Math.abs(distance) < DRAG_START || row.scrollWidth <= row.clientWidth)) return;
    wasDragged = true;
    row.setPointerCapture(pointerId);
    clearTimeout(snapTimer);
    // Pages that snap would not move before their half.
    if (hasPages) row.style.scrollSnapType = 'none';
    row.scrollLeft = grip.scrollLeft - distance;
  }

  function turnPage() {
    if (!grip || !hasPages) return;
    const towards = Math.sign(row.scrollLeft - grip.scrollLeft);
    const page = Math.round(row.scrollLeft / row.clientWidth + towards * (0.5 - PAGE_TURN));
    const isCalm = window.matchMedia('(prefers-reduced-motion: reduce)').matches;
    row.scrollBy({ left: page * row.clientWidth - row.scrollLeft, behavior: isCalm ? 'instant' : 'smooth' });
    snapTimer = setTimeout(() => row.style.removeProperty('scroll-snap-type'), TURN_DURATION);
  }

  /** Keys press too, but without a place. */
  function dropPressOfDrag(event: MouseEvent) {
    if (!wasDragged || event.detail === 0) return;
    event.preventDefault();
    event.stopPropagation();
  }

  row.addEventListener('pointerdown', grab, { signal });
  row.addEventListener('pointermove', move, { signal });
  row.addEventListener('lostpointercapture', turnPage, { signal });
  row.addEventListener('click', dropPressOfDrag, { signal, capture: true });
}
