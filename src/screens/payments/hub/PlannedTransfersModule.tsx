/*
 * Shows up to three planned transfers on the hub, with a header button that leads to all payment
 * rules. It takes up no room until there is at least one transfer.
 */
import './texts';
import '#/domain/accounts/texts';
import { StyleSheet } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { RulesList } from '#/domain/payments/rules/RulesList';
import { usePlannedTransfers } from '#/domain/remit/instructions/usePlannedTransfers';

const SHOWN_RULES = 3;

/** The next transfers that are made by themselves. Without any, or an answer, the hub's last list leads to all rules. */
export function PlannedTransfersModule() {
  const t = useTranslation();
  const { transfers } = usePlannedTransfers();
  // Covers both undefined, when there is no answer, and an empty list. `RulesList` is thus mounted
  // only with transfers to show, which is why `isLoading` can be fixed at false.
  if (!transfers?.length) return null;
  return (
    <Module
      headerTitle={t('payment.actionHub.planned.title')}
      onHeaderButtonPress={() => NavigationService.navigateWithParams(Routes.PaymentRules)}
      moduleBodyStyle={styles.body}
    >
      <RulesList
        isPressable
        rules={transfers}
        maxCount={SHOWN_RULES}
        isLoading={false}
        noItemsDescriptionTS="accounts.noRules.title"
      />
    </Module>
  );
}

const styles = StyleSheet.create({ body: { padding: 0, overflow: 'hidden' } });
