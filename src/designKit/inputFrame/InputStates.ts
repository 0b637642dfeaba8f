/**
 * Derives a field's state from focus and value; focus wins, so a filled field being edited is
 * TYPING.
 */
export const InputStates = { INACTIVE: 'INACTIVE', TYPING: 'TYPING', TYPED: 'TYPED' } as const;
export type InputStates = keyof typeof InputStates;

export function getInputState(isFocused: boolean, hasValue: boolean): InputStates {
  if (isFocused) return InputStates.TYPING;
  return hasValue ? InputStates.TYPED : InputStates.INACTIVE;
}
