import { CurrencyCode, PaymentCurrency } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { PaymentBank } from '#/domain/payments/payees/banks/paymentBanks';
import { RtgsMaintenanceAlert } from '#/domain/payments/payees/choose/RtgsMaintenanceAlert';
import { useIsRtgsInMaintenance } from '#/domain/payments/payees/choose/useIsRtgsInMaintenance';
import { TYPED, usePayeeChoice } from '#/domain/payments/payees/choose/usePayeeChoice';
import { getContactKey } from '#/domain/payments/payees/lists/contactSearch';
import type { Contact, SavedPayee } from '#/domain/payments/payees/model/contacts';
import { getCurrencyFromAccount } from '#/domain/payments/payees/model/currencies';
import { findSavedPayee } from '#/domain/payments/payees/model/findPayee';
import { INITIAL_PAYEE } from '#/domain/payments/payees/model/initialPayee';
import type { BankAccount, Payee } from '#/domain/payments/payees/model/Payee';
import { meetNewHolder } from '#/domain/payments/transfers/entry/meetNewHolder';
import { useCheckSuspiciousBank } from '#/domain/payments/transfers/entry/useCheckSuspiciousBank';
import { usePrepareBankPayment } from '#/domain/payments/transfers/entry/usePrepareBankPayment';
import { useTransferLimitGate } from '#/domain/payments/transfers/entry/useTransferLimitGate';
import { moveToNextStep } from '#/domain/payments/transfers/moveToNextStep';
import { TransitionTypes } from '#/domain/payments/transfers/paymentFlow';
import { startPayment } from '#/domain/payments/transfers/paymentsSlice';

export type BankStepProps = { banks: readonly PaymentBank[]; payees: readonly SavedPayee[] };

/** In place of a customer id, for somebody who is only known to bank here. */
const IS_KIV = 'isKiv';

/** The two ways on from the bank account step. The step renders `modals`. */
export function useBankPayeeStep({ banks, payees }: BankStepProps) {
  const dispatch = useTypedDispatch();
  const isRtgsInMaintenance = useIsRtgsInMaintenance();
  const maintenanceAlert = useIsVisible();
  const { choose, busyWith, handleError, errorPopup } = usePayeeChoice();
  const { checkBank } = useCheckSuspiciousBank();
  const { prepareBankPayment } = usePrepareBankPayment(handleError);
  const { checkIsTransferLimitReady, limitAlert } = useTransferLimitGate();

  const next = (key: string, payee: Payee, bankAccount: BankAccount, supportRtgs: boolean) =>
    choose(key, async (isCurrent) => {
      const [{ isSuspicious }, prepared] = await Promise.all([
        checkBank(bankAccount.bankCode, bankAccount.accountNumber),
        prepareBankPayment({ payeeId: payee.id, bankAccount }),
      ]);
      if (!prepared || !isCurrent()) return;
      const { newHolder, ...facts } = prepared;
      const { currency } = payee;
      dispatch(startPayment({ ...facts, payee: meetNewHolder(payee, newHolder), currency, supportRtgs, isSuspicious }));
      if (!(await checkIsTransferLimitReady(facts.isRegisteredPayee, true)) || !isCurrent()) return;
      dispatch(moveToNextStep(currency === PaymentCurrency.Usd ? TransitionTypes.VIA_PAYEE : TransitionTypes.OK));
    });

  function nextForAdHoc(account: BankAccount | null | undefined, kivCustomerName?: string) {
    if (!account) return;
    const bank = banks.find(({ bankCode }) => bankCode === account.bankCode);
    const supportRtgs = Boolean(bank?.supportedCurrencies.includes(CurrencyCode.USD)) && !isRtgsInMaintenance;
    const inBank = kivCustomerName && { customerId: IS_KIV, name: kivCustomerName };
    // Never on top of the payee chosen before, whose id would decide where the money goes.
    const payee = findSavedPayee({ account }, payees) ?? { ...INITIAL_PAYEE, account, ...inBank };
    return next(TYPED, payee, account, supportRtgs);
  }

  function nextForPayee(contact: Contact) {
    if (contact.__typename !== 'Payee' || !contact.account) return;
    const currency = getCurrencyFromAccount(contact);
    const isUsd = currency === PaymentCurrency.Usd;
    if (isUsd && isRtgsInMaintenance && !contact.customerId) return maintenanceAlert.show();
    return next(getContactKey(contact), { ...contact, currency }, contact.account, isUsd);
  }

  return {
    busyWith,
    nextForAdHoc,
    nextForPayee,
    modals: (
      <>
        {errorPopup}
        {limitAlert}
        <RtgsMaintenanceAlert isVisible={maintenanceAlert.isVisible} onCancel={maintenanceAlert.hide} />
      </>
    ),
  };
}
