/*
 * The two keys after the spread win over whatever `deployed` returns.
 */
import { deployed } from './deployed';
import type { Config } from './types';

export const prod = (): Config => ({ ...deployed('prod'), envName: 'prod', allowStandIns: false });
