import '../rewards/texts';
import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { SpokenResult } from '#/components/spokenValue/SpokenResult';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import type { DepositTerms } from '#/domain/deposits/opening/depositOrder';

type Props = {
  terms: DepositTerms;
  /** Why the customer cannot go on. On a small screen the field that says so may be out of sight. */
  obstacle?: string;
};

/** Stays in view over the button while the choices above it scroll and the keyboard is up. */
export function EarningNote({ terms, obstacle }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { zephyrReward, interestAmount, currencyCode, maturityDate } = terms;
  const reward = zephyrReward
    ? t('accounts.timeDeposit.miles', { miles: formatDecimal(zephyrReward) })
    : amountWithCurrency(interestAmount, currencyCode);
  const date = maturityDate && dates.getLocalisedFormat('dayMonthYear', maturityDate);

  const note = obstacle ?? t('accounts.timeDeposit.opening.earning', { reward, date });

  return (
    <>
      <Text type={obstacle ? 'Label1LightGrey700' : 'Label1MediumBlack'} textAlign="center" hasTabularFigures>
        {note}
      </Text>
      <SpokenResult>{note}</SpokenResult>
    </>
  );
}
