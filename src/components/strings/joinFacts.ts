import { NO_BREAK_SPACE } from '../numbers/money';

/** "Teacher · 5 to 9 years". Where the line breaks, the dot stays at its end. */
export const joinFacts = (facts: readonly (string | null | undefined)[]) =>
  facts.filter(Boolean).join(`${NO_BREAK_SPACE}· `);
