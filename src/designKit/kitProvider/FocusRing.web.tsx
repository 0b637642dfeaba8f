import { Colors } from '#/designKit/colors/Colors';

// Two rings, so that one of them shows on any ground. Text fields draw their own focus.
// The offset has no specificity: a row whose card would cut the ring off draws it inside with `outlineOffset`.
const RULE = `
#root :focus-visible:not(input, textarea, [tabindex="-1"]) {
  outline: 2px solid ${Colors.Primary.brand};
  box-shadow: 0 0 0 2px ${Colors.Primary.white};
}
:where(#root :focus-visible) {
  outline-offset: 2px;
}`;

/** Marks whatever control the keyboard has reached. */
export function FocusRing() {
  return (
    <style href="focus-ring" precedence="default">
      {RULE}
    </style>
  );
}
