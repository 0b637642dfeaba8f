/*
 * Lays an invisible slider over the chart in a browser and turns pointers and keys into cursor
 * positions. Pointer events keep one point index per pointer id and hand the indexes to
 * `placePointers`, while keys go through `useSteppedCursor`, which holds its own index. Both write
 * to the same `pointers`, so the latest event decides what is shown.
 */
import type { CSSProperties, FocusEvent, KeyboardEvent, PointerEvent } from 'react';
import { useRef } from 'react';
import { type ChartScrubberProps, findNearestIndex, placePointers } from './scrubbing';
import { useSteppedCursor } from './useSteppedCursor';

const PAGES = 10;

// Sideways a finger scrubs, up and down it scrolls the page.
const surface: CSSProperties = {
  position: 'absolute',
  inset: 0,
  cursor: 'crosshair',
  touchAction: 'pan-y',
  // The only name that Safari knows.
  WebkitUserSelect: 'none',
  pointerEvents: 'auto',
  outlineOffset: -2,
};

export function ChartScrubber(props: ChartScrubberProps) {
  const { pathResponse, pointers, label } = props;
  const cursor = useSteppedCursor(props);
  // A Map keeps insertion order, and a new index for a known id keeps its place, so a moving
  // finger stays with its own cursor. Once the first finger lifts, the second one moves up to the
  // first cursor.
  const indexByPointerId = useRef(new Map<number, number>());

  // `clientX` counts from the viewport's edge, so the element's own left edge is taken off to get
  // a place on the chart. It also serves moves without a press, so a hovering mouse scrubs too.
  function follow({ currentTarget, clientX, pointerId }: PointerEvent<HTMLElement>) {
    indexByPointerId.current.set(
      pointerId,
      findNearestIndex(pathResponse, clientX - currentTarget.getBoundingClientRect().left),
    );
    placePointers(pointers, pathResponse, [...indexByPointerId.current.values()]);
  }
  function release({ pointerId }: PointerEvent) {
    indexByPointerId.current.delete(pointerId);
    placePointers(pointers, pathResponse, [...indexByPointerId.current.values()]);
  }
  // A press focuses the element as well. Without this check it would pull the cursor from the
  // pressed point to the stepped one.
  function showOnKeyboardFocus({ currentTarget }: FocusEvent<HTMLElement>) {
    if (currentTarget.matches(':focus-visible')) cursor.moveTo(cursor.index);
  }
  function step(event: KeyboardEvent) {
    const { index, last } = cursor;
    // Rounded up, so that a page is at least one point on short lines: a `last` of 25 gives 3, and
    // 4 gives 1.
    const page = Math.ceil(last / PAGES);
    // Targets may lie outside the line, such as -1 from the first point, because `moveTo` clamps
    // them.
    const targets: Record<string, number> = {
      ArrowLeft: index - 1,
      ArrowDown: index - 1,
      ArrowRight: index + 1,
      ArrowUp: index + 1,
      PageDown: index - page,
      PageUp: index + page,
      Home: 0,
      End: last,
    };
    const target = targets[event.key];
    // Other keys, such as Tab, keep their normal effect. Only the handled ones are stopped from
    // scrolling the page.
    if (target === undefined) return;
    event.preventDefault();
    cursor.moveTo(target);
  }

  return (
    <div
      role="slider"
      tabIndex={0}
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={cursor.last}
      aria-valuenow={cursor.index}
      aria-valuetext={cursor.description}
      style={surface}
      onPointerDown={follow}
      onPointerMove={follow}
      onPointerLeave={release}
      onPointerCancel={release}
      onFocus={showOnKeyboardFocus}
      onBlur={cursor.hide}
      onKeyDown={step}
    />
  );
}
