import { PLAIN_GROUND } from '../../accessibility/browser/arrival';

/** A second press that comes sooner, with nothing typed in between, belongs to the first. */
const DOUBLE_PRESS_INTERVAL = 350;

type TextField = HTMLInputElement | HTMLTextAreaElement;

let lastPress = Number.NEGATIVE_INFINITY;
let pending: ReturnType<typeof setTimeout> | undefined;
let leftField: HTMLInputElement | undefined;
/** What the main button said when Enter was pressed there. */
let usedLabel: string | null | undefined;

const isWithinReach = (element: HTMLElement) => element.getClientRects().length > 0 && !element.closest('[inert]');

/** The one nearest to the field, inside the dialog or page that has both. */
function findMainButton(around: Element | null): HTMLElement | undefined {
  if (!around) return undefined;
  const button = [...around.querySelectorAll<HTMLElement>('[data-main]')].find(isWithinReach);
  return button ?? (around.matches('[role=dialog]') ? undefined : findMainButton(around.parentElement));
}

const isMarkingAll = ({ key, ctrlKey, metaKey }: KeyboardEvent) => (ctrlKey || metaKey) && key.toLowerCase() === 'a';

const isOnGround = () => document.activeElement?.matches(PLAIN_GROUND);

function isTyping({ key, altKey, ctrlKey, metaKey }: KeyboardEvent) {
  if (altKey) return false;
  // To mark it all and to paste.
  if (ctrlKey || metaKey) return /^[av]$/i.test(key);
  // A browser that fills in a field sends a key without a name.
  return key === 'Backspace' || /^[^ ]$/u.test(key);
}

/** The first field in front, if nothing stands there yet. */
function findWaitingField(): TextField | undefined {
  const first = [...document.querySelectorAll<TextField>('input, textarea')].find(isWithinReach);
  return first && !first.readOnly && first.value === '' ? first : undefined;
}

/**
 * Whoever types on after Enter, as when an amount was too small, means the same field, and takes back an Enter under way.
 * On a page that has just come in, the first key begins its first field.
 */
export function typeIntoField(event: KeyboardEvent): void {
  if (!isTyping(event)) return;
  clearTimeout(pending);
  lastPress = Number.NEGATIVE_INFINITY;
  if (!isOnGround()) return;
  if (leftField && isWithinReach(leftField)) leftField.focus();
  else if (!isMarkingAll(event)) findWaitingField()?.focus();
}

/**
 * Enter has left its field, but means it still when it is pressed again, as after an error or when the button was not
 * ready. It then does the same once more, and never what a button says that has taken the place of the first.
 */
function findLeftField(): HTMLInputElement | undefined {
  if (!leftField || !isOnGround() || !isWithinReach(leftField)) return undefined;
  return findMainButton(leftField)?.getAttribute('aria-label') === usedLabel ? leftField : undefined;
}

/** Enter in a field does what the main button does, unless the field has a use for it. */
export function pressMainButton(event: KeyboardEvent): void {
  const { target, key, repeat, isComposing, keyCode, timeStamp } = event;
  // While Chinese is being typed, Enter only accepts the characters. Safari says so by the code alone.
  if (key !== 'Enter' || isComposing || keyCode === 229) return;
  // The first may have been on a button that has brought in this field.
  const isSamePress = repeat || timeStamp - lastPress < DOUBLE_PRESS_INTERVAL;
  lastPress = timeStamp;
  if (isSamePress) {
    // Its text input would end the editing.
    if (target instanceof HTMLInputElement) event.stopPropagation();
    return;
  }
  const field = target instanceof HTMLInputElement ? target : findLeftField();
  if (!field || field.matches('[role=searchbox]')) return;

  leftField = field;
  // Chosen now, so that Enter never presses what comes in later, such as the button that sends an order.
  const button = findMainButton(field);
  usedLabel = button?.getAttribute('aria-label');
  pending = setTimeout(() => {
    if (event.defaultPrevented) return;
    // A field may correct its value as it is left, as it is when a mouse presses the button.
    field.blur();
    pending = setTimeout(() => {
      if (!button || !isWithinReach(button)) return;
      button.click();
      // A busy browser shows late what this brings in, and nobody has read it before.
      queueMicrotask(() => {
        lastPress = performance.now();
      });
    });
  });
}
