import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { NavigationAnimationParam, StackNavigationAnimationTypes } from './navigationAnimation';

/** The top-level stacks. The root shows one at a time, by `app.currentSwitchRoute`. */
export const SwitchRoutes = {
  Welcome: 'Welcome',
  LoginStack: 'LoginStack',
  SignupStack: 'SignupStack',
  DeviceRebindingStack: 'DeviceRebindingStack',
  LoggedInStack: 'LoggedInStack',
  VideoCallStack: 'VideoCallStack',
  OnboardingUnderReviewScreen: 'OnboardingUnderReviewScreen',
  AccountClosedScreen: 'AccountClosedScreen',
  OnboardingIneligibleEnd: 'OnboardingIneligibleEnd',
  OnboardingRetryApplicationScreen: 'OnboardingRetryApplicationScreen',
  OnboardingWaitingScreen: 'OnboardingWaitingScreen',
  OnboardingWaitWithInvestScreen: 'OnboardingWaitWithInvestScreen',
  OnboardingSuccessStack: 'OnboardingSuccessStack',
  LoanOnboardingCreditFetchWaitingScreen: 'LoanOnboardingCreditFetchWaitingScreen',
  LoanPostOnboardingStack: 'LoanPostOnboardingStack',
} as const;
export type SwitchRoutes = (typeof SwitchRoutes)[keyof typeof SwitchRoutes];

/** Every feature adds its routes here: name to parameters, `undefined` for none. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface RouteParams {}
export type RouteName = keyof RouteParams;

/** `Routes.CardHub` is "CardHub", for exactly the names that `RouteParams` declares. */
export const Routes = new Proxy({}, { get: (_, name) => name }) as { readonly [Name in RouteName]: Name };

/** Where parameters are optional, the animation may come alone: each of the others then reads as undefined. */
type WithAnimation<Params, Given = Exclude<Params, undefined>> = Params extends undefined
  ? (NavigationAnimationParam & ([Given] extends [never] ? unknown : { [Key in keyof Given]?: undefined })) | undefined
  : Params & NavigationAnimationParam;

export type ParamsOf<Name extends RouteName> = WithAnimation<RouteParams[Name]>;

/** A route's name with its parameters, which may be left out where the route needs none. */
export type RouteArguments<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [route: Name, params?: ParamsOf<Name>]
  : [route: Name, params: ParamsOf<Name>];

/** The parameters of a route that is a stack of its own: which of its screens to start on. */
export type StackParams<Screen extends RouteName> =
  { [Name in Screen]: { screen: Name; params?: ParamsOf<Name> } }[Screen] | undefined;

export interface ScreenProps<Name extends RouteName> {
  route: { key: string; name: Name; params: ParamsOf<Name> };
}

export type StackName = SwitchRoutes | RouteName;

export interface RouteDefinition<Name extends RouteName> {
  load: () => Promise<ComponentType<ScreenProps<Name>>>;
  /** Starts the screen's first queries when it is opened before its code has arrived. It must not await their answers. */
  prefetch?: () => Promise<void>;
  /** The screen takes long to draw, so that its bar is shown first. */
  isHeavy?: boolean;
  /** The stacks that hold the route: `LoggedInStack` when left out, "all" for every top-level stack. */
  stacks?: readonly StackName[] | 'all';
  animation?: StackNavigationAnimationTypes;
  /** The parameter that tells two of these screens apart: another one then opens above, and the same comes to the front. */
  idParam?: keyof NonNullable<ParamsOf<Name>> & string;
  /** The open screen follows other parameters by itself. Without this they open another one above it. */
  takesNewParams?: boolean;
  options?: NativeStackNavigationOptions;
}
