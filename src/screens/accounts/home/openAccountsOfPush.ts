/*
 * Push handlers that ignore the push itself and open a fixed route, the accounts home or the
 * shared one.
 */
import { Routes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';

export const openAccountsOfPush: PushHandler = (_, { open }) => open(Routes.AccountHome);

/** Invitations and requests stand there too. */
export const openSharedAccountsOfPush: PushHandler = (_, { open }) => open(Routes.SharedAccountHome);
