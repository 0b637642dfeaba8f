/*
 * Turns the stored home insurance answers into title and value rows for the confirmation drawer.
 * Titles and chosen options are translated, and the period is formatted for the locale, while
 * addresses go through formatHomeAddress and stay in English. Missing answers are passed on as
 * empty values, and givenRows receives them along with the rest.
 */
import { formatDateRange } from '#/components/dates/formatDateRange';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { useTypedSelector } from '#/core/state/hooks';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { givenRows } from '../../common/purchase/givenRows';
import { formatHomeAddress } from '../address/formatHomeAddress';
import { HOME_PLAN_ID_TO_TYPE } from '../product/useHomeInsurancePlanCard';
import '../homeAnswerTexts';
import '../product/planTexts';
import '../texts';

export function useHomeSummaryRows(): KeyValueItemType[] {
  const t = useTranslation();
  const locale = useLocale();
  const answers = useTypedSelector(({ homeInsurance }) => homeInsurance);
  const { plan, startDate, endDate, occupancyType, saleableFloorArea, buildingType } = answers;
  const { homeInsuredAddress, correspondenceAddress } = answers;

  // Each guard keeps a missing answer from becoming part of a text key, such as one ending in
  // "occupancy.null". The period needs both dates. With useSameAddress set, the last row says so
  // in words and ignores any correspondence address that is still stored.
  return givenRows(
    {
      keyTitle: t('insurance.home.confirmPolicyDrawer.plan'),
      value: plan && t(`insurance.home.planSelectItem.${HOME_PLAN_ID_TO_TYPE[plan]}.title`),
    },
    {
      keyTitle: t('insurance.home.confirmPolicyDrawer.period'),
      value: startDate && endDate && formatDateRange(startDate, endDate, locale),
    },
    {
      keyTitle: t('insurance.home.confirmPolicyDrawer.occupancy'),
      value: occupancyType && t(`insurance.home.occupancy.${occupancyType}`),
    },
    {
      keyTitle: t('insurance.home.confirmPolicyDrawer.floorArea'),
      value: saleableFloorArea && t(`insurance.home.floorArea.${saleableFloorArea}`),
    },
    {
      keyTitle: t('insurance.home.buildingType.label'),
      value: buildingType && t(`insurance.home.buildingType.${buildingType}`),
    },
    {
      keyTitle: t('insurance.home.confirmPolicyDrawer.insuredAddress'),
      value: homeInsuredAddress && formatHomeAddress(homeInsuredAddress),
    },
    {
      keyTitle: t('insurance.home.confirmPolicyDrawer.correspondenceAddress'),
      value: answers.useSameAddress
        ? t('insurance.home.confirmPolicyDrawer.sameAddress')
        : correspondenceAddress && formatHomeAddress(correspondenceAddress),
    },
  );
}
