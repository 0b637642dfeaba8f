/*
 * Lists the planned bill payments by feeding the bills query into the shared RulesScreen. The two
 * bare imports run the text modules; the wording for an empty list is defined among the hub's
 * texts.
 */
import '../hub/texts';
import '../../rules/texts';
import { useBillPaymentRules } from '#/domain/bills/rules/useBillPaymentRules';
import { RulesScreen } from '../../rules/RulesScreen';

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
