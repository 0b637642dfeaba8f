import { useState } from 'react';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { amountWithCurrency } from '#/components/numbers/money';
import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import type { NamedAccount } from '#/domain/accounts/data/getAccountName';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { getSortedAccounts } from '#/domain/accounts/data/getSortedAccounts';
import type { DepositAccount } from '#/domain/accounts/data/useDepositAccounts';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import type { PaymentRuleFragment } from '#/domain/payments/pulls/pullFunds.generated';
import { UpdateInwardEddaDocument } from '#/domain/payments/pulls/pullFunds.generated';
import { GetPaymentRulesDocument } from '#/domain/payments/rules/paymentRules.generated';
import { useListChange } from '#/domain/payments/rules/useListChange';
import { usePaymentRules } from '#/domain/payments/rules/usePaymentRules';
import { ConfirmationKeyTitles } from '#/domain/payments/transfers/confirmation/confirmationRows';
import { AccountRow } from '../AccountRow';
import '../texts';
import '../../rules/texts';

export function EditInwardEddaScreen({ route }: ScreenProps<'EditInwardEddaScreen'>) {
  const { customer, isLoading, refetch } = useDepositAccounts({ notifyOnNetworkStatusChange: true });
  // Balances are read again whenever money moves. What the customer has entered outlasts that.
  const [accounts, setAccounts] = useState<DepositAccount[]>();
  const { directDebits } = usePaymentRules('cache-first');
  const { paymentRuleData: opened } = route.params;
  const latest = customer && getSortedAccounts(customer);
  if (latest && JSON.stringify(latest) !== JSON.stringify(accounts)) setAccounts(latest);

  if (accounts) {
    const rule = directDebits?.find(({ id }) => id === opened.id) ?? opened;
    return <EditInwardEddaScreenComponent accounts={accounts} paymentRuleData={rule} />;
  }
  return isLoading ? <FullscreenLoadingWheel /> : <FullscreenError withNavbar refetch={refetch} />;
}

type Props = { accounts: readonly DepositAccount[]; paymentRuleData: PaymentRuleFragment };

/** The paying account is the customer's choice, and so is the cap where the merchant has not fixed the amount. */
function EditInwardEddaScreenComponent({ accounts, paymentRuleData: rule }: Props) {
  const t = useTranslation();
  const { change } = useListChange(GetPaymentRulesDocument);
  const { askToConfirm, changeModals } = useConfirmedChange();
  // What is left alone follows the direct debit.
  const [entered, setEntered] = useState<{ fromAccount?: NamedAccount & { id: string }; amount?: number }>({});
  const { fromAccount = rule.fromAccount, amount } = { amount: rule.amount, ...entered };
  const amountLabel = t(rule.isAmountFixed ? ConfirmationKeyTitles.AMOUNT : 'payment.rules.directDebit.limit');

  function review() {
    if (!amount) return;
    const input = { id: rule.id, fromAccountId: fromAccount.id, amount };
    askToConfirm({
      title: t('payment.pullFunds.edda.confirm'),
      cancelLabel: t('common.cta.cancel'),
      keyValues: [
        { keyTitle: t(ConfirmationKeyTitles.TO), value: rule.toCustomerName, multipleLines: true },
        { keyTitle: t(ConfirmationKeyTitles.FROM), value: getAccountName(t, fromAccount) },
        { keyTitle: amountLabel, value: amountWithCurrency(amount, rule.currency) },
      ],
      send: () =>
        change({
          failure: 'No changed direct debit',
          send: async () =>
            (await apolloClient.mutate({ mutation: UpdateInwardEddaDocument, variables: { input } })).data
              ?.updateInwardEdda,
          readBack: ({ paymentRules }) =>
            paymentRules.find(
              (now) => now.id === rule.id && now.amount === amount && now.fromAccount.id === fromAccount.id,
            ),
        }).then(Boolean),
      success: {
        title: t('payment.pullFunds.edda.success'),
        onClose: NavigationService.goBack,
      },
    });
  }

  return (
    <GroundPage>
      <StepTemplate
        primaryBtn={{
          label: t('payment.pullFunds.review'),
          isDisabled: !amount || (amount === rule.amount && fromAccount.id === rule.fromAccount.id),
          onPress: review,
        }}
      >
        <PageHeading title={t('payment.pullFunds.edda.title')} description={rule.toCustomerName} />
        <HeadlineAmountInput
          label={amountLabel}
          currency={rule.currency}
          value={amount}
          onChange={(changed) => setEntered({ ...entered, amount: changed })}
          isDisabled={rule.isAmountFixed}
          helperText={rule.isAmountFixed ? t('payment.pullFunds.edda.fixed') : undefined}
        />
        <AccountRow
          label={t(ConfirmationKeyTitles.FROM)}
          accounts={accounts}
          selected={fromAccount}
          onSelect={(chosen) => setEntered({ ...entered, fromAccount: chosen })}
        />
      </StepTemplate>
      {changeModals}
    </GroundPage>
  );
}
