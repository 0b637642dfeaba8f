/*
 * Moves the app to a route by calling its own navigation object, which is found in React's tree by
 * its `resetRoot` method.
 */
import type { Page } from '@playwright/test';
import { findInTree } from './reactTree.ts';

interface State {
  index?: number;
  routes: { name: string; state?: State }[];
}

interface Navigation {
  navigate(route: string, params?: object): void;
  getRootState(): State;
  resetRoot(state: State): void;
}

export const findNavigation = (page: Page) => findInTree<Navigation>(page, 'resetRoot');

export async function openRoute(page: Page, route: string, params?: object) {
  const navigation = await findNavigation(page);
  // Route and params are serialised into the browser, so params cannot carry functions.
  await navigation.evaluate((found, to) => found?.navigate(to.route, to.params), { route, params });
}
