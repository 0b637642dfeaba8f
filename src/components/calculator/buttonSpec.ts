/*
 * Describes the keys of the keypad and what each one sends when pressed.
 */
import type { ImageType } from '#/designKit/theme/ImageType';
import type { Operator } from './arithmetic';

/**
 * The delete key declares an absent `value`, so `key.value` can be read on any key before its type
 * is checked.
 */
export type CalculatorKey =
  { type: 'number'; value: string } | { type: 'symbol'; value: Operator } | { type: 'delete'; value?: undefined };

export type ButtonSpec = CalculatorKey & { image?: ImageType };

const numbers = (...values: string[]) => values.map((value): ButtonSpec => ({ type: 'number', value }));

/**
 * Rows run from top to bottom and keys from left to right, as drawn. The dot counts as a number
 * key.
 */
export const BUTTON_SPEC: readonly (readonly ButtonSpec[])[] = [
  [...numbers('1', '2', '3'), { type: 'symbol', value: '/', image: 'divide' }],
  [...numbers('4', '5', '6'), { type: 'symbol', value: '*', image: 'multiply' }],
  [...numbers('7', '8', '9'), { type: 'symbol', value: '-', image: 'minus' }],
  [...numbers('.', '0'), { type: 'delete', image: 'backspace' }, { type: 'symbol', value: '+', image: 'plus' }],
];
