import type { CustomerFlagTest } from '#/core/flags/isCustomerFeatureFlagEnabled';
import type { RouteArguments, RouteName } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';
import type { DeeplinkTypes } from './linkTypes';

export type LinkParams = Readonly<Record<string, string | undefined>>;

/** How a link moves through the app. It refuses what a mandatory task forbids. */
export type LinkNavigation = {
  open<Name extends RouteName>(...target: RouteArguments<Name>): void;
  navigateToDashboard(): void;
};

/** A link, as the feature that it is meant for receives it. All of it comes from outside and may be anything. */
export type FeatureLink = LinkNavigation & {
  hostname: string;
  path: string;
  params: LinkParams;
  isFlagEnabled: CustomerFlagTest;
};

/** A host of the app's scheme, or one of the kinds of link on the bank's web domain. */
export type LinkKind = DeeplinkTypes | 'promotions' | 'appToAppPayment' | 'consentAuthorisation' | 'consentReturn';

/** Acts at once, or answers with an asynchronous action that is then dispatched. */
// biome-ignore lint/suspicious/noConfusingVoidType: a handler need not answer
export type LinkHandler = (link: FeatureLink) => AppThunk<unknown> | boolean | void;

declare module '#/core/features/feature' {
  interface Feature {
    links?: { [Kind in LinkKind]?: () => Promise<LinkHandler> };
  }
}
