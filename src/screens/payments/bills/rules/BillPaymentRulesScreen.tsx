import '../hub/texts';
import '#/screens/payments/rules/manage/texts';
import { RulesScreen } from '#/screens/payments/rules/manage/RulesScreen';
import { useBillPaymentRules } from './useBillPaymentRules';

export function BillPaymentRulesScreen() {
  const { rules, isLoading, hasError, refetch } = useBillPaymentRules();
  return (
    <RulesScreen
      rules={rules}
      loading={isLoading}
      hasError={hasError}
      onErrorRefetch={refetch}
      onPullToRefresh={[refetch]}
      emptyTS="payment.billPayment.rules.empty"
      footerTS="payment.rules.footer"
    />
  );
}
