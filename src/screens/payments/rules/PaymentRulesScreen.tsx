/*
 * Lists a customer's standing instructions by kind, one card per kind, all loaded side by side by
 * separate hooks. Every card sits in a Turn that is told when its data has settled, be it with
 * rules, without them or, for most cards, with an error. Transfers and bills keep their card when
 * empty and offer a button to add one; the other kinds are left out unless they have rules, or,
 * for those drawn by renderGroup, an error to show. Savings and repayments are first merged from
 * several queries into the shape of a single one.
 */
import '#/domain/accounts/texts';
import type { ComponentProps } from 'react';
import { useFundsPullRules } from '#/domain/payments/pulls/useFundsPullRules';
import '#/domain/payments/rules/texts';
import './texts';
import '../pullFunds/texts';
import '../bills/hub/texts';
import { CardsInTurn, Turn } from '#/components/cardPage/CardsInTurn';
import { CardsPage } from '#/components/cardPage/CardsPage';
import { RecurringFxOrderStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useBillPaymentRules } from '#/domain/bills/rules/useBillPaymentRules';
import { useRecurringOrders } from '#/domain/fx/recurringOrders/useRecurringOrders';
import { RulesModule } from '#/domain/payments/rules/RulesModule';
import { useCreditRules } from '#/domain/payments/rules/repayment/useCreditRules';
import { useAccountRules, useAllSavingRules } from '#/domain/payments/rules/useAccountRules';
import { usePlannedTransfers } from '#/domain/remit/instructions/usePlannedTransfers';

/**
 * Limits the bills card alone; its onSeeAll leads to the full list.
 */
const MAX_RULES = 5;

/**
 * What renderGroup needs of a query. Undefined rules mean not known yet, while an empty list means
 * known and none: the first holds the Turn back, the second settles it without a card.
 */
type Group = Pick<ComponentProps<typeof RulesModule>, 'rules' | 'hasError' | 'refetch'>;

/** Few customers have such rules, so the card is there for them alone. */
const renderGroup = (title: string, group: Group, isKnown = group.rules !== undefined) => (
  <Turn isSettled={group.hasError || isKnown}>
    {(group.hasError || Boolean(group.rules?.length)) && (
      <RulesModule {...group} title={title} noItemsDescriptionTS="accounts.noRules.title" />
    )}
  </Turn>
);

export function PaymentRulesScreen() {
  const t = useTranslation();
  // isIncomplete is taken out of the rest because payments is spread into both the transfers and
  // the direct debits card, and only the former should receive it.
  const { transfers, directDebits, isIncomplete, ...payments } = usePlannedTransfers();
  const bills = useBillPaymentRules();
  const pulls = useFundsPullRules();
  const accounts = useDepositAccounts();
  // The id is undefined until the accounts have loaded, so this query depends on the one above.
  const { rules: accountRules, ...linked } = useAccountRules(accounts.customer?.mainAccount.id);
  const allSavings = useAllSavingRules();
  const { recurringOrders, ...exchanges } = useRecurringOrders(RecurringFxOrderStatus.Open);
  const credit = useCreditRules();
  // Keeps the Edda entries alone of the account's rules, as the saving rules come from allSavings.
  // The 'in' test comes first because not every member of the union has a __typename. Stays
  // undefined while the rules are unknown.
  const links = accountRules?.filter((rule) => '__typename' in rule && rule.__typename === 'Edda');
  // The rules stay undefined until both lists are there: two saving rules with links still loading
  // give undefined, not a list of two that grows later. An error in the accounts query counts too,
  // since the links can't be looked up without the account id.
  const savings = {
    rules: allSavings.rules && links && [...allSavings.rules, ...links],
    hasError: allSavings.hasError || linked.hasError || accounts.hasError,
    // Repeats all three queries, so that a retry covers whichever of them failed.
    refetch: () => Promise.all([allSavings.refetch(), linked.refetch(), accounts.refetch()]),
  };
  // Gives the credit queries the shape of a Group. Its Turn is settled by the loading flag passed
  // below instead of by the rules, so it can settle with undefined rules and no card.
  const repayments = {
    rules: credit.savingRules,
    hasError: credit.rulesError || credit.accountsError,
    refetch: () => Promise.all([credit.rulesRefetch(), credit.accountRefetch()]),
  };

  // Transfers and direct debits come from one query, so payments.refetch stands once for both in
  // the refresh list. The merged groups pass their combined refetch, which ends when all its parts
  // have.
  return (
    <CardsPage
      title={t('payment.rules.label')}
      onPullToRefresh={[
        payments.refetch,
        bills.refetch,
        pulls.refetch,
        savings.refetch,
        exchanges.refetch,
        repayments.refetch,
      ]}
    >
      <CardsInTurn
        footer={
          <Text type="Label2LightGrey700" px="XS">
            {t('payment.rules.footer')}
          </Text>
        }
      >
        <Turn isSettled={transfers !== undefined}>
          <RulesModule
            {...payments}
            title={t('payment.rules.section.transfers')}
            rules={transfers}
            isIncomplete={isIncomplete}
            skeletonLoadingCount={2}
            noItemsDescriptionTS="payment.rules.section.transfers.empty"
            noItemsButtonProps={{
              label: t('payment.rules.section.transfers.add'),
              onPress: () => NavigationService.navigateWithParams(Routes.TransferActionScreen),
            }}
          />
        </Turn>
        <Turn isSettled={bills.hasError || bills.rules !== undefined}>
          <RulesModule
            {...bills}
            title={t('payment.rules.section.bills')}
            maxCount={MAX_RULES}
            noItemsDescriptionTS="payment.billPayment.rules.empty"
            noItemsButtonProps={{
              label: t('payment.billPayment.hub.action.pay'),
              onPress: () => NavigationService.navigateWithParams(Routes.BillPaymentActionScreen),
            }}
            onSeeAll={() => NavigationService.navigateWithParams(Routes.BillPaymentRules)}
          />
        </Turn>
        <Turn isSettled={payments.hasError || directDebits !== undefined}>
          {Boolean(directDebits?.length) && (
            <RulesModule
              {...payments}
              title={t('payment.rules.section.directDebits')}
              rules={directDebits}
              noItemsDescriptionTS="accounts.noRules.title"
            />
          )}
        </Turn>
        {renderGroup(t('payment.pullFunds.rule.section'), pulls)}
        {renderGroup(t('payment.rules.section.savings'), savings)}
        {renderGroup(t('payment.rules.section.credit'), repayments, !credit.isRepaymentLoading)}
        {renderGroup(
          t('payment.rules.section.exchanges'),
          { ...exchanges, rules: recurringOrders },
          !exchanges.isLoading,
        )}
      </CardsInTurn>
    </CardsPage>
  );
}
