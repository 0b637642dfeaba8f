/*
 * Lists standing instructions in sections by kind, each fed by its own hook apart from transfers
 * and direct debits, which share one. Transfers and bills are shown even when empty, with a button
 * to start one. Direct debits appear once there are some, while fund pulls and savings also appear
 * when their query failed, so that the error can be seen and retried.
 */
import '#/domain/accounts/texts';
import { useFundsPullRules } from '#/domain/payments/pulls/useFundsPullRules';
import '#/domain/payments/rules/texts';
import './texts';
import '../../pullFunds/texts';
import '../../bills/hub/texts';
import { CardsPage } from '#/components/cardPage/CardsPage';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useBillPaymentRules } from '#/domain/bills/rules/useBillPaymentRules';
import { RulesModule } from '#/domain/payments/rules/RulesModule';
import { useAccountRules } from '#/domain/payments/rules/useAccountRules';
import { usePaymentRules } from '#/domain/payments/rules/usePaymentRules';

/**
 * Caps the bills and savings sections, which both have an onSeeAll leading to the rest.
 */
const MAX_RULES = 5;

export function PaymentRulesScreen() {
  const t = useTranslation();
  // The rest holds the query's state and refetch, and is spread into both sections that draw on
  // it. Their lists are passed separately as rules.
  const { transfers, directDebits, ...payments } = usePaymentRules();
  const bills = useBillPaymentRules();
  const pulls = useFundsPullRules();
  // Undefined until the accounts are loaded. The savings section waits for it, because its link to
  // all account rules needs the id as a parameter.
  const accountId = useDepositAccounts().customer?.mainAccount.id;
  const savings = useAccountRules(accountId);

  // Pulling down repeats the queries of all sections, including those hidden for want of rules, so
  // a section can appear after a refresh.
  return (
    <CardsPage
      title={t('payment.rules.label')}
      onPullToRefresh={[payments.refetch, bills.refetch, pulls.refetch, savings.refetch]}
    >
      <RulesModule
        {...payments}
        title={t('payment.rules.section.transfers')}
        rules={transfers}
        skeletonLoadingCount={2}
        noItemsDescriptionTS="payment.rules.section.transfers.empty"
        noItemsButtonProps={{
          label: t('payment.rules.section.transfers.add'),
          onPress: () => NavigationService.navigateWithParams(Routes.TransferActionScreen),
        }}
      />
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
      {Boolean(directDebits?.length) && (
        <RulesModule
          {...payments}
          title={t('payment.rules.section.directDebits')}
          rules={directDebits}
          noItemsDescriptionTS="accounts.noRules.title"
        />
      )}
      {(pulls.hasError || Boolean(pulls.rules?.length)) && (
        <RulesModule
          {...pulls}
          title={t('payment.pullFunds.rule.section')}
          noItemsDescriptionTS="accounts.noRules.title"
        />
      )}
      {accountId && (savings.hasError || Boolean(savings.rules?.length)) && (
        <RulesModule
          {...savings}
          title={t('payment.rules.section.savings')}
          maxCount={MAX_RULES}
          noItemsDescriptionTS="accounts.noRules.title"
          onSeeAll={() => NavigationService.navigateWithParams(Routes.AccountRules, { accountId })}
        />
      )}
      <Text type="Label2LightGrey700" px="XS">
        {t('payment.rules.footer')}
      </Text>
    </CardsPage>
  );
}
