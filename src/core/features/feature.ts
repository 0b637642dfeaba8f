import type { Reducer } from '@reduxjs/toolkit';
import type { ComponentType } from 'react';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';
import type { ServerEventHandlers } from '#/core/events/ServerEvent';
import type { LinkHandler } from '#/core/links/FeatureLink';
import type { RouteDefinition, RouteName, SwitchRoutes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';
import type { AppDispatch, AppThunk, RootState } from '#/core/state/types';

type Load<Thing> = () => Promise<Thing>;

/**
 * What a feature hands to the app. Apart from its reducers it holds functions that load things. A field
 * that serves a single caller (the selfie's journeys, say) is added to this interface beside that caller.
 */
export interface Feature {
  name: string;

  /** The top-level stacks that this feature shows. */
  stacks?: { [Name in SwitchRoutes]?: Load<ComponentType> };
  routes?: { [Name in RouteName]?: RouteDefinition<Name> };

  reducers?: { [Key in keyof RootState]?: Reducer<RootState[Key]> };
  /** Slices that decide themselves what a logout resets. All others start afresh. */
  keepsStateAtLogout?: readonly (keyof RootState)[];

  /** Texts that no file names, such as those chosen by a server's value. They load with any of the routes. */
  texts?: Load<unknown>;
  /** The alerts for the feature's own error codes. */
  errors?: Load<TErrorsMap>;

  /** By the host of a link on the app's scheme, or by a `WebLinkKind`. */
  links?: Readonly<Record<string, Load<LinkHandler>>>;
  /** What opens a push message, by its message code. */
  push?: Readonly<Record<string, Load<PushHandler>>>;
  /** Handlers of server events that hold from a login on, whatever screen is open. */
  events?: Load<ServerEventHandlers>;
  /** Reads again what the feature's events keep up to date. The bank does not repeat those that were missed. */
  catchUp?: (dispatch: AppDispatch) => Promise<unknown>;

  /** For start features only: reads what the first screen shows. It runs when the phone's customer is known. */
  onStartUp?: Load<AppThunk<unknown>>;
  /** The last step of an active customer's login, before the home shows. */
  onLogin?: Load<AppThunk<unknown>>;
  /** Ends what the feature has running for the customer. Its slices are already reset by then. */
  onLogout?: Load<AppThunk<unknown>>;
  /** Deletes what the feature keeps of the customer outside the key-value storage. */
  onWipe?: Load<AppThunk<unknown>>;
}
