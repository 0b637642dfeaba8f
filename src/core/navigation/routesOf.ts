import type { ComponentType } from 'react';
import type { RouteDefinition, RouteName, ScreenProps } from './routes';

type Screens<Names extends RouteName> = { [Name in Names]: ComponentType<ScreenProps<Name>> };
type Routes<Names extends RouteName> = { [Name in Names]: RouteDefinition<Name> };

/** The routes of a flow, whose screens arrive together: one loader, and no wait between its pages. */
export function routesOf<Names extends RouteName>(
  loadScreens: () => Promise<Screens<NoInfer<Names>>>,
  placements: Record<Names, Omit<RouteDefinition<RouteName>, 'load'>>,
): Routes<Names> {
  const routes: Partial<Routes<Names>> = {};
  for (const name in placements) {
    Object.assign(routes, { [name]: { ...placements[name], load: async () => (await loadScreens())[name] } });
  }
  // The loop has given every name its route.
  return routes as Routes<Names>;
}
