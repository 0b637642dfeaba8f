import { adjustEventTokens } from './adjustEventTokens';
import { localBankUrl } from './localBankUrl';
import { adjustLinks, endpoints, shared } from './shared';
import type { Config } from './types';

export const dev = (): Config => ({
  ...shared,
  ...endpoints({ api: localBankUrl, identity: localBankUrl }),
  envName: 'dev',
  allowStandIns: true,
  investments: { isIpoEditOrderEnabled: true },
  adjust: {
    appToken: 'local',
    appSecret: { enableAppSecret: false, secretId: '', info1: '', info2: '', info3: '', info4: '' },
    enableDebugLogging: true,
    events: adjustEventTokens,
    ...adjustLinks,
  },
  ...globalThis.kivConfigOverrides,
});
