import { PLAIN_GROUND } from '../../accessibility/browser/arrival';

/** A second press that comes sooner belongs to the first, and must not press what has come in since. */
const DOUBLE_PRESS_INTERVAL = 350;

let lastPress = Number.NEGATIVE_INFINITY;
let leftField: HTMLInputElement | undefined;

/** The one nearest to the field, inside the dialog or page that has both. */
function findMainButton(around: Element | null): HTMLElement | undefined {
  if (!around) return undefined;
  const buttons = [...around.querySelectorAll<HTMLElement>('[data-main]')];
  const button = buttons.find((each) => each.checkVisibility() && !each.closest('[inert]'));
  return button ?? (around.role === 'dialog' ? undefined : findMainButton(around.parentElement));
}

/** Whoever types on after Enter, as when an amount was too small, means the same field. */
export function returnToField({ key, altKey, ctrlKey, metaKey }: KeyboardEvent): void {
  const isTyped = key === 'Backspace' || (key.length === 1 && key !== ' ');
  if (!isTyped || altKey || ctrlKey || metaKey) return;
  if (document.activeElement?.matches(PLAIN_GROUND)) leftField?.focus();
}

/** Enter in a field does what the main button does, unless the field has a use for it. */
export function pressMainButton(event: KeyboardEvent): void {
  const { target: field, key, repeat, isComposing, keyCode, timeStamp } = event;
  // While Chinese is being typed, Enter only accepts the characters. Safari says so by the code alone.
  if (key !== 'Enter' || repeat || isComposing || keyCode === 229) return;
  if (!(field instanceof HTMLInputElement) || field.role === 'searchbox') return;
  const isDoublePress = timeStamp - lastPress < DOUBLE_PRESS_INTERVAL;
  lastPress = timeStamp;
  if (isDoublePress) return;

  setTimeout(() => {
    if (event.defaultPrevented) return;
    // A field may correct its value as it is left, as it is when a mouse presses the button.
    field.blur();
    leftField = field;
    setTimeout(() => findMainButton(field)?.click());
  });
}
