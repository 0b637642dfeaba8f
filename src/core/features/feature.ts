import type { Reducer } from '@reduxjs/toolkit';
import type { ComponentType } from 'react';
import type { RouteDefinition, RouteName, SwitchRoutes } from '#/core/navigation/routes';
import type { RootState } from '#/core/state/types';

/**
 * What a feature hands to the app. Apart from its reducers it holds functions that load things, so that
 * the start does not grow with the number of features. A layer that needs more of features (error
 * tables, link handlers, what a logout ends) adds its own field to this interface from its own file.
 */
export interface Feature {
  name: string;
  /** The top-level stacks that this feature shows. */
  stacks?: { [Name in SwitchRoutes]?: () => Promise<ComponentType> };
  routes?: { [Name in RouteName]?: RouteDefinition<Name> };
  reducers?: { [Key in keyof RootState]?: Reducer<RootState[Key]> };
  /** Slices that decide themselves what a logout resets. All others start afresh. */
  keepsStateAtLogout?: readonly (keyof RootState)[];
  /** Texts that no file names, such as those chosen by a server's value. They load with any of the routes. */
  texts?: () => Promise<unknown>;
}
