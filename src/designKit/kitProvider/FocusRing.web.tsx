import { useEffect } from 'react';
import { Colors } from '#/designKit/colors/Colors';
import { pressMainButton } from '#/platform/keyboard/browser/pressMainButton';
import { scrollPage } from '#/platform/keyboard/browser/scrollPage';

/** Keeps the focused control from under the floating bars. */
const CLEAR_OF_BARS = 112;

const CHOICES = 'div:is([role="radio"], [role="checkbox"], [role="switch"], [role="tab"]):not([aria-disabled="true"])';

// Two rings, so that one of them shows on any ground. Text fields draw their own focus.
// The offset has no specificity: a row whose card would cut the ring off draws it inside with `outlineOffset`.
const RULE = `
#root :focus-visible:not(input, textarea, [tabindex="-1"]) {
  outline: 2px solid ${Colors.Primary.brand};
  box-shadow: 0 0 0 2px ${Colors.Primary.white};
}
:where(#root :focus-visible) {
  outline-offset: 2px;
  scroll-margin-block: ${CLEAR_OF_BARS}px;
}`;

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

/** Marks whatever control the keyboard has reached, and lets keys choose, scroll and send as on any other page. */
export function FocusRing() {
  useEffect(() => {
    const listeners = new AbortController();
    const { signal } = listeners;
    for (const act of [chooseWithSpace, moveChoice]) window.addEventListener('keydown', act, { signal });
    // Text inputs and dialogs keep their keys from bubbling.
    for (const act of [scrollPage, pressMainButton]) window.addEventListener('keydown', act, { signal, capture: true });
    return () => listeners.abort();
  }, []);

  return (
    <style href="focus-ring" precedence="default">
      {RULE}
    </style>
  );
}
