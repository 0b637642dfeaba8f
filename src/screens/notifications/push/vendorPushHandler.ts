import { config } from '#/core/config/config';
import { loadLinkRouter } from '#/core/links/loadLinkRouter';
import type { NotificationHandler } from '../notificationsSlice';

// The marketing services have no codes of their own: after their prefix comes a link of the app.
const SFMC_PREFIX = `SFMC_${config.appScheme}`;
const MOENGAGE_PREFIX = `MOENGAGE_${config.appScheme}`;

export const isSFMCMessageCode = (code = ''): boolean => code.startsWith(SFMC_PREFIX);

export const isMoEngageMessageCode = (code = ''): boolean => code.startsWith(MOENGAGE_PREFIX);

export const isVendorMessageCode = (code?: string): boolean => isSFMCMessageCode(code) || isMoEngageMessageCode(code);

export const vendorPushHandler: NotificationHandler =
  ({ messageCode = '', data = {} }) =>
  async (dispatch) => {
    const prefix = [SFMC_PREFIX, MOENGAGE_PREFIX].find((known) => messageCode.startsWith(known)) ?? '';
    const { handleLinkEvent } = await loadLinkRouter();
    await handleLinkEvent({ url: messageCode.slice(prefix.length) }, dispatch, new Map(Object.entries(data)));
  };
