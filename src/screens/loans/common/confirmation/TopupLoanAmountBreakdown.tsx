import './texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type CellProps = { iconSign: string; amount: number; currency: CurrencyCode; subTitle: string };

export function LoanAmountBreakdown({ iconSign, amount, currency, subTitle }: CellProps) {
  return (
    <View style={styles.cell}>
      <View style={styles.sign}>
        <Text type="Label2MediumBlack">{iconSign}</Text>
      </View>
      <View>
        <Amount amount={amount} fontSize="s" currencyLabel={currency} />
        <Text type="Label2LightBlack">{subTitle}</Text>
      </View>
    </View>
  );
}

type Props = { additionalFund: number; remainingPrinciple: number; currency: CurrencyCode };

export function TopupLoanAmountBreakdown({ additionalFund, remainingPrinciple, currency }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.row}>
      <LoanAmountBreakdown
        iconSign="="
        amount={additionalFund}
        currency={currency}
        subTitle={t('loanOnCard.confirmation.header.additionalFund')}
      />
      <LoanAmountBreakdown
        iconSign="+"
        amount={remainingPrinciple}
        currency={currency}
        subTitle={t('loanOnCard.confirmation.header.remainingPrincipleOwned')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  cell: { flexDirection: 'row', marginRight: Spacings.XS },
  sign: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: Spacings.S,
    marginRight: Spacings.XS,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
  },
});
