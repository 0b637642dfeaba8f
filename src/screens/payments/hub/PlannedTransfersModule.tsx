import './texts';
import '#/domain/accounts/texts';
import '#/domain/payments/rules/texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { RulesModule } from '#/domain/payments/rules/RulesModule';
import { usePaymentRules } from '#/domain/payments/rules/usePaymentRules';

const SHOWN_RULES = 3;

/** The next transfers that are made by themselves. Nothing for whoever has planned none. */
export function PlannedTransfersModule() {
  const t = useTranslation();
  const { transfers, hasError, refetch } = usePaymentRules();
  if (!hasError && !transfers?.length) return null;
  return (
    <RulesModule
      title={t('payment.actionHub.planned.title')}
      rules={transfers}
      maxCount={SHOWN_RULES}
      hasError={hasError}
      refetch={refetch}
      noItemsDescriptionTS="accounts.noRules.title"
      onSeeAll={() => NavigationService.navigateWithParams(Routes.PaymentRules)}
    />
  );
}
