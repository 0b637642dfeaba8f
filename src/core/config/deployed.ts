import { adjustEventTokens } from './adjustEventTokens';
import { endpoints, linksOf, shared } from './shared';
import type { Config } from './types';

// The bundler only fills in variables that are written out in full.
const variables = () => ({
  EXPO_PUBLIC_API_URL: process.env.EXPO_PUBLIC_API_URL,
  EXPO_PUBLIC_IDENTITY_URL: process.env.EXPO_PUBLIC_IDENTITY_URL,
  EXPO_PUBLIC_ADJUST_APP_TOKEN: process.env.EXPO_PUBLIC_ADJUST_APP_TOKEN,
  EXPO_PUBLIC_ADJUST_APP_SECRET: process.env.EXPO_PUBLIC_ADJUST_APP_SECRET,
});

function required(name: keyof ReturnType<typeof variables>): string {
  const value = variables()[name];
  if (!value) throw new Error(`The setting ${name} is missing. Set it in the environment of the build.`);
  return value;
}

/** What staging and production have in common: addresses and secrets come from the build's environment. */
export function deployed(environment: 'stg' | 'prod') {
  const urls = endpoints({ api: required('EXPO_PUBLIC_API_URL'), identity: required('EXPO_PUBLIC_IDENTITY_URL') });
  const appToken = required('EXPO_PUBLIC_ADJUST_APP_TOKEN');
  const [secretId, info1, info2, info3, info4] = required('EXPO_PUBLIC_ADJUST_APP_SECRET').split(',');
  if (!secretId || !info1 || !info2 || !info3 || !info4) {
    throw new Error('The setting EXPO_PUBLIC_ADJUST_APP_SECRET must hold five values, separated by commas.');
  }
  const links = linksOf(environment);
  return {
    ...shared,
    ...links.own,
    ...urls,
    adjust: {
      appToken,
      appSecret: { enableAppSecret: true, secretId, info1, info2, info3, info4 },
      enableDebugLogging: false,
      events: adjustEventTokens,
      ...links.adjust,
    },
  } satisfies Partial<Config>;
}
