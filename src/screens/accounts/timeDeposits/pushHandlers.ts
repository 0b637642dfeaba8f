/*
 * Opens the deposit named by a push's id on one of two detail screens; a push without an id opens
 * nothing.
 */
import { Routes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';

const openDepositAt =
  (screen: 'TimeDepositDetail' | 'TimeDepositDetailAutoRenew'): PushHandler =>
  ({ data }, { open }) => {
    if (data?.id) open(Routes.TimeDepositDetailStack, { screen, params: { id: data.id } });
  };

export const tdAccountOpenHandler = openDepositAt('TimeDepositDetail');

export const tdAutoRenewOpenHandler = openDepositAt('TimeDepositDetailAutoRenew');
