/*
 * Opens the statement stack at its list screen, with no params for the list.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

export function navigateToCasaStatementsScreen() {
  NavigationService.navigateWithParams(Routes.StatementStack, { screen: 'StatementList' });
}
