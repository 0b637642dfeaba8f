import { useEffect } from 'react';
import { Colors } from '#/designKit/colors/Colors';
import { hasRingRoom } from '#/platform/accessibility/browser/hasRingRoom';
import { pressMainButton, typeIntoField } from '#/platform/keyboard/browser/pressMainButton';
import { scrollPage } from '#/platform/keyboard/browser/scrollPage';

/** Keeps the focused control from under the floating bars. */
const CLEAR_OF_BARS = 112;

const CHOICES = 'div:is([role="radio"], [role="checkbox"], [role="switch"], [role="tab"]):not([aria-disabled="true"])';

/** Text fields draw their own focus. */
const RINGED = ':focus-visible:not(input, textarea, [tabindex="-1"])';

// Two rings, so that one of them shows on any ground. The offset has no specificity: a component may set its own.
const RULE = `
#root ${RINGED} {
  outline: 2px solid ${Colors.Primary.brand};
  box-shadow: 0 0 0 2px ${Colors.Primary.white};
}
#root [data-ring="inside"]${RINGED} {
  outline-offset: -2px;
}
#root :is(button, ${CHOICES})[data-ring="inside"]${RINGED}::after {
  content: "";
  position: absolute;
  inset: 0;
  z-index: 1;
  border-radius: inherit;
  box-shadow: inset 0 0 0 2px ${Colors.Primary.brand}, inset 0 0 0 4px ${Colors.Primary.white};
  pointer-events: none;
}
:where(#root :focus-visible) {
  outline-offset: 2px;
  scroll-margin-block: ${CLEAR_OF_BARS}px;
}`;

/** What would be cut off is drawn inside the control, and over the pictures that it holds. */
function placeRing({ target }: FocusEvent) {
  if (!(target instanceof HTMLElement) || !target.matches(RINGED)) return;
  if (hasRingRoom(target)) delete target.dataset.ring;
  else target.dataset.ring = 'inside';
}

/** A pressable answers to Space only as a button. */
function chooseWithSpace(event: KeyboardEvent) {
  const { target, key, defaultPrevented, repeat } = event;
  if (key !== ' ' || defaultPrevented || !(target instanceof HTMLElement) || !target.matches(CHOICES)) return;
  event.preventDefault();
  if (!repeat) target.click();
}

const STEPS: Record<string, number | undefined> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** As they stand on the screen: some rows run from right to left. */
function comparePlaces(one: Element, other: Element) {
  const [a, b] = [one.getBoundingClientRect(), other.getBoundingClientRect()];
  return a.bottom <= b.top || b.bottom <= a.top ? a.top - b.top : a.left - b.left;
}

/** Arrows go through a group of radio buttons and choose. In a drawer that would close it, so there they only move on. */
function moveChoice(event: KeyboardEvent) {
  const { target, key, defaultPrevented, altKey, ctrlKey, metaKey } = event;
  const step = STEPS[key];
  if (!step || defaultPrevented || altKey || ctrlKey || metaKey) return;
  if (!(target instanceof HTMLElement) || !target.matches('[role="radio"]')) return;
  const group = target.closest('[role="radiogroup"]');
  const choices = [...(group?.querySelectorAll<HTMLElement>('[role="radio"]:not([aria-disabled="true"])') ?? [])];
  choices.sort(comparePlaces);
  const next = choices.at((choices.indexOf(target) + step) % choices.length);
  if (!next || next === target) return;
  event.preventDefault();
  next.focus();
  if (!next.closest('[role="dialog"]')) next.click();
}

const isField = (target: EventTarget | null) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/** A mouse that slips while it presses something within marked text would drag that text along, and press nothing. */
function keepPress(event: DragEvent) {
  if (!isField(event.target)) event.preventDefault();
}

/** A browser may open a file or link that is dropped on the app, in the app's place. */
function refuseDrop(event: DragEvent) {
  const { dataTransfer, target } = event;
  if (!dataTransfer || (isField(target) && !dataTransfer.types.includes('Files'))) return;
  event.preventDefault();
  dataTransfer.dropEffect = 'none';
}

/** Marks whatever control the keyboard has reached, and lets keys choose, scroll and send as on any other page. */
export function FocusRing() {
  useEffect(() => {
    const listeners = new AbortController();
    const { signal } = listeners;
    window.addEventListener('focusin', placeRing, { signal });
    window.addEventListener('dragstart', keepPress, { signal });
    window.addEventListener('dragover', refuseDrop, { signal });
    for (const act of [chooseWithSpace, moveChoice]) window.addEventListener('keydown', act, { signal });
    // Text inputs keep their keys from bubbling.
    for (const act of [scrollPage, typeIntoField, pressMainButton]) {
      window.addEventListener('keydown', act, { signal, capture: true });
    }
    return () => listeners.abort();
  }, []);

  return (
    <style href="focus-ring" precedence="default">
      {RULE}
    </style>
  );
}
