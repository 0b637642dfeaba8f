import { config } from '#/core/config/config';
import { isAdjustSchemaLink } from '#/core/device/isAdjustSchemaLink';
import { isSafeAddress } from '../codes/appToApp/isSafeAddress';

/** These run code, read files, make calls or start programs of the system. None is a merchant's. */
const SYSTEM_SCHEME =
  /^(javascript|vbscript|data|blob|about|view-source|file|content|intent|android-app|market|s?ftp|smb|wss?|tel(prompt)?|sms(to)?|mms(to)?|mailto|facetime.*|itms.*|app-settings|shortcuts|ms-.*|search(-ms)?)$/;

/** Any app can name a way back. It counts if it is an encrypted site or another app, and never leads into this one. */
export function readReturnAddress(callback = ''): string | undefined {
  const [, scheme, host] = /^([a-z][a-z\d+.-]*):\/\/([^/?#\s@\\]*)([/?#]\S*)?$/.exec(callback.toLowerCase()) ?? [];
  // Merchants without a way back write "null" into the address.
  if (!scheme || callback.includes('null') || SYSTEM_SCHEME.test(scheme)) return undefined;
  if (`${scheme}://` === config.appScheme || host === config.universalLinkHost || isAdjustSchemaLink(callback)) {
    return undefined;
  }
  return /^https?$/.test(scheme) && !isSafeAddress(callback) ? undefined : callback;
}
