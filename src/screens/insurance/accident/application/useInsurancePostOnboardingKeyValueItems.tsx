import '../texts';
import '../../plans/texts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { useOccupationStrings } from '#/components/occupation/useOccupationTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { type Plan, TIER_NAMES } from '#/domain/insurance/insuranceConstants';
import { openInsuranceDocument } from '../../common/legal/openInsuranceDocument';
import type { AccidentQuote } from '../quotes/accidentQuote';
import { getPremiumBreakdownHeaderSection } from './premiumRows';
import type { InsuredCustomer } from './useCustomerInfoForInsurance';

type Options = {
  plan: Plan;
  quote: AccidentQuote;
  customer: InsuredCustomer | undefined;
  onPressEditOccupation: () => void;
};

export function useInsurancePostOnboardingKeyValueItems({
  plan,
  quote,
  customer,
  onPressEditOccupation,
}: Options): KeyValueItemType[] {
  const t = useTranslation();
  const { getStatusText, getSectorText } = useOccupationStrings(customer?.occupation ?? {});
  const onPressTnCs = () => openInsuranceDocument(InsuranceContentfulSectionIds.accidentPromotion);

  return [
    {
      keyTitle: t('insurance.personalAccident.confirm.plan'),
      value: `${t('insurance.personalAccident.name')} · ${t(`insurance.plans.tier.${TIER_NAMES[plan]}`)}`,
      multipleLines: true,
    },
    {
      keyTitle: t('insurance.personalAccident.confirm.insured'),
      value: customer && `${customer.firstName} ${customer.lastName}`,
      multipleLines: true,
      isFieldHidden: !customer,
    },
    {
      keyTitle: t('insurance.personalAccident.confirm.occupation'),
      value: getSectorText() ?? getStatusText() ?? t('common.notApplicable'),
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
