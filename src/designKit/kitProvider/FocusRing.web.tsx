import { useEffect } from 'react';
import { Colors } from '#/designKit/colors/Colors';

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

/** Marks whatever control the keyboard has reached, and lets Space choose it. */
export function FocusRing() {
  useEffect(() => {
    window.addEventListener('keydown', chooseWithSpace);
    return () => window.removeEventListener('keydown', chooseWithSpace);
  }, []);

  return (
    <style href="focus-ring" precedence="default">
      {RULE}
    </style>
  );
}
