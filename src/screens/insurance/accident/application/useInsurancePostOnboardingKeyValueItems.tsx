/*
 * Builds the rows of the purchase confirmation: the plan, the insured person, the occupation, the
 * period and then the price rows from `getPremiumBreakdownHeaderSection`. The insured person and
 * the occupation need the customer and share one placeholder until it is read. The remaining rows
 * depend on the plan and the quote alone.
 */
import '../texts';
import '../../plans/texts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { useOccupationStrings } from '#/components/occupation/useOccupationTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { TextLink } from '#/designKit/textLink/TextLink';
import { type Plan, TIER_NAMES } from '#/domain/insurance/insuranceConstants';
import { openInsuranceDocument } from '../../common/legal/openInsuranceDocument';
import type { AccidentQuote } from '../quotes/accidentQuote';
import { getPremiumBreakdownHeaderSection } from './premiumRows';
import type { InsuredCustomer } from './useCustomerInfoForInsurance';

type Options = {
  plan: Plan;
  quote: AccidentQuote;
  customer: InsuredCustomer | undefined;
  /**
   * Set only when reading the customer failed and none is at hand. Its presence turns the
   * placeholder from a skeleton into a retry link.
   */
  onRetryCustomer: (() => void) | undefined;
  onPressEditOccupation: () => void;
};

export function useInsurancePostOnboardingKeyValueItems({
  plan,
  quote,
  customer,
  onRetryCustomer,
  onPressEditOccupation,
}: Options): KeyValueItemType[] {
  const t = useTranslation();
  // Hooks can't be skipped, so an empty object stands in until there is an occupation.
  const { getStatusText, getSectorText } = useOccupationStrings(customer?.occupation ?? {});
  const unread = onRetryCustomer ? (
    <TextLink type="Label1MediumBlue" text={t('common.tryAgain')} onPress={onRetryCustomer} />
  ) : (
    <RectangleLoadingSkeleton width={90} height={12} borderRadius="m" />
  );
  // Always passed on, so the rebate row depends only on the promotion and the plan.
  const onPressTnCs = () => openInsuranceDocument(InsuranceContentfulSectionIds.accidentPromotion);

  // The occupation shows the sector, else the status, else the not-applicable text. `??` moves on
  // only for null or undefined, so an empty string would be shown as it is.
  return [
    {
      keyTitle: t('insurance.personalAccident.confirm.plan'),
      value: `${t('insurance.personalAccident.name')} · ${t(`insurance.plans.tier.${TIER_NAMES[plan]}`)}`,
      multipleLines: true,
    },
    {
      keyTitle: t('insurance.personalAccident.confirm.insured'),
      value: customer ? `${customer.firstName} ${customer.lastName}` : unread,
      multipleLines: true,
    },
    {
      keyTitle: t('insurance.personalAccident.confirm.occupation'),
      value: customer ? (getSectorText() ?? getStatusText() ?? t('common.notApplicable')) : unread,
      multipleLines: true,
      hasLabelIcon: true,
      labelIconName: 'edit',
      labelIconColor: Colors.Primary.brand,
      onLabelIconPress: onPressEditOccupation,
    },
    {
      keyTitle: t('insurance.personalAccident.confirm.period'),
      value: t('insurance.personalAccident.confirm.period.value'),
      multipleLines: true,
    },
    ...getPremiumBreakdownHeaderSection({ ...quote, plan, t, onPressTnCs }),
  ];
}
