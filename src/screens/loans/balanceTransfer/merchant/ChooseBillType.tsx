/*
 * Lets the customer pick which of a merchant's bill types to pay, and holds back those that can't
 * be paid on credit. The pick lives in local state and reaches the caller through onNext when Next
 * is pressed.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BillTypeDrawer } from '#/domain/bills/merchants/BillTypeDrawer';
import type { BillMerchant, EPSCOMerchantBill } from '#/domain/bills/merchants/merchantTerms';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { MerchantHeader } from './MerchantHeader';

type Props = {
  merchant: BillMerchant;
  defaultBill: EPSCOMerchantBill | undefined;
  onNext: (bill: EPSCOMerchantBill) => void;
};

export function ChooseBillType({ merchant, defaultBill, onNext }: Props) {
  const t = useTranslation();
  // The default only seeds the state. A later change of defaultBill doesn't replace a pick while
  // the page stays mounted.
  const [bill, setBill] = useState(defaultBill);
  // No pick yet is not a refusal: Next is disabled in both cases, but the alert text appears only
  // for a bill type without credit support. A default of that kind shows it at once.
  const isRefused = bill !== undefined && !bill.isCreditCardSupported;
  return (
    <LoanStepPage
      useDefaultVerticalPadding={false}
      primaryBtn={{ label: t('common.cta.next'), isDisabled: !bill || isRefused, onPress: () => bill && onNext(bill) }}
    >
      <Text type="H3LightGrey700" textAlign="center" mt="L" mx="L">
        {t('lending.balanceTransfer.application.choseBill.title')}
      </Text>
      <MerchantHeader merchant={merchant} />
      <View style={styles.field}>
        <FieldGroup>
          <BillTypeDrawer merchant={merchant} billType={bill} onSelect={setBill} />
        </FieldGroup>
        {isRefused && (
          <Text type="Label2LightGrey700" role="alert" mt="S">
            {t('lending.balanceTransfer.application.choseMerchant.noCredit')}
          </Text>
        )}
      </View>
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({ field: { marginHorizontal: Spacings.L } });
