import { deployed } from './deployed';
import type { Config } from './types';

export const stg = (): Config => ({ ...deployed('stg'), envName: 'stg', allowStandIns: true });
