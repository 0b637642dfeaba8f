/*
 * Bundles link navigation and push-link handling as the router that the links feature imports on
 * demand.
 */
import type { LinkRouter } from '#/core/links/loadLinkRouter';
import { handleLinkEvent } from './customLinks';
import { getLinkNavigation } from './openFromOutside';

export const linkRouter: LinkRouter = { getLinkNavigation, handleLinkEvent };
