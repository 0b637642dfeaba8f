import '../texts';
import { useState } from 'react';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { inHkd } from '#/components/numbers/inHkd';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { PayingAccountCard } from '#/domain/accounts/pickers/PayingAccountCard';
import { SelectAccountList } from '#/domain/accounts/pickers/SelectAccountList';
import { RecurringRepaymentOptions } from '#/domain/credit/repayment/RecurringRepaymentOptions';
import type { RepaymentForm } from './useRepaymentForm';

const LARGEST_AMOUNT = 99_999_999.99;

export function SourceAccountField({ form }: { form: RepaymentForm }) {
  const t = useTranslation();
  const drawer = useIsVisible();
  const { fromAccount, fromAccounts } = form;
  if (!fromAccount) return null;

  return (
    <>
      <PayingAccountCard
        icon={fromAccount.__typename === 'MainAccount' ? 'wallet' : 'goals'}
        name={getAccountName(t, fromAccount)}
        available={inHkd(form.fromBalance)}
        onChange={fromAccounts.length > 1 ? drawer.show : undefined}
      />
      <ScrollViewDrawer isVisible={drawer.isVisible} title={t('lending.credit.repay.from')} onDismiss={drawer.hide}>
        <SelectAccountList
          aria-label={t('lending.credit.repay.from')}
          accounts={fromAccounts}
          selectedAccountId={fromAccount.id}
          onSelect={(account) => {
            drawer.hide();
            form.onUpdateFromAccount(account);
          }}
        />
      </ScrollViewDrawer>
    </>
  );
}

export function SpecificAmountField({ form: { amountCondition, onTypeAmount } }: { form: RepaymentForm }) {
  const t = useTranslation();
  const [typed, setTyped] = useState(amountCondition.count === 0 ? undefined : amountCondition.count);
  if (amountCondition.type !== RecurringRepaymentOptions.A_SPECIFIC_AMOUNT) return null;

  return (
    <Card disableShadow py="M">
      <HeadlineAmountInput
        label={t('lending.credit.repay.typedAmount')}
        currency={CurrencyCode.HKD}
        // A typed 0 stays in the field, since "0.50" begins with it.
        value={amountCondition.count || (typed === 0 ? 0 : undefined)}
        onChange={(amount) => {
          setTyped(amount);
          onTypeAmount(amount && Math.min(amount, LARGEST_AMOUNT));
        }}
      />
    </Card>
  );
}
