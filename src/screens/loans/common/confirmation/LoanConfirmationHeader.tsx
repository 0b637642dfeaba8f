import '../texts';
import { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { LoanType } from '#/domain/loans/loanTypes';
import { KeyFactsLink } from '../legal/KeyFactsLink';
import { useLocMontlyPaymentInfoDrawer } from '../useLocMontlyPaymentInfoDrawer';
import { TopupLoanAmountBreakdown } from './TopupLoanAmountBreakdown';

export type LoanConfirmationHeaderProps = {
  loanType: LoanType;
  name: string;
  amount: number;
  tenor: number;
  /** Of a top-up: the part of the amount that pays off the old loans. */
  remainingPrincipal?: number;
};

export function LoanConfirmationHeader({
  loanType,
  name,
  amount,
  tenor,
  remainingPrincipal,
}: LoanConfirmationHeaderProps) {
  const t = useTranslation();
  const { drawerManager, drawerComponent } = useLocMontlyPaymentInfoDrawer();
  return (
    <View style={styles.header}>
      <Text type="Label1LightGrey700" role="heading" aria-level={1}>
        {name}
      </Text>
      <Amount amount={amount} fontSize="l" currencyLabel={CurrencyCode.HKD} />
      <View style={styles.tenor}>
        <Text type="BodyMediumBlack">{t('loanOnCard.months', { tenor })}</Text>
        <InfoButton onPress={drawerManager.show} />
      </View>
      {remainingPrincipal !== undefined && (
        <TopupLoanAmountBreakdown
          additionalFund={Decimal.sub(amount, remainingPrincipal).toNumber()}
          remainingPrinciple={remainingPrincipal}
          currency={CurrencyCode.HKD}
        />
      )}
      <KeyFactsLink loanType={loanType} />
      {drawerComponent}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Spacings.XS, marginBottom: Spacings.M },
  tenor: { flexDirection: 'row', alignItems: 'center', marginBottom: Spacings.S },
});
