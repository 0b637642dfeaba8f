import { config } from '#/core/config/config';
import type { AppThunk } from '#/core/state/types';
import { identityCheck } from '#/platform/identityCheck/identityCheck';
import type { IdentityCheckModule, ScanResult } from '#/platform/identityCheck/types';

export const initAndStartJumioSdk: IdentityCheckModule['jumio']['start'] = (session) =>
  identityCheck.jumio.start(session);

/** One scan under a reference of its own. It belongs to no customer, so the bank never hears of it. */
export const startJumioSdk =
  (start: typeof initAndStartJumioSdk, reference: string): AppThunk<Promise<ScanResult>> =>
  () =>
    start({ sdkToken: reference, dataCenter: new URL('/identity-check', config.contentUrl).href });
