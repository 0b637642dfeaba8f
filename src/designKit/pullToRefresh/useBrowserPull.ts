import { type TouchEvent, useRef, useState, type WheelEvent } from 'react';

const TOUCH_DISTANCE = 90;
const WHEEL_DISTANCE = 400;
/** A pause this long ends one turn of the wheel, with the glide after it. */
const WHEEL_PAUSE_MS = 250;

/** Whether nothing between the pointer and the container is scrolled. Sheets rendered elsewhere never count. */
function isAtTop({ target, currentTarget }: TouchEvent | WheelEvent): boolean {
  let element = target instanceof Element ? target : null;
  for (; element && element !== currentTarget; element = element.parentElement) {
    if (element.scrollTop > 0) return false;
  }
  return element !== null;
}

/** Pulling with a finger, or scrolling on past the top. Only a gesture that begins at the top counts. */
export function useBrowserPull(onPull: () => void) {
  const [progress, setProgress] = useState(0);
  // A quick finger lifts before its last move has been rendered, so the release cannot go by `progress`.
  const touchStart = useRef<{ x: number; y: number; isFarEnough?: boolean }>(undefined);
  const wheel = useRef<{ distance?: number; timer?: ReturnType<typeof setTimeout> }>({});

  const cancelTouch = () => {
    touchStart.current = undefined;
    setProgress(0);
  };

  const handlers = {
    onTouchStart(event: TouchEvent) {
      const touch = event.touches[0];
      touchStart.current = touch && isAtTop(event) ? { x: touch.clientX, y: touch.clientY } : undefined;
    },
    onTouchMove(event: TouchEvent) {
      const touch = event.touches[0];
      if (!touch || !touchStart.current) return;
      const down = touch.clientY - touchStart.current.y;
      const sideways = Math.abs(touch.clientX - touchStart.current.x);
      const pulled = down > sideways && isAtTop(event) ? Math.min(1, down / TOUCH_DISTANCE) : 0;
      touchStart.current.isFarEnough = pulled === 1;
      setProgress(pulled);
    },
    onTouchEnd() {
      if (touchStart.current?.isFarEnough) onPull();
      cancelTouch();
    },
    onTouchCancel: cancelTouch,
    onWheel(event: WheelEvent) {
      const turn = wheel.current;
      if (turn.timer === undefined && isAtTop(event)) turn.distance = 0;
      clearTimeout(turn.timer);
      turn.timer = setTimeout(() => {
        wheel.current = {};
        setProgress(0);
      }, WHEEL_PAUSE_MS);
      if (turn.distance === undefined) return;

      const distance = turn.distance - event.deltaY;
      const isPulling = distance >= 0 && distance < WHEEL_DISTANCE;
      turn.distance = isPulling ? distance : undefined;
      setProgress(isPulling ? distance / WHEEL_DISTANCE : 0);
      if (distance >= WHEEL_DISTANCE) onPull();
    },
  };

  return { progress, handlers };
}
