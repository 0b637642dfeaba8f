import { Routes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';

export const priceAlertPushHandler: PushHandler = ({ data }, { open }) =>
  open(Routes.ForeignExchangeRateDetail, {
    initBuyCurrency: data?.buyCurrency ?? '',
    initSellCurrency: data?.sellCurrency ?? '',
    showExchangeButton: true,
  });

export const limitOrderPushHandler: PushHandler = ({ data }, { open }) =>
  data?.id ? open(Routes.ForeignExchangeLimitOrderDetail, { id: data.id }) : open(Routes.ForeignExchangeLimitOrderList);

export const recurringOrderPushHandler: PushHandler = ({ data }, { open }) =>
  data?.id
    ? open(Routes.ForeignExchangeRecurringOrderDetail, { id: data.id })
    : open(Routes.ForeignExchangeRecurringOrderList);
