import { addCommas } from '#/components/numbers/decimalText';
import { writeNumber } from '#/designKit/numericInput/numberText';
import { calculation, fixWithinRange, isDot, MAX_AMOUNT, OPERATORS, type Operator, toNumber } from './arithmetic';
import type { CalculatorKey } from './buttonSpec';

/** What has been keyed in. A further operator first works it out, so sums run from left to right. */
type Formula = Readonly<{ left: string; operator?: Operator; right: string; isGiven?: boolean }>;

/** An amount to begin with. The first digit takes its place, or 12 would become 12300 on the way to 300. */
export function formulaOf(amount: number | undefined, decimalPlaces: number): Formula {
  return { left: amount ? fixWithinRange(writeNumber(amount, decimalPlaces)) : '', right: '', isGiven: true };
}

/** An operand that is still missing is left out. */
function evaluate({ left, operator, right }: Formula, decimalPlaces: number): number {
  return operator && right ? calculation(left || '0', right, operator, decimalPlaces) : toNumber(left) || 0;
}

export function getResult(formula: Formula, decimalPlaces: number): number {
  return toNumber(fixWithinRange(String(evaluate(formula, decimalPlaces))));
}

export function writeFormula({ left, operator, right }: Formula): string {
  return operator ? `${addCommas(left || '0')} ${OPERATORS[operator]} ${addCommas(right)}`.trim() : '';
}

function append(operand: string, character: string, decimalPlaces: number): string {
  if (isDot(character)) return decimalPlaces === 0 || operand.includes('.') ? operand : `${operand || '0'}.`;
  const longer = (operand === '0' ? '' : operand) + character;
  const fits = (longer.split('.')[1] ?? '').length <= decimalPlaces && toNumber(longer) <= MAX_AMOUNT;
  return fits ? longer : operand;
}

export function pressKey(formula: Formula, key: CalculatorKey, decimalPlaces: number): Formula {
  const { left, operator, right, isGiven } = formula;
  switch (key.type) {
    case 'number': {
      if (operator) return { ...formula, right: append(right, key.value, decimalPlaces) };
      const typed = append(isGiven ? '' : left, key.value, decimalPlaces);
      return typed ? { left: typed, right } : formula;
    }
    case 'symbol': {
      // A subtotal may be negative: 100 - 300 + 500 is 300.
      const subtotal = Math.max(-MAX_AMOUNT, Math.min(evaluate(formula, decimalPlaces), MAX_AMOUNT));
      return { left: writeNumber(subtotal, decimalPlaces), operator: key.value, right: '' };
    }
    case 'delete':
      if (right) return { ...formula, right: right.slice(0, -1) };
      return {
        left: operator ? formulaOf(getResult(formula, decimalPlaces), decimalPlaces).left : left.slice(0, -1),
        right,
      };
  }
}
