import '#/domain/payments/texts';
import '#/domain/payments/transfers/confirmation/texts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { IconInitials } from '#/components/initials/IconInitials';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { DepositCustomer } from '#/domain/accounts/data/useDepositAccounts';
import { convertCurrencyCode } from '#/domain/payments/payees/model/currencies';
import type { ApproveRequestData } from '#/domain/payments/requests/approveRequestFlow';
import { ConfirmationStatement } from '#/domain/payments/requests/ConfirmationStatement';
import { getShouldAccountBeDisabled, getSourceAccounts } from '#/domain/payments/transfers/account/sourceAccounts';
import type { SourceAccount } from '#/domain/payments/transfers/PaymentData';
import { setData } from '#/domain/payments/transfers/paymentsSlice';
import { SourceAccountCard } from '../../transfer/account/SourceAccountCard';
import { usePreselectFromAccount } from '../../transfer/account/useAccountOptions';
import { useValidatePaymentAmount } from '../../transfer/checks/useValidatePaymentAmount';
import type { PaymentStepProps } from '../../transfer/flow/PaymentStepProps';
import { getApproveRequestKeyValues } from './getApproveRequestKeyValues';

type Props = Pick<PaymentStepProps, 'limits' | 'payees'> & {
  deposits: DepositCustomer;
  confirmation: Visibility;
  isSending: boolean;
  onApprove: (data: ApproveRequestData) => void;
};

function IconInitialsWithName({ name }: { name: string }) {
  return (
    <>
      <IconInitials name={name} size="LG" isKiv />
      <Text type="BodyLightBlack" textAlign="center" my="S">
        {name}
      </Text>
    </>
  );
}

export function InputApproveRequestDetail({ deposits, limits, payees, confirmation, isSending, onApprove }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const data = useTypedSelector((state) => state.payments.approveRequest.data);
  const { requesterName, requesterId, amount, description } = data.receivedRequest;
  const currency = convertCurrencyCode(data.receivedRequest.currency);

  const listing = { includesCredit: false, isCreditDefault: false };
  const options = getSourceAccounts({ ...deposits, creditAccount: null }, listing).map((account) => ({
    account,
    isDisabled: getShouldAccountBeDisabled(account, false, currency),
  }));
  const selected = options.find(({ account }) => account.id === data.fromAccount?.id)?.account;
  const select = (account: SourceAccount) => void dispatch(setData('fromAccount', account));
  usePreselectFromAccount(options, selected, select);

  const saved = payees.filter(({ customerId }) => customerId && customerId === requesterId);
  const check = useValidatePaymentAmount({
    amount,
    currency,
    limits,
    fromAccount: selected,
    isSavedPayee: saved.length > 0,
    isRegisteredPayee: saved.some(({ isRegisteredPayee }) => isRegisteredPayee),
  });
  const review = {
    label: t('payment.inputDetails.review'),
    isDisabled: !selected || Boolean(check.errorCode),
    onPress: confirmation.show,
  };

  return (
    <StepTemplate primaryBtn={check.primaryButton ?? review}>
      <View style={styles.request}>
        <IconInitialsWithName name={requesterName} />
        <Amount fontSize="l" amount={amount} currencyLabel={currency} />
      </View>
      {description ? (
        <Card disableShadow py="S">
          <KeyValueItems
            keyValues={[
              {
                keyTitle: t('payment.approveRequest.message', { name: requesterName }),
                value: description,
                multipleLines: true,
              },
            ]}
          />
        </Card>
      ) : null}
      <SourceAccountCard options={options} selected={selected} currency={currency} onSelect={select} />
      <Text
        type={check.errorMessage && !isSending ? 'Label2MediumNegative' : 'Label2LightGrey700'}
        textAlign="center"
        aria-live="polite"
      >
        {(!isSending && check.errorMessage) || check.helperText}
      </Text>
      <KeyValueMenuModal
        cancelLabel={t('common.cta.cancel')}
        isVisible={confirmation.isVisible}
        isLoading={isSending}
        onClose={confirmation.hide}
        menuTitle={t('payment.confirmMenu.title')}
        keyValues={getApproveRequestKeyValues(t, data)}
        footerComponent={<ConfirmationStatement />}
        primaryButton={{ label: t('payment.confirmMenu.send'), isLoading: isSending, onPress: () => onApprove(data) }}
      />
    </StepTemplate>
  );
}

const styles = StyleSheet.create({ request: { alignItems: 'center', paddingVertical: Spacings.L } });
