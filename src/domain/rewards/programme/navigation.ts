/*
 * Wraps the routes of three reward screens in functions, so callers needn't know route names or
 * params.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

/**
 * The callback travels as a route param, undefined when left out.
 */
export const navigateToCVP3Selection = (onDismiss?: () => void) =>
  NavigationService.navigateWithParams(Routes.CVP3Selection, { onDismiss });

export const navigateToSpendingBenefit = () => NavigationService.navigateWithParams(Routes.CashbackSpendingBenefit);

export const navigateToCVP3SpendingReward = () => NavigationService.navigateWithParams(Routes.CVP3SpendingReward);
