/*
 * Registers the insurance screens and deep links as one feature. Screens and the link handler sit
 * behind dynamic imports, so their modules are imported when a loader runs and not when the
 * feature is registered. The route names are also merged into the shared RouteParams type, which
 * ties each name to the parameters it takes.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import { InsuranceDeeplinkTypes } from './InsuranceDeeplinkTypes';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    InsuranceProductDetailsScreen: undefined;
    InsurancePostOnboardingStack: undefined;
    InsurancePostOnboardingScreen: undefined;
    LifeInsuranceBuyJourneyStack: undefined;
    LifeInsuranceProductDetailScreen: undefined;
    InsuranceVersionedDocumentScreen: { contentfulSectionId: string };
  }
}

/**
 * All three links share this loader, and the handler tells them apart by hostname. A new link type
 * therefore needs both an entry under links and a branch in the handler.
 */
const loadLinks = async () => (await import('./handleInsuranceEvent')).handleInsuranceEvent;

export const insuranceFeature: Feature = {
  name: 'insurance',
  routes: {
    InsuranceProductDetailsScreen: {
      load: async () =>
        (await import('./accident/InsuranceProductDetailsScreenProxy')).InsuranceProductDetailsScreenProxy,
    },
    ...routesOf(async () => (await import('./postOnboarding/screens')).screens, {
      InsurancePostOnboardingStack: { stacks: 'all', options: { gestureEnabled: false } },
      InsurancePostOnboardingScreen: { stacks: ['InsurancePostOnboardingStack'], options: { gestureEnabled: false } },
    }),
    ...routesOf(async () => (await import('./life/screens')).screens, {
      LifeInsuranceBuyJourneyStack: {},
      LifeInsuranceProductDetailScreen: { stacks: ['LifeInsuranceBuyJourneyStack'] },
    }),
    InsuranceVersionedDocumentScreen: {
      load: async () =>
        (await import('./common/legal/InsuranceVersionedDocumentScreen')).InsuranceVersionedDocumentScreen,
      stacks: 'all',
    },
  },
  links: {
    [InsuranceDeeplinkTypes.InsuranceHub]: loadLinks,
    [InsuranceDeeplinkTypes.InsuranceProductDetail]: loadLinks,
    [InsuranceDeeplinkTypes.InsuranceTravelProductDetail]: loadLinks,
  },
};
