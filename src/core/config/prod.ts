import { deployed } from './deployed';
import type { Config } from './types';

export const prod = (): Config => ({ ...deployed(), envName: 'prod', allowStandIns: false });
