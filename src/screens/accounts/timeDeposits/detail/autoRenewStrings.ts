import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { isKivIcon } from '#/designKit/icon/KivIconName';
import type { TimeDepositAccount } from '#/domain/deposits/useTimeDepositAccounts';
import { useTimeDepositProductLabel } from '#/domain/deposits/useTimeDepositProductLabel';
import { renewsAutomatically } from '../timeDepositRules';

const ROWS = [1, 2, 3, 4] as const;

export function useInterpolationStrings(deposit: TimeDepositAccount) {
  const dates = useDayjsi18n();
  const productName = useTimeDepositProductLabel(deposit) ?? '';
  const { maturityDate } = deposit;
  return {
    currency: deposit.currencyCode,
    hasAutoRenew: String(renewsAutomatically(deposit)),
    principalAmount: String(deposit.principalAmount),
    productName,
    tenorLabel: productName,
    maturityDate: maturityDate?.trim() ? dates.getLocalisedFormat('dayMonthYear', maturityDate) : '',
  };
}

const iconOr = (name: string | null | undefined, fallback: KivIconName) => (name && isKivIcon(name) ? name : fallback);

/** Editors choose the icons, and drop a row by leaving its text blank. */
export function useAutoRenewStrings(interpolationStrings: ReturnType<typeof useInterpolationStrings>) {
  const t = useTranslation();
  const optional = useOptionalText();
  const keyValues = ROWS.flatMap((row) => {
    const label = optional(`accounts.timeDeposit.detail.autoRenew.row.label.${row}`, interpolationStrings);
    const icon = optional(`accounts.timeDeposit.detail.autoRenew.row.icon.${row}`, interpolationStrings);
    return label?.trim() ? [{ label, icon: iconOr(icon, 'moreInfo'), iconColor: Colors.Primary.black }] : [];
  });
  return {
    title: t('accounts.timeDeposit.detail.autoRenew.title', interpolationStrings),
    iconName: iconOr(t('accounts.timeDeposit.detail.autoRenew.title.icon', interpolationStrings), 'recurringPayment'),
    principalLabel: t('accounts.timeDeposit.detail.autoRenew.principal', interpolationStrings),
    keyValues,
    interpolationStrings,
  };
}
