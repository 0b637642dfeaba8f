import '#/domain/payments/transfers/confirmation/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { StepNote } from '#/components/flowController/StepNote';
import { IconInitials } from '#/components/initials/IconInitials';
import { useTypedSelector } from '#/core/state/hooks';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { convertIdentifierToString } from '#/domain/payments/payees/model/identifiers';
import { paymentDataSelector } from '#/domain/payments/transfers/paymentsSlice';
import { isKivPayee } from '#/domain/payments/transfers/rail/railGates';
import type { PaymentStepProps } from '../flow/PaymentStepProps';
import { getPayeeBankLabel, getShownPayeeName } from './describePayee';
import { useOnlyOneAccountInsightBox } from './useOnlyOneAccountInsightBox';

/** Who is paid, and anything about them that should stop the customer. */
export function PayeeCard({ banks }: Pick<PaymentStepProps, 'banks'>) {
  const t = useTranslation();
  const locale = useLocale();
  const data = useTypedSelector(paymentDataSelector);
  const { insightBox } = useOnlyOneAccountInsightBox({ isMyself: data.isKivMyself });
  const name = getShownPayeeName(data);
  const address = convertIdentifierToString(data.payee, { withoutBankCode: true });
  const bank = getPayeeBankLabel(t, locale, banks, data);

  return (
    <>
      <Card disableShadow>
        <View style={styles.row}>
          <IconInitials name={data.payee.name || name} isKiv={isKivPayee(data)} />
          <View style={styles.texts}>
            <Text type="H4MediumBlack">{name}</Text>
            <Text type="Label2LightGrey700">{bank ? `${address} · ${bank}` : address}</Text>
          </View>
        </View>
      </Card>
      <StepNote
        isVisible={data.isSuspicious}
        type="red"
        title={t('payment.suspicious.title')}
        description={t('payment.suspicious.description')}
      />
      {insightBox}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  texts: { flex: 1 },
});
