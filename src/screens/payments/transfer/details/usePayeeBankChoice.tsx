import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { BankCodeDrawer } from '#/domain/payments/payees/banks/BankCodeDrawer';
import { DEFAULT_BANK_CODE, KORVEL_BANK } from '#/domain/payments/payees/banks/bankCodes';
import { usePayeeChoice } from '#/domain/payments/payees/choose/usePayeeChoice';
import { toPayeeFacts, usePreparePayment } from '#/domain/payments/transfers/entry/usePreparePayment';
import { paymentDataSelector, setDataBatch } from '#/domain/payments/transfers/paymentsSlice';
import { canChooseBank } from './describePayee';

const KIV = [KORVEL_BANK];

/** Lets the customer pay somebody here or at their default bank. Nothing is to be confirmed while `isChanging`. */
export function usePayeeBankChoice() {
  const dispatch = useTypedDispatch();
  const data = useTypedSelector(paymentDataSelector);
  const { choose, busyWith, handleError, errorPopup } = usePayeeChoice();
  const { preparePayment } = usePreparePayment(handleError);
  const { payee, currency, chosenBankCode, kivCustomerName } = data;
  const isChanging = busyWith !== undefined;

  const change = (bankCode: string) =>
    choose(bankCode, async (isCurrent) => {
      const prepared = await preparePayment({ payeeId: payee.id, identifier: payee, bankCode });
      if (!prepared || !isCurrent()) return;
      const isTaken = prepared.currencies.includes(currency);
      dispatch(setDataBatch({ ...toPayeeFacts(prepared), currency: isTaken ? currency : PaymentCurrency.Hkd }));
    });

  return {
    isChanging,
    bankChoice: canChooseBank(data) && (
      <>
        <BankCodeDrawer
          banks={KIV}
          bankCode={chosenBankCode}
          defaultBankCode={DEFAULT_BANK_CODE}
          maskedName={kivCustomerName}
          isDisabled={isChanging}
          onSelect={(bankCode) => bankCode !== chosenBankCode && change(bankCode)}
        />
        {errorPopup}
      </>
    ),
  };
}
