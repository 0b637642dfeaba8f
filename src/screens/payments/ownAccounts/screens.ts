/*
 * Gathers the stack and its pages under their route names, the same keys that feature.ts lists.
 * That module reaches this one through a dynamic import, so the pages load apart from the
 * feature's definition. A new route needs an entry in both.
 */
import { OwnAccountTransferConfirmationScreen } from './OwnAccountTransferConfirmationScreen';
import { OwnAccountTransferFailScreen } from './OwnAccountTransferFailScreen';
import { OwnAccountTransferFromAccountScreen } from './OwnAccountTransferFromAccountScreen';
import { OwnAccountTransferInputScreen } from './OwnAccountTransferInputScreen';
import { OwnAccountTransferStack } from './OwnAccountTransferStack';
import { OwnAccountTransferToAccountScreen } from './OwnAccountTransferToAccountScreen';

export const screens = {
  OwnAccountTransferStack,
  OwnAccountTransferFromAccount: OwnAccountTransferFromAccountScreen,
  OwnAccountTransferToAccount: OwnAccountTransferToAccountScreen,
  OwnAccountTransferInput: OwnAccountTransferInputScreen,
  OwnAccountTransferConfirmation: OwnAccountTransferConfirmationScreen,
  OwnAccountTransferFail: OwnAccountTransferFailScreen,
};
