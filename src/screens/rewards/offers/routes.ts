/*
 * Declares the routes for the enrolment steps and for the details of an offer. Screens are loaded
 * by dynamic import when their loader runs, and not together with this module.
 */
import { StackNavigationAnimationTypes } from '#/core/navigation/navigationAnimation';
import type { StackParams } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';

/**
 * Merges the parameters into the shared interface, so that navigating to the details is
 * type-checked for an offerId.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    KivPicksEnrolmentStack: StackParams<'KivPicksEnrolmentIntro' | 'KivPicksEnrolmentTnC'>;
    KivPicksEnrolmentIntro: undefined;
    KivPicksEnrolmentTnC: undefined;
    MastercardOfferDetailScreen: { offerId: string };
  }
}

const step = { stacks: ['KivPicksEnrolmentStack'], animation: StackNavigationAnimationTypes.SlideFromBottom } as const;

export const offerRoutes = {
  ...routesOf(async () => (await import('./enrolment/screens')).screens, {
    KivPicksEnrolmentStack: {},
    KivPicksEnrolmentIntro: step,
    KivPicksEnrolmentTnC: step,
  }),
  MastercardOfferDetailScreen: {
    load: async () => (await import('./detail/MastercardOfferDetailScreen')).MastercardOfferDetailScreen,
  },
};
