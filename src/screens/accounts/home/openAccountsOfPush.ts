import { Routes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';

export const openAccountsOfPush: PushHandler = (_, { open }) => open(Routes.AccountHome);
