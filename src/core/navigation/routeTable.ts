import type { ComponentType } from 'react';
import type { Feature } from '#/core/features/feature';
import { findInFeatures, getFeatures } from '#/core/features/registry';
import { type LazyScreen, lazyScreen } from './lazyScreen';
import { type RouteDefinition, type RouteName, type StackName, SwitchRoutes } from './routes';

interface RegisteredRoute extends Omit<RouteDefinition<RouteName>, 'load' | 'prefetch' | 'isHeavy' | 'idParam'> {
  name: string;
  idParam?: string;
  Screen: LazyScreen<object>;
}

async function loadScreen(feature: Feature, load: () => Promise<unknown>) {
  // The record's type has matched each screen to its route's parameters, which the navigator then hands it.
  return (await Promise.all([load(), feature.texts?.()]))[0] as ComponentType<object>;
}

// Made once each: a screen that became another component would lose its state when more features arrive.
const routesByFeature = new WeakMap<Feature, RegisteredRoute[]>();
const topLevelStacks = new Map<SwitchRoutes, LazyScreen<object>>();

function getRoutesOf(feature: Feature): RegisteredRoute[] {
  const routes =
    routesByFeature.get(feature) ??
    Object.entries(feature.routes ?? {}).map(([name, { load, prefetch, isHeavy, ...route }]) => ({
      ...route,
      name,
      Screen: lazyScreen(() => loadScreen(feature, load), { prefetch, isHeavy }),
    }));
  routesByFeature.set(feature, routes);
  return routes;
}

export function getRoutesOfStack(stack: StackName, features = getFeatures()): RegisteredRoute[] {
  return features
    .flatMap(getRoutesOf)
    .filter(({ stacks = [SwitchRoutes.LoggedInStack] }) =>
      stacks === 'all' ? stack in SwitchRoutes : stacks.includes(stack),
    );
}

async function loadTopLevelStack(name: SwitchRoutes) {
  const owner = await findInFeatures((feature) => feature.stacks?.[name] && feature);
  const load = owner?.stacks?.[name];
  if (!load) throw new Error(`No feature shows the stack "${name}".`);
  return loadScreen(owner, load);
}

export function getTopLevelStack(name: SwitchRoutes): LazyScreen<object> {
  const stack = topLevelStacks.get(name) ?? lazyScreen(() => loadTopLevelStack(name));
  topLevelStacks.set(name, stack);
  return stack;
}

const isTopLevel = (name: StackName): name is SwitchRoutes => name in SwitchRoutes;

async function preloadScreen(name: StackName) {
  const Screen = isTopLevel(name)
    ? getTopLevelStack(name)
    : await findInFeatures((feature) => getRoutesOf(feature).find((route) => route.name === name)?.Screen);
  await Screen?.preload();
}

/** Fetches the code of screens that are likely to come next. A failure shows when the screen is opened. */
export async function preloadScreens(...names: StackName[]): Promise<void> {
  await Promise.allSettled(names.map(preloadScreen));
}
