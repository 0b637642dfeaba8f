import type { CustomerFlagTest } from '#/core/flags/isCustomerFeatureFlagEnabled';
import type { RouteArguments, RouteName } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';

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

/** Acts at once, or answers with an asynchronous action that is then dispatched. */
// biome-ignore lint/suspicious/noConfusingVoidType: a handler need not answer
export type LinkHandler = (link: FeatureLink) => AppThunk<unknown> | boolean | void;
