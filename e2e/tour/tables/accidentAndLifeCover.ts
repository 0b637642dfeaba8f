import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const customer = 'ben';
const route = 'InsuranceProductDetailsScreen';
const firstVersion = ({ practice, customer }: Setting) =>
  practice.scenario(customer, 'flag:insurance_accident_product_details_page_v2');
const confirm = [{ press: /^(Value|優選)/ }, { press: 'insurance.productDetail.continue' }] as const;

export const tour: Tour = [
  { route, name: 'a plan held', isFlagged: true },
  { route, name: 'confirmation', customer, steps: [...confirm, { see: 'insurance.purchase.payFrom' }] },
  { route, name: 'first version', customer, prepare: firstVersion },
  {
    route,
    name: 'comparison',
    customer,
    prepare: firstVersion,
    steps: [{ press: 'insurance.planSelectModule.footerButton' }],
  },
  {
    route,
    name: 'first version with cards',
    customer,
    async prepare(setting) {
      await firstVersion(setting);
      await setting.practice.scenario(customer, 'flag:insurance_plan_select_module');
    },
    steps: [...confirm, { see: 'insurance.purchase.payFrom' }],
  },
  { route: 'InsuranceVersionedDocumentScreen', params: { contentfulSectionId: 'accidentBenefits' } },
  { route: 'InsurancePostOnboardingStack', customer, reaches: 'InsurancePostOnboardingScreen' },
  {
    route: 'InsurancePostOnboardingStack',
    name: 'details',
    customer,
    steps: [{ press: 'insurance.postOnboarding.drawer.open' }],
    reaches: 'InsurancePostOnboardingScreen',
  },
  { route: 'LifeInsuranceBuyJourneyStack', reaches: 'LifeInsuranceProductDetailScreen' },
  {
    route: 'LifeInsuranceBuyJourneyStack',
    name: 'confirmation',
    customer,
    steps: [{ see: /HKD/ }, { press: 'insurance.productDetail.continue' }, { see: 'insurance.purchase.payFrom' }],
    reaches: 'LifeInsuranceProductDetailScreen',
  },
];
