/*
 * Builds the props for confirming the monthly income: the button opens the confirmation through
 * show, and the edit icon on the income line closes it through hide.
 */
import './texts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { formatCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';

/** The button that leads to the confirmation, and the line that stands there. */
export function useInvestmentsVAIncomeUpdate(
  isLoading: boolean,
  isDisabled: boolean,
  confirmation: Pick<Visibility, 'show' | 'hide'>,
  monthlyIncome?: number,
  currency = '',
) {
  const t = useTranslation();
  // An income not yet given is formatted as 0, so the line can be built before there is an answer;
  // isDisabled is what holds the button back.
  const row: KeyValueItemType = {
    keyTitle: t('investments.va.onboard.confirmation.monthlyIncome.title'),
    value: t('investments.amountWithCurrency', { amount: formatCurrency(monthlyIncome ?? 0, currency), currency }),
    hasLabelIcon: true,
    labelIconName: 'edit',
    onLabelIconPress: confirmation.hide,
    dynamicFlex: { key: 1.5, value: 1 },
    multipleLines: true,
  };

  return {
    primaryBtnProps: { label: t('common.cta.continue'), onPress: confirmation.show, isLoading, isDisabled },
    keyValueItems: [row],
  };
}
