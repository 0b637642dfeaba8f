import './texts';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercentage } from '#/components/numbers/percentages';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useTimeDepositProductLabel } from '../useTimeDepositProductLabel';
import type { DepositTerms } from './depositOrder';

function useRows(
  terms: DepositTerms,
  fromAccountName?: string,
  isEarningHidden?: boolean,
): [TextKey, string | null | undefined][] {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const term = useTimeDepositProductLabel(terms);
  const { interestRate, interestAmount, zephyrReward, currencyCode, maturityDate, renewalStrategy } = terms;
  const interest = isEarningHidden ? HIDDEN_AMOUNT : amountWithCurrency(interestAmount, currencyCode);
  const paysInterest = interestRate > 0 || !zephyrReward;

  return [
    ['accounts.timeDeposit.opening.from', fromAccountName],
    ['accounts.timeDeposit.summary.term', term],
    [
      'accounts.timeDeposit.summary.rate',
      paysInterest ? t('accounts.timeDeposit.summary.rate.value', { rate: floatToPercentage(interestRate) }) : null,
    ],
    ['accounts.timeDeposit.summary.interest', paysInterest ? interest : null],
    [
      'accounts.timeDeposit.summary.miles',
      zephyrReward && isEarningHidden ? HIDDEN_AMOUNT : formatDecimal(zephyrReward),
    ],
    [
      'accounts.timeDeposit.summary.maturityDate',
      maturityDate && dates.getLocalisedFormat('dayMonthYear', maturityDate),
    ],
    ['accounts.timeDeposit.summary.atMaturity', t(`accounts.timeDeposit.summary.atMaturity.${renewalStrategy}`)],
  ];
}

type Props = {
  terms: DepositTerms;
  /** A figure that differs from these says what it was. */
  previousTerms?: DepositTerms;
  fromAccountName?: string;
  /** Interest and miles would give the principal away. */
  isEarningHidden?: boolean;
};

/** The same rows before and after the opening, so that the customer can hold one against the other. */
export function DepositSummary({ terms, previousTerms = terms, fromAccountName, isEarningHidden }: Props) {
  const t = useTranslation();
  const previous = new Map(useRows(previousTerms, fromAccountName, isEarningHidden));

  return useRows(terms, fromAccountName, isEarningHidden)
    .filter(([, value]) => value)
    .map(([label, value], position) => {
      const was = previous.get(label);
      return (
        <Fragment key={label}>
          {position > 0 && <Divider />}
          <KeyValueField py="SM" keyTitle={t(label)} value={value} dynamicFlex={{ key: 0 }} />
          {was && was !== value ? (
            <View style={styles.was}>
              <Text type="Label2LightBlack">{t('accounts.timeDeposit.summary.was', { value: was })}</Text>
            </View>
          ) : null}
        </Fragment>
      );
    });
}

const styles = StyleSheet.create({
  was: {
    alignSelf: 'flex-end',
    marginTop: -Spacings.S,
    marginBottom: Spacings.SM,
    paddingHorizontal: Spacings.S,
    borderRadius: Spacings.S,
    backgroundColor: Colors.Supporting.lightAmber,
  },
});
