import '#/domain/accounts/texts';
import { useFundsPullRules } from '#/domain/payments/pulls/useFundsPullRules';
import '#/domain/payments/rules/texts';
import './texts';
import '../pullFunds/texts';
import '../bills/hub/texts';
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
import { usePaymentRules } from '#/domain/payments/rules/usePaymentRules';

const MAX_RULES = 5;

export function PaymentRulesScreen() {
  const t = useTranslation();
  const { transfers, directDebits, ...payments } = usePaymentRules();
  const bills = useBillPaymentRules();
  const pulls = useFundsPullRules();
  const accountId = useDepositAccounts().customer?.mainAccount.id;
  const { rules: accountRules, ...linked } = useAccountRules(accountId);
  const savings = useAllSavingRules();
  const { recurringOrders, ...exchanges } = useRecurringOrders(RecurringFxOrderStatus.Open);
  const credit = useCreditRules();
  const links = accountRules?.filter((rule) => '__typename' in rule && rule.__typename === 'Edda');
  const hasCreditError = credit.rulesError || credit.accountsError;
  const refetchCredit = () => Promise.all([credit.rulesRefetch(), credit.accountRefetch()]);

  return (
    <CardsPage
      title={t('payment.rules.label')}
      onPullToRefresh={[
        payments.refetch,
        bills.refetch,
        pulls.refetch,
        savings.refetch,
        linked.refetch,
        exchanges.refetch,
        refetchCredit,
      ]}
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
      {(savings.hasError || linked.hasError || Boolean(savings.rules?.length || links?.length)) && (
        <RulesModule
          rules={savings.rules && links && [...savings.rules, ...links]}
          hasError={savings.hasError || linked.hasError}
          refetch={() => Promise.all([savings.refetch(), linked.refetch()])}
          title={t('payment.rules.section.savings')}
          noItemsDescriptionTS="accounts.noRules.title"
        />
      )}
      {(hasCreditError || credit.savingRules.length > 0) && (
        <RulesModule
          rules={credit.savingRules}
          hasError={hasCreditError}
          refetch={refetchCredit}
          title={t('payment.rules.section.credit')}
          noItemsDescriptionTS="accounts.noRules.title"
        />
      )}
      {(exchanges.hasError || recurringOrders.length > 0) && (
        <RulesModule
          {...exchanges}
          rules={recurringOrders}
          title={t('payment.rules.section.exchanges')}
          noItemsDescriptionTS="accounts.noRules.title"
        />
      )}
      <Text type="Label2LightGrey700" px="XS">
        {t('payment.rules.footer')}
      </Text>
    </CardsPage>
  );
}
