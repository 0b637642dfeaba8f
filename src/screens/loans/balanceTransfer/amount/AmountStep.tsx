import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { MerchantHeader } from '../merchant/MerchantHeader';
import { checkAmount } from './amountChecks';
import { type AmountEntry, TransferAmountInput } from './TransferAmountInput';

export function AmountStep({ onNext, ...entry }: AmountEntry & { onNext: () => void }) {
  const t = useTranslation();
  const { amount, chosen, limits } = entry;
  const error = checkAmount(amount, chosen.bill, limits);
  return (
    <LoanStepPage
      useDefaultVerticalPadding={false}
      primaryBtn={{ label: t('common.cta.next'), isDisabled: !amount || error !== undefined, onPress: onNext }}
    >
      <MerchantHeader merchant={chosen.merchant} />
      <View style={styles.amount}>
        <TransferAmountInput {...entry} error={error} />
      </View>
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({ amount: { gap: Spacings.S, marginHorizontal: Spacings.L } });
