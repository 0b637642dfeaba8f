import type { ComponentType } from 'react';
import type { Feature } from '#/core/features/feature';
import { getFeatures } from '#/core/features/registry';
import { type LazyScreen, lazyScreen } from './lazyScreen';
import { type RouteDefinition, type RouteName, type StackName, SwitchRoutes } from './routes';

export interface RegisteredRoute extends Omit<RouteDefinition<RouteName>, 'load'> {
  name: string;
  Screen: LazyScreen<object>;
}

interface RouteTable {
  routes: Map<string, RegisteredRoute>;
  stacks: Map<string, LazyScreen<object>>;
}

function screenOf(feature: Feature, load: () => Promise<unknown>) {
  // The record's type has matched each screen to its route's parameters, which the navigator then hands it.
  return lazyScreen(async () => (await Promise.all([load(), feature.texts?.()]))[0] as ComponentType<object>);
}

function addOnce<Value>(table: Map<string, Value>, name: string, value: Value) {
  if (table.has(name)) throw new Error(`Two features register "${name}".`);
  table.set(name, value);
}

const tables = new WeakMap<readonly Feature[], RouteTable>();

function getTable(): RouteTable {
  const features = getFeatures();
  const known = tables.get(features);
  if (known) return known;

  const table: RouteTable = { routes: new Map(), stacks: new Map() };
  for (const feature of features) {
    for (const [name, load] of Object.entries(feature.stacks ?? {}))
      addOnce(table.stacks, name, screenOf(feature, load));
    for (const [name, { load, ...route }] of Object.entries(feature.routes ?? {})) {
      addOnce(table.routes, name, { ...route, name, Screen: screenOf(feature, load) });
    }
  }
  tables.set(features, table);
  return table;
}

export function getRoutesOfStack(stack: StackName): RegisteredRoute[] {
  return [...getTable().routes.values()].filter(({ stacks = [SwitchRoutes.LoggedInStack] }) =>
    stacks === 'all' ? stack in SwitchRoutes : stacks.includes(stack),
  );
}

export function getTopLevelStack(name: SwitchRoutes): LazyScreen<object> | undefined {
  return getTable().stacks.get(name);
}

/** Fetches the code of screens that are likely to come next. A failure shows when the screen is opened. */
export async function preloadScreens(...names: StackName[]): Promise<void> {
  const { routes, stacks } = getTable();
  await Promise.allSettled(names.map((name) => (stacks.get(name) ?? routes.get(name)?.Screen)?.preload()));
}
