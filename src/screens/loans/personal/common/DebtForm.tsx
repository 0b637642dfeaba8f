import './texts';
import { useState } from 'react';
import { KRVNumericInput } from '#/components/krvNumericInput/KRVNumericInput';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { type DebtAnswer, DebtBox, monthlyAmountOf, SecuredDebtOptionsKeys } from '#/domain/loans/debts/DebtBox';

export type Debts = { monthlySecuredDebt: number; totalUnsecuredDebt: number; monthlyUnsecuredDebt: number };

const LARGEST_DEBT = 99_999_999;

function answerOf(amount: number | undefined): DebtAnswer {
  if (amount === undefined) return {};
  return amount > 0 ? { key: SecuredDebtOptionsKeys.YES_KEY, amount } : { key: SecuredDebtOptionsKeys.NO_KEY };
}

/** `debts` is missing until every question has its answer. */
export function useDebtForm(initial?: Partial<Debts>) {
  const [secured, setSecured] = useState(answerOf(initial?.monthlySecuredDebt));
  const [unsecured, setUnsecured] = useState(answerOf(initial?.monthlyUnsecuredDebt));
  const [total, setTotal] = useState(initial?.totalUnsecuredDebt || undefined);

  const monthlySecuredDebt = monthlyAmountOf(secured);
  const monthlyUnsecuredDebt = monthlyAmountOf(unsecured);
  const totalUnsecuredDebt = monthlyUnsecuredDebt === 0 ? 0 : total || undefined;
  const debts: Debts | undefined =
    monthlySecuredDebt === undefined || monthlyUnsecuredDebt === undefined || totalUnsecuredDebt === undefined
      ? undefined
      : { monthlySecuredDebt, monthlyUnsecuredDebt, totalUnsecuredDebt };
  return { debts, secured, setSecured, unsecured, setUnsecured, total, setTotal };
}

export function DebtForm({ form, isDisabled = false }: { form: ReturnType<typeof useDebtForm>; isDisabled?: boolean }) {
  const t = useTranslation();
  return (
    <>
      <DebtBox kind="secured" answer={form.secured} isDisabled={isDisabled} onChange={form.setSecured} />
      <DebtBox kind="unsecured" answer={form.unsecured} isDisabled={isDisabled} onChange={form.setUnsecured}>
        <KRVNumericInput
          title={t('personalLoan.application.debts.totalUnsecured')}
          unit={CurrencyCode.HKD}
          value={form.total}
          maxValue={LARGEST_DEBT}
          isDisabled={isDisabled}
          onChangeNumber={form.setTotal}
        />
      </DebtBox>
    </>
  );
}
