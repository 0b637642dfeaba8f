import type { Feature } from '#/core/features/feature';
import { InsuranceDeeplinkTypes } from './InsuranceDeeplinkTypes';

const loadLinks = async () => (await import('./handleInsuranceEvent')).handleInsuranceEvent;

export const insuranceFeature: Feature = {
  name: 'insurance',
  links: {
    [InsuranceDeeplinkTypes.InsuranceHub]: loadLinks,
    [InsuranceDeeplinkTypes.InsuranceProductDetail]: loadLinks,
    [InsuranceDeeplinkTypes.InsuranceTravelProductDetail]: loadLinks,
  },
};
