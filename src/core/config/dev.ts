import { adjustEventTokens } from './adjustEventTokens';
import { localBankUrl } from './localBankUrl';
import { endpoints, linksOf, shared } from './shared';
import type { Config } from './types';

const links = linksOf('prod');

export const dev = (): Config => ({
  ...shared,
  ...links.own,
  ...endpoints({ api: localBankUrl, identity: localBankUrl }),
  envName: 'dev',
  allowStandIns: true,
  investments: { isIpoEditOrderEnabled: true },
  adjust: {
    appToken: 'local',
    appSecret: { enableAppSecret: false, secretId: '', info1: '', info2: '', info3: '', info4: '' },
    enableDebugLogging: true,
    events: adjustEventTokens,
    ...links.adjust,
  },
  ...globalThis.kivConfigOverrides,
});
