import type { Feature } from '#/core/features/feature';
import { InsuranceDeeplinkTypes } from './InsuranceDeeplinkTypes';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    InsuranceVersionedDocumentScreen: { contentfulSectionId: string };
  }
}

const loadLinks = async () => (await import('./handleInsuranceEvent')).handleInsuranceEvent;

export const insuranceFeature: Feature = {
  name: 'insurance',
  routes: {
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
