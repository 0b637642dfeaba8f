/*
 * Sample plans for the plan demos. One full set of props serves as the base, and the carousel
 * items are spread from it with only a few fields replaced, so an edit to the base shows in all
 * three items.
 */
import { Plan } from '#/domain/insurance/insuranceConstants';
import { PlanSelectState } from '#/domain/insurance/insuranceEnums';
import type { PlanBulletPoint, PlanSelectItemProps } from '#/screens/insurance/plans/select/PlanSelectItemProps';

const mockIconBulletPointsItems: PlanBulletPoint[] = [
  { titleLabel: 'Accidental death or permanent disablement up to 500,000 HKD', iconName: 'Paycation' },
  { titleLabel: 'Accidental medical expenses up to 10,000.00 HKD', iconName: 'giftsDonations' },
  { titleLabel: 'Hospital cash allowance up to 200.00 HKD per day', iconName: 'insurance' },
  { titleLabel: 'And 9 other benefits to get you through the day', iconName: 'workout', hasPromotion: true },
];

export const mockPlanSelectItemProps: PlanSelectItemProps = {
  title: 'Value',
  description: 'Coverage that is perfectly balanced, as things should be',
  price: '60.00 HKD',
  pricingDescription: 'Paid monthly for 12-months, cancel anytime.',
  status: PlanSelectState.CURRENT,
  iconBulletPoints: mockIconBulletPointsItems,
  value: Plan.B1,
};

/**
 * Only the base is CURRENT and only the second is recommended. The price, description and bullet
 * points are shared, the bullet points even as the same array.
 */
export const mockPlanSelectCarouselItems: PlanSelectItemProps[] = [
  mockPlanSelectItemProps,
  {
    ...mockPlanSelectItemProps,
    title: 'Basic',
    value: Plan.B2,
    status: PlanSelectState.AVAILABLE,
    isRecommended: true,
  },
  { ...mockPlanSelectItemProps, title: 'Max', value: Plan.B3, status: PlanSelectState.AVAILABLE },
];

/**
 * The row of dashes is what makes Markdown read the lines as a table. The Value column repeats the
 * amounts of the bullet points above.
 */
export const sampleMarkdown = `| Benefit | Basic | Value | Max |
| --- | --- | --- | --- |
| Accidental death | 250,000 | 500,000 | 1,000,000 |
| Medical expenses | 5,000 | 10,000 | 20,000 |
| Hospital cash, a day | 100 | 200 | 400 |`;
