import { type IdentityCheckModule } from './types';
import { chooseModule } from '#/platform/standIns/chooseModule';
import { createIdentityCheckStandIn } from './standIn/createIdentityCheckStandIn';

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    identityCheck: IdentityCheckModule;
  }
}

export const identityCheck = chooseModule('identityCheck', () => createIdentityCheckStandIn());
