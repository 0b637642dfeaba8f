import '#/domain/accounts/texts';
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
import { usePaymentRules } from '#/domain/payments/rules/usePaymentRules';

const MAX_RULES = 5;

export function PaymentRulesScreen() {
  const t = useTranslation();
  const { transfers, directDebits, ...payments } = usePaymentRules();
  const bills = useBillPaymentRules();
  const pulls = useFundsPullRules();
  const accounts = useDepositAccounts();
  const { rules: accountRules, ...linked } = useAccountRules(accounts.customer?.mainAccount.id);
  const allSavings = useAllSavingRules();
  const { recurringOrders, ...exchanges } = useRecurringOrders(RecurringFxOrderStatus.Open);
  const credit = useCreditRules();
  const links = accountRules?.filter((rule) => '__typename' in rule && rule.__typename === 'Edda');
  const savings = {
    rules: allSavings.rules && links && [...allSavings.rules, ...links],
    hasError: allSavings.hasError || linked.hasError || accounts.hasError,
    refetch: () => Promise.all([allSavings.refetch(), linked.refetch(), accounts.refetch()]),
  };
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
        exchanges.refetch,
        refetchCredit,
      ]}
    >
      <CardsInTurn
        footer={
          <Text type="Label2LightGrey700" px="XS">
            {t('payment.rules.footer')}
          </Text>
        }
      >
        <Turn isSettled={payments.hasError || transfers !== undefined}>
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
        <Turn isSettled={pulls.hasError || pulls.rules !== undefined}>
          {(pulls.hasError || Boolean(pulls.rules?.length)) && (
            <RulesModule
              {...pulls}
              title={t('payment.pullFunds.rule.section')}
              noItemsDescriptionTS="accounts.noRules.title"
            />
          )}
        </Turn>
        <Turn isSettled={savings.hasError || savings.rules !== undefined}>
          {(savings.hasError || Boolean(savings.rules?.length)) && (
            <RulesModule
              {...savings}
              title={t('payment.rules.section.savings')}
              noItemsDescriptionTS="accounts.noRules.title"
            />
          )}
        </Turn>
        <Turn isSettled={hasCreditError || !credit.isRepaymentLoading}>
          {(hasCreditError || credit.savingRules.length > 0) && (
            <RulesModule
              rules={credit.savingRules}
              hasError={hasCreditError}
              refetch={refetchCredit}
              title={t('payment.rules.section.credit')}
              noItemsDescriptionTS="accounts.noRules.title"
            />
          )}
        </Turn>
        <Turn isSettled={exchanges.hasError || !exchanges.isLoading}>
          {(exchanges.hasError || recurringOrders.length > 0) && (
            <RulesModule
              {...exchanges}
              rules={recurringOrders}
              title={t('payment.rules.section.exchanges')}
              noItemsDescriptionTS="accounts.noRules.title"
            />
          )}
        </Turn>
      </CardsInTurn>
    </CardsPage>
  );
}
