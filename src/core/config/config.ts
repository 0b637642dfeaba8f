import { dev } from './dev';
import { prod } from './prod';
import { stg } from './stg';
import type { Config, EnvName } from './types';

const environments: Record<string, (() => Config) | undefined> = { dev, stg, prod };

/** A release must name its environment, or a forgotten setting would ship the developer login. */
export function loadConfig(name = __DEV__ ? 'dev' : ''): Config {
  const load = environments[name];
  if (!load) throw new Error(`EXPO_PUBLIC_APP_ENV is "${name}", but must be "dev", "stg" or "prod".`);
  const loaded = load();
  if (loaded.envName === 'prod' && loaded.enableActionLogger) {
    throw new Error('enableActionLogger must be off in a production build.');
  }
  return loaded;
}

export const config: Readonly<Config> = loadConfig(process.env.EXPO_PUBLIC_APP_ENV);

export const APP_ENV = config.envName === 'stg' || config.envName === 'prod' ? config.envName : 'dev';

const DEVELOPMENT_NAMES: readonly EnvName[] = ['dev', 'test', 'local'];

/** Stricter than `APP_ENV`, which also takes unknown names for "dev": this one opens developer-only doors. */
export const IS_DEVELOPMENT_BUILD = DEVELOPMENT_NAMES.includes(config.envName);

export const DEFAULT_IP = '0.0.0.0';
