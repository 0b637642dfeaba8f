import { chooseModule } from '#/platform/standIns/chooseModule';
import { createIdentityCheckStandIn } from './standIn/createIdentityCheckStandIn';
import type { IdentityCheckModule } from './types';

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    identityCheck: IdentityCheckModule;
  }
}

export const identityCheck = chooseModule('identityCheck', () => createIdentityCheckStandIn());
