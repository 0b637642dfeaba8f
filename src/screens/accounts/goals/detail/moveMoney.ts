/*
 * Opens the transfer flow with the goal already filled in on one side, so the customer has just
 * the other account to choose.
 */
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { Goal } from './useGoal';

const sideOf = (id: string) => ({ id, currency: CurrencyCode.HKD });

export function moveMoneyIn({ id }: Goal) {
  NavigationService.navigateWithParams(Routes.OwnAccountTransferStack, {
    screen: 'OwnAccountTransferFromAccount',
    params: { to: sideOf(id) },
  });
}

/**
 * Mirrors moveMoneyIn: the goal is the source, so the flow starts at choosing where to.
 */
export function moveMoneyOut({ id }: Goal) {
  NavigationService.navigateWithParams(Routes.OwnAccountTransferStack, {
    screen: 'OwnAccountTransferToAccount',
    params: { from: sideOf(id) },
  });
}
