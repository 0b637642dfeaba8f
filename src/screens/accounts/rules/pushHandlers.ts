/*
 * Answers the push by opening the menu for adding money.
 */
import { Routes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';

export const savingRuleInsufficientBalanceHandler: PushHandler = (_, { open }) => open(Routes.AddMoneyModal);
