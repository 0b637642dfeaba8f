/*
 * Gathers the views that AppProviders hands down through the core views context.
 */
import type { CoreViews } from '#/core/views/CoreViewsContext';
import { ErrorPopup } from './ErrorPopup';
import { PermissionRequestModal } from './PermissionRequestModal';

export const coreViews: CoreViews = { ErrorPopup, PermissionRequestModal };
