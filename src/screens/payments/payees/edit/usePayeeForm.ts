import '../texts';
import { useState } from 'react';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { PaymentBank } from '#/domain/payments/payees/banks/paymentBanks';
import { checkIsDuplicateIdentifier } from '#/domain/payments/payees/identifier/identifierChecks';
import { FLOW_TYPE, useIdentifierInputState } from '#/domain/payments/payees/identifier/useIdentifierInputState';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';
import { areIdentifiersEqual } from '#/domain/payments/payees/model/identifiers';
import type { PayeeIdentifier } from '#/domain/payments/payees/model/Payee';
import { validateContactName } from '#/domain/payments/payees/model/payeeNames';
import { useGetCreatePayeeLockQuery } from '#/domain/payments/payees/payees.generated';
import { useGetSavedPayees } from '#/domain/payments/payees/usePayees';

export type PayeeForm = ReturnType<typeof usePayeeForm>;

/** What the customer is asked to confirm. */
export type PayeeDraft = { name: string; identifier: PayeeIdentifier; currency: PaymentCurrency; register: boolean };

type Options = {
  initial: { name?: string; identifier: PayeeIdentifier; currency?: PaymentCurrency };
  banks: readonly PaymentBank[];
  /** The payee that is being edited. */
  edited?: SavedPayee;
  /** Begins with the registration switched on. */
  registers?: boolean;
};

export function usePayeeForm({ initial, banks, edited, registers = false }: Options) {
  const t = useTranslation();
  const { data: payees = [] } = useGetSavedPayees();
  const lock = useGetCreatePayeeLockQuery({ fetchPolicy: 'network-only' });
  const input = useIdentifierInputState(initial.identifier, FLOW_TYPE.PAYEE);
  const [name, setName] = useState(initial.name ?? '');
  const [chosenCurrency, setCurrency] = useState(initial.currency ?? PaymentCurrency.Hkd);
  const [wantsRegistration, setWantsRegistration] = useState(registers);
  // Once it is saved, the list holds this very payee, and the form must not call its name taken.
  const [submittedName, setSubmittedName] = useState<string>();

  const { account } = input.identifier;
  const bank = banks.find(({ bankCode }) => bankCode === account?.bankCode);
  const currencies =
    edited || !bank
      ? []
      : Object.values(PaymentCurrency).filter((currency) => bank.supportedCurrencies.includes(currency));
  const currency = edited?.currency ?? currencies.find((entry) => entry === chosenCurrency) ?? PaymentCurrency.Hkd;

  const typedName = name.trim();
  const finalName = typedName || input.value?.account?.accountHolderName || '';
  const originalName = finalName === submittedName ? submittedName : edited?.name;
  const nameError = validateContactName({ name: finalName, payeeList: payees, isRequired: false, originalName }, t);

  const isLocked = lock.data?.getCreatePayeeLock.isThirdPartyPayeeRegistrationEnabled === false;
  const staysRegistered = Boolean(
    edited?.isRegisteredPayee && areIdentifiersEqual(edited, input.value ?? input.identifier),
  );
  const register = wantsRegistration && !isLocked && !staysRegistered;
  const isComplete = input.value !== undefined && !nameError && finalName !== '';

  /** Nothing when the form has something to say instead. */
  async function review(): Promise<PayeeDraft | undefined> {
    const identifier = input.value;
    if (!identifier || !isComplete) return undefined;
    // The bank refuses a duplicate too, so a list that cannot be read holds nobody up.
    const isDuplicate = await checkIsDuplicateIdentifier(identifier, currency, edited).catch(() => false);
    if (isDuplicate) return void input.refuse(t('payment.payee.errors.ERR_PAY_602.description'));
    setSubmittedName(finalName);
    return { name: finalName, identifier, currency, register };
  }

  return {
    input,
    banks,
    name,
    setName,
    nameError,
    isNameOptional: input.asksForHolder,
    currency,
    currencies,
    setCurrency(next: PaymentCurrency) {
      setCurrency(next);
      input.refuse(undefined);
    },
    register,
    isLocked,
    staysRegistered,
    losesRegistration: Boolean(edited?.isRegisteredPayee) && !staysRegistered,
    toggleRegistration: () => setWantsRegistration(!wantsRegistration),
    isComplete,
    review,
  };
}
