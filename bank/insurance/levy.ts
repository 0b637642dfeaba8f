import type { Decimal } from 'decimal.js';
import { settled } from '../frame/rounding.ts';

const LEVY_RATE = '0.001';

/** What the Insurance Authority takes on top of a premium. */
export const levyOn = (premium: Decimal) => settled(premium.times(LEVY_RATE));
