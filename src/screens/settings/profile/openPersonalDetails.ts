/*
 * Opens the personal details for a push message, whose content it ignores.
 */
import { Routes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';

export const openPersonalDetails: PushHandler = (_, { open }) => open(Routes.PersonalDetailsScreen);
