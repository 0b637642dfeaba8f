import type { Feature } from '#/core/features/feature';
import { DeeplinkTypes } from '#/core/links/linkTypes';

const loadLinks = async () => (await import('./handleInsuranceEvent')).handleInsuranceEvent;

export const insuranceFeature: Feature = {
  name: 'insurance',
  links: {
    [DeeplinkTypes.InsuranceHub]: loadLinks,
    [DeeplinkTypes.InsuranceProductDetail]: loadLinks,
    [DeeplinkTypes.InsuranceTravelProductDetail]: loadLinks,
  },
};
