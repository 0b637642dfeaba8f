import type { Decimal } from 'decimal.js';
import { toCents } from '../frame/toCents.ts';

const LEVY_RATE = '0.001';

/** What the Insurance Authority takes on top of a premium. */
export const levyOn = (premium: Decimal) => toCents(premium.times(LEVY_RATE));
