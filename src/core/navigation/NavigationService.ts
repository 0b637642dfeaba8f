import {
  CommonActions,
  createNavigationContainerRef,
  DrawerActions,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { getFeatures, hasAllFeatures, loadFeatures } from '#/core/features/registry';
import { afterPaint } from '#/platform/frame/afterPaint';
import type { NavigationAnimationParam } from './navigationAnimation';
import { type ParamsOf, type RouteArguments, type RouteName, Routes } from './routes';

type FrontRoute = { name: string; params?: object; state?: NavigationState | PartialState<NavigationState> };

export const navigationRef = createNavigationContainerRef<ParamListBase>();

function dispatch(action: NavigationAction) {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

/** Before a login most features are absent. One of their routes opens when they have arrived and the stacks hold them. */
function open(route: RouteName, getAction: () => NavigationAction) {
  if (hasAllFeatures() || getFeatures().some(({ routes }) => routes?.[route])) return dispatch(getAction());
  const from = getCurrentRouteName();
  void loadFeatures()
    .then(afterPaint)
    .then(() => getCurrentRouteName() === from && dispatch(getAction()));
}

const HOW_IT_OPENS: readonly string[] = ['navAnimation', 'isUnasked'] satisfies (keyof NavigationAnimationParam)[];

/** What the parameters ask for. Neither how it opens nor a function, which each press makes anew, is part of it. */
const describeRequest = (params: object = {}) =>
  JSON.stringify(params, (key, value: unknown) => (HOW_IT_OPENS.includes(key) ? undefined : value));

let isUnasked = false;

const withOrigin = (params: object | undefined): object | undefined => (isUnasked ? { ...params, isUnasked } : params);

/** For a page that the customer has not asked for: it takes no press before they can have read it. */
function openByItself(openPage: () => void): void {
  isUnasked = true;
  try {
    openPage();
  } finally {
    isUnasked = false;
  }
}

/** Whether the customer has gone on from the page of a flow that is asked for. A second one would stand in their flow. */
function hasGoneOnFrom({ screen }: { screen?: string } = {}, { state }: FrontRoute): boolean {
  const inner = state?.routes[state.index ?? 0];
  return screen !== undefined && inner !== undefined && inner.name !== screen;
}

/**
 * Other parameters are another page: it opens above the one in front, which keeps what the customer has entered there.
 * Routes with `takesNewParams` are told what is asked of them instead.
 */
function opening(route: RouteName, params: object | undefined) {
  return () => {
    const front = getFrontWhere(route);
    const isAnother =
      front?.name === route &&
      (describeRequest(front.params) !== describeRequest(params) || hasGoneOnFrom(params, front)) &&
      !getFeatures().some(({ routes }) => routes?.[route]?.takesNewParams);
    return isAnother ? StackActions.push(route, params) : CommonActions.navigate(route, params);
  };
}

function getCurrentRouteName(): string | undefined {
  return navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
}

/** Whether the customer is being asked to approve a purchase, for which they have two minutes. */
const isApproving = () => getCurrentRouteName() === Routes.RdxOobVerification;

/** Another one after a logout. */
const getLogin = () => (navigationRef.isReady() ? navigationRef.getRootState()?.routes[0]?.key : undefined);

/**
 * For what opens by itself: runs at once, or when the approval that is in front has gone. A logout ends the wait, and
 * so does the returned function.
 */
function afterApproval(work: () => void): () => void {
  if (!isApproving()) {
    work();
    return () => {};
  }
  const login = getLogin();
  const stopListening = navigationRef.addListener('state', () => {
    if (isApproving()) return;
    stopListening();
    if (getLogin() === login) work();
  });
  return stopListening;
}

function canGoBack(): boolean {
  return navigationRef.isReady() && navigationRef.canGoBack();
}

const getRunningState = (): NavigationState | PartialState<NavigationState> | undefined =>
  navigationRef.isReady() ? navigationRef.getRootState() : undefined;

/** What is in front in the innermost navigator that has the route, which is the one that would open it. */
function getFrontWhere(route: RouteName) {
  let front: FrontRoute | undefined;
  for (let state = getRunningState(); state; state = state.routes[state.index ?? 0]?.state) {
    if (state.routeNames?.includes(route)) front = state.routes[state.index ?? 0];
  }
  return front;
}

/** Whether the route is in front, or lies below what is. */
function isOpen(route: RouteName): boolean {
  for (let state = getRunningState(); state; state = state.routes[state.index ?? 0]?.state) {
    if (state.routes.some(({ name }) => name === route)) return true;
  }
  return false;
}

/** Runs when the customer has left the open route. The returned function ends the wait. */
function afterLeaving(route: RouteName, work: () => void): () => void {
  const stopListening = navigationRef.addListener('state', () => {
    if (isOpen(route)) return;
    stopListening();
    work();
  });
  return stopListening;
}

/** Whether one of the navigators around the current screen has the route. */
function canOpen(route: string): boolean {
  for (let state = getRunningState(); state; state = state.routes[state.index ?? 0]?.state) {
    if (state.routeNames?.includes(route)) return true;
  }
  return false;
}

/** Navigation by route name, from screens and from asynchronous actions alike. */
export const NavigationService = {
  /** The answer that leads there may come late, so the page leaves an approval in front. */
  navigateWithParams<Name extends RouteName>(...[route, params]: RouteArguments<Name>) {
    const given = withOrigin(params);
    afterApproval(() => open(route, opening(route, given)));
  },

  /** For what the customer opens from outside the screens, whatever is in front. */
  navigateAtOnce<Name extends RouteName>(...[route, params]: RouteArguments<Name>) {
    open(route, opening(route, params));
  },

  /** Does nothing while the route is already the current one. */
  navigateIfNecessary<Name extends RouteName>(...[route, params]: RouteArguments<Name>) {
    const given = withOrigin(params);
    afterApproval(() => {
      if (getCurrentRouteName() !== route) open(route, opening(route, given));
    });
  },

  push<Name extends RouteName>(...[route, params]: RouteArguments<Name>) {
    const given = withOrigin(params);
    open(route, () => StackActions.push(route, given));
  },

  replace<Name extends RouteName>(...[route, params]: RouteArguments<Name>) {
    open(route, () => StackActions.replace(route, params));
  },

  pop(count = 1) {
    dispatch(StackActions.pop(count));
  },

  /** Goes back to the route, which keeps the parameters that it has. */
  popTo<Name extends RouteName>(route: Name, params?: Partial<ParamsOf<Name>>) {
    dispatch(StackActions.popTo(route, params, { merge: true }));
  },

  popToTop() {
    if (canGoBack()) dispatch(StackActions.popToTop());
  },

  /** Closes what the innermost flow has opened after its first screen, and nothing beneath the flow. */
  popToFlowStart() {
    let state = getRunningState();
    for (let inner = state; inner; inner = inner.routes[inner.index ?? 0]?.state) state = inner;
    if (state?.index) dispatch({ ...StackActions.popToTop(), target: state.key });
  },

  goBack() {
    if (canGoBack()) navigationRef.goBack();
  },

  openDrawer: () => dispatch(DrawerActions.openDrawer()),
  closeDrawer: () => dispatch(DrawerActions.closeDrawer()),

  openByItself,
  afterApproval,
  afterLeaving,
  canGoBack,
  canOpen,
  getCurrentRouteName,
  getLogin,
  isApproving,
  isOpen,
};
