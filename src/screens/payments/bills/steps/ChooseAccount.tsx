import './texts';
import '../../transfer/account/texts';
import '#/domain/payments/transfers/entry/texts';
import { StyleSheet, View } from 'react-native';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { isCreditAccount } from '#/domain/payments/transfers/account/sourceAccounts';
import { addMoney } from '#/domain/payments/transfers/entry/useEnterJourneyAmountValidationModals';
import type { SourceAccount } from '#/domain/payments/transfers/PaymentData';
import { SourceAccountList } from '../../transfer/account/SourceAccountList';
import { TransitionTypes } from '../flow/billPaymentFlow';
import { moveToNextStep, selectBillPayment, setData, setPreselectedFromAccount } from '../flow/billPaymentSlice';
import type { BillAccountOption } from '../flow/payingAccounts';

const INFO_ICON_SIZE = 28;

type Props = { accounts: readonly BillAccountOption[]; checkCreditAgain?: () => void };

export function ChooseAccount({ accounts, checkCreditAgain }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { fromAccount, currency, bill } = useTypedSelector(selectBillPayment).data;

  const usable = accounts.filter(({ isDisabled }) => !isDisabled).map(({ account }) => account);
  const credit = accounts.find(({ account }) => isCreditAccount(account));
  const chosen = accounts.find(({ account }) => account.id === fromAccount?.id);
  // One whose money has gone elsewhere stays the chosen one while another can pay, and the next step says what it lacks.
  const isKept = chosen && usable.length > 0 && !(chosen.isDisabled && chosen === credit);
  const selected = isKept ? chosen.account : usable[0];

  function goOn(account: SourceAccount) {
    dispatch(setPreselectedFromAccount(account));
    dispatch(moveToNextStep(TransitionTypes.NEXT));
  }

  function describeCredit() {
    if (!bill?.isCreditCardSupported) return t('payment.billPayment.credit.notAccepted');
    if (credit?.isDisabled) return t('payment.billPayment.credit.unavailable');
    if (!bill.creditFeeRate) return t('payment.billPayment.credit.free');
    return t('payment.billPayment.credit.fee', { rate: floatToPercentage(bill.creditFeeRate) });
  }

  return (
    <StepTemplate
      title={t('payment.account.payFrom')}
      primaryBtn={
        selected
          ? { label: t('common.cta.next'), onPress: () => goOn(selected) }
          : { label: t('payment.insufficientBalance.ALL_ACCOUNTS.cta'), onPress: addMoney }
      }
    >
      <Card disableShadow>
        <SourceAccountList
          options={accounts}
          selected={selected}
          currency={currency}
          sidePadding={Spacings.M}
          onSelect={(account) => dispatch(setData('fromAccount', account))}
        />
      </Card>
      {credit && (
        <View style={styles.note}>
          <Icon name="creditCard" size={INFO_ICON_SIZE} color={Colors.Supporting.grey700} />
          <View style={styles.noteText}>
            <Text type="Label1LightGrey700">{describeCredit()}</Text>
          </View>
          {bill?.isCreditCardSupported && checkCreditAgain && (
            <Button type="secondary" size="SM" label={t('common.tryAgain')} onPress={checkCreditAgain} />
          )}
        </View>
      )}
    </StepTemplate>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, paddingHorizontal: Spacings.XS },
  noteText: { flex: 1 },
});
