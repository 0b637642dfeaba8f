/*
 * Opens the investments profile hub with a parameter that asks for its profile editor.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

export const openProfileEditor = () =>
  NavigationService.navigateWithParams(Routes.InvestmentsProfileHub, { autoOpenProfileEditor: true });
