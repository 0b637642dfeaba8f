/*
 * Takes the account number of the chosen bill, has the customer confirm it and lets the bank
 * validate it before the application moves on. The tick is tied to the number it was given for,
 * and Next stays disabled without both. A successful validation goes into state, and an effect
 * then hands the number to onNext. Other failures open a popup and leave the customer on the page.
 */
import '../texts';
import '../../common/errors/texts';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { ErrorService } from '#/core/errors/ErrorService';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { BillNumberInput } from '#/domain/bills/merchants/BillNumberInput';
import { useValidateBillPayee } from '#/domain/bills/saved/useBillPayees';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { PaymentsErrorCodes } from '#/domain/payments/errors/PaymentsErrors';
import type { ChosenBill } from '../transferChoices';
import { MerchantHeader } from './MerchantHeader';

export function AccountName({ chosen, onNext }: { chosen: ChosenBill; onNext: (billAccount: string) => void }) {
  const t = useTranslation();
  const { merchant, bill } = chosen;
  // Starts from the number chosen before, so coming back to this step doesn't empty the field.
  const [billAccount, setBillAccount] = useState(chosen.billAccount);
  const [checkedAccount, setCheckedAccount] = useState<string>();
  const [validAccount, setValidAccount] = useState<string>();
  const [isUnknown, setIsUnknown] = useState(false);
  const alert = useIsVisible();
  const { validateBillPayee, isLoading } = useValidateBillPayee();
  // Derived rather than stored, so that an edit takes the tick away by itself: ticked at 1234 and
  // changed to 12345, the box is empty again. Typing back to 1234 restores the tick.
  const isChecked = checkedAccount === billAccount;

  // Through an effect, so that an answer moves nothing once the customer has gone back.
  const moveOn = useEffectEvent(onNext);
  useEffect(() => {
    if (validAccount) moveOn(validAccount);
  }, [validAccount]);

  // Sends the number as it was when Next was pressed, and the same captured value is what reaches
  // onNext. The merchant number also serves as the nickname, since the customer isn't asked for
  // one here.
  function validate() {
    const { merchantNo } = merchant;
    validateBillPayee({ merchantNo, billAccount, billTypeCode: bill?.typeCode, nickname: merchantNo }).then(
      () => setValidAccount(billAccount),
      (error: unknown) => {
        const errorCode = ErrorService.getErrorCode(error);
        // A bill that is saved already is a valid one.
        if (errorCode === PaymentsErrorCodes.DuplicateBillPayee) return setValidAccount(billAccount);
        // True just for a refused account number, which gets its own wording. Any other code, also
        // a missing one, is told as a server error.
        setIsUnknown(errorCode === PaymentsErrorCodes.BillPaymentInvalidAccountNumberFormat);
        alert.show();
      },
    );
  }

  // A common prefix for two texts: the popup adds .title and .description, so both must exist for
  // either prefix.
  const keys = isUnknown
    ? 'lending.balanceTransfer.error.billPaymentInvalidBillAccount'
    : 'common.errors.fullscreenError.serverError';
  return (
    <LoanStepPage
      useDefaultVerticalPadding={false}
      primaryBtn={{ label: t('common.cta.next'), isDisabled: !billAccount || !isChecked, isLoading, onPress: validate }}
    >
      <MerchantHeader merchant={merchant} />
      <View style={styles.fields}>
        <FieldGroup>
          <BillNumberInput bill={bill} value={billAccount} onChange={setBillAccount} />
        </FieldGroup>
        <Checkbox
          text={t('lending.balanceTransfer.application.accountName.checked')}
          description={t('lending.balanceTransfer.application.accountName.warning')}
          checked={isChecked}
          onChange={(isTicked) => setCheckedAccount(isTicked ? billAccount : undefined)}
        />
      </View>
      <PopupAlert
        isVisible={alert.isVisible}
        title={t(`${keys}.title`)}
        description={t(`${keys}.description`)}
        primaryButton={{ label: t('common.cta.ok'), onPress: alert.hide }}
        onCancel={alert.hide}
      />
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacings.M, marginHorizontal: Spacings.L } });
