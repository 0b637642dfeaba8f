import { PLAIN_GROUND } from '../../accessibility/browser/arrival';

const KEYS = new Set([' ', 'ArrowDown', 'ArrowUp', 'End', 'Home', 'PageDown', 'PageUp']);

const canScroll = (element: Element) =>
  element.scrollHeight > element.clientHeight + 1 && /auto|scroll/.test(getComputedStyle(element).overflowY);

function isInsideScroller(element: Element | null): boolean {
  return element !== null && (canScroll(element) || isInsideScroller(element.parentElement));
}

/**
 * A page that has just come in has the focus on its outer box, and one that a bar has opened leaves it on the bar. From
 * there the browser scrolls nothing, so the focus moves to what scrolls in front before the key takes effect.
 */
export function scrollPage({ key, altKey, ctrlKey, metaKey }: KeyboardEvent): void {
  if (!KEYS.has(key) || altKey || ctrlKey || metaKey) return;
  const focused = document.activeElement ?? document.body;
  const isOnControl = !focused.matches(PLAIN_GROUND);
  // Space presses a control, and only plain buttons and links leave the other keys alone.
  if (isOnControl && (key === ' ' || !focused.matches('button, a'))) return;
  if (isInsideScroller(focused)) return;

  const page = document.elementsFromPoint(innerWidth / 2, innerHeight / 2).find(canScroll);
  if (!(page instanceof HTMLElement)) return;
  // A text that Tab reaches has a stop of its own, and shows its ring.
  if (!page.hasAttribute('tabindex')) {
    page.tabIndex = -1;
    page.style.outline = 'none';
  }
  page.focus({ preventScroll: true });
}
