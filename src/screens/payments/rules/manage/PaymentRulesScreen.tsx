import { useFundsPullRules } from '#/screens/payments/pullFunds/rules/useFundsPullRules';
import '../texts';
import './texts';
import '#/screens/payments/pullFunds/texts';
import '#/screens/payments/bills/hub/texts';
import '#/screens/accounts/rules/texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { useDepositAccounts } from '#/screens/accounts/data/useDepositAccounts';
import { useAccountRules } from '#/screens/accounts/rules/useAccountRules';
import { useBillPaymentRules } from '#/screens/payments/bills/rules/useBillPaymentRules';
import { CardsPage } from './CardsPage';
import { RulesModule } from './RulesModule';
import { usePaymentRules } from './usePaymentRules';

const MAX_RULES = 5;

export function PaymentRulesScreen() {
  const t = useTranslation();
  const { transfers, directDebits, ...payments } = usePaymentRules();
  const bills = useBillPaymentRules();
  const pulls = useFundsPullRules();
  const accountId = useDepositAccounts().customer?.mainAccount.id;
  const savings = useAccountRules(accountId);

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
