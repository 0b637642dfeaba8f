/*
 * Shows one planned payment or direct debit, found by the rule id in the route among the lists of
 * usePaymentRules. OpenedRecord stands between the lists and the page: it supplies the loading and
 * error views, and goes on showing the last seen rule once the lists no longer hold it. A direct
 * debit gets a read-only RulePage, with editing on another screen and cancelling behind a
 * confirmation. Any other rule goes to RuleEditor, which holds the unsaved input and calls back
 * here to save or delete.
 */
import { Routes } from '#/core/navigation/routes';
import './texts';
import '#/domain/payments/rules/texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { fromHongKongDay } from '#/components/dates/hongKongTime';
import { IconInitials } from '#/components/initials/IconInitials';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { amountWithCurrency } from '#/components/numbers/money';
import { EddaStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { getFrequencyText } from '#/domain/payments/rules/Frequency';
import { getPaymentRuleTerms } from '#/domain/payments/rules/paymentRuleTerms';
import { getPaymentTitleTS } from '#/domain/payments/rules/ruleTexts';
import { Status } from '#/domain/payments/rules/Status';
import { usePaidAddress } from '#/domain/payments/rules/usePaidAddress';
import { isDirectDebit, type ListedPaymentRule, usePaymentRules } from '#/domain/payments/rules/usePaymentRules';
import { ConfirmationKeyTitles, presentRows } from '#/domain/payments/transfers/confirmation/confirmationRows';
import { CreditUsageModal } from './CreditUsageModal';
import { OpenedRecord } from './OpenedRecord';
import { RuleEditor } from './RuleEditor';
import { RuleNote } from './RuleNote';
import { RulePage } from './RulePage';
import { useIsDomesticPaymentRuleFrozen } from './useIsDomesticPaymentRuleFrozen';
import { useDeleteFpsPayment, useDeletePayment, useEditFpsPayment } from './usePaymentRuleChanges';

export function EditPaymentScreen({ route }: ScreenProps<'EditPaymentScreen'>) {
  const { transfers = [], directDebits = [], ...query } = usePaymentRules('cache-first');
  // Searched anew on every render, so a refreshed list hands the page the new version of the rule.
  // An id found in neither list gives undefined, which OpenedRecord answers with the last seen
  // rule, the loading wheel or the error view.
  const current = [...transfers, ...directDebits].find(({ id }) => id === route.params.ruleId);
  // The two kinds are separate components because they call different hooks. Choosing between them
  // inside one component would make its hook calls conditional.
  return (
    <OpenedRecord query={query} record={current}>
      {(rule) => (isDirectDebit(rule) ? <DirectDebit rule={rule} /> : <PlannedTransfer rule={rule} />)}
    </OpenedRecord>
  );
}

function PlannedTransfer({ rule }: { rule: ListedPaymentRule }) {
  const t = useTranslation();
  const { editFpsPayment } = useEditFpsPayment(rule);
  // Both delete hooks run whatever the kind of rule, since hooks may not be called conditionally.
  // The choice between their functions falls in onDelete, by rule.isFps.
  const { deleteScheduledFpsPayment } = useDeleteFpsPayment();
  const { deleteScheduledPayment } = useDeletePayment();
  const { description, fromAccount, toCustomerName, nextTransactionDate } = rule;
  const address = usePaidAddress()(rule);
  // The date is a Hong Kong calendar day, so it is converted by that zone and not the phone's. A
  // rule without a next date passes its empty value on unconverted.
  const { isFrozen } = useIsDomesticPaymentRuleFrozen({
    dateToTransfer: nextTransactionDate && fromHongKongDay(nextTransactionDate),
  });

  // Being frozen outranks being held: a suspended rule with a frequency that is also frozen shows
  // 'recurringPayment.isFrozen', not 'isHeld'. With neither, the note is false and React draws
  // nothing. The credit usage modal is passed as children, which RuleEditor leaves out while the
  // rule is frozen.
  return (
    <RuleEditor
      title={t(getPaymentTitleTS(rule))}
      icon={<IconInitials name={toCustomerName} size="LG" isKiv={!rule.isFps} />}
      name={toCustomerName}
      note={
        (isFrozen && (
          <RuleNote reason={rule.frequency ? 'recurringPayment.isFrozen' : 'scheduledPayment.isFrozen'} />
        )) ||
        (rule.status === EddaStatus.Suspended && <RuleNote reason="isHeld" />)
      }
      address={address}
      rows={presentRows([
        { keyTitle: t(ConfirmationKeyTitles.FROM), value: getAccountName(t, fromAccount, rule.currency) },
        { keyTitle: t(ConfirmationKeyTitles.TO), value: address, multipleLines: true },
        description && { keyTitle: t(ConfirmationKeyTitles.DESCRIPTION), value: description, multipleLines: true },
      ])}
      terms={getPaymentRuleTerms(rule)}
      currency={rule.currency}
      isFrozen={isFrozen}
      onSave={editFpsPayment}
      onDelete={() => (rule.isFps ? deleteScheduledFpsPayment : deleteScheduledPayment)(rule)}
    >
      {fromAccount.__typename === 'CreditAccount' && <CreditUsageModal />}
    </RuleEditor>
  );
}

function DirectDebit({ rule }: { rule: ListedPaymentRule }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { deleteScheduledPayment } = useDeletePayment();
  const { askToConfirm, changeModals } = useConfirmedChange();

  // Takes the press handler out, because the rest travels as navigation parameters, and those
  // should be plain data without functions.
  const { onItemPress: _, ...paymentRuleData } = rule;

  // Only describes the change to askToConfirm; the deletion itself sits in send. Its dialogs come
  // back as changeModals and must stay rendered below, or there would be nothing to confirm in.
  // Closing the success message leaves the page, which OpenedRecord has kept filled although the
  // rule may be gone from the list.
  const cancel = () =>
    askToConfirm({
      title: t('payment.rules.directDebit.cancel.title'),
      cancelLabel: t('common.cta.keep'),
      description: t('payment.rules.directDebit.cancel.description', { merchant: rule.toCustomerName }),
      send: () => deleteScheduledPayment(rule),
      success: { title: t('payment.rules.directDebit.cancel.done'), onClose: NavigationService.goBack },
    });

  return (
    <>
      <RulePage
        title={t(getPaymentTitleTS(rule))}
        icon={<IconInitials name={rule.toCustomerName} size="LG" />}
        name={rule.toCustomerName}
        note={<Status rule={rule} containerStyle={{ alignSelf: 'center' }} />}
        rows={presentRows([
          {
            keyTitle: t(rule.isAmountFixed ? ConfirmationKeyTitles.AMOUNT : 'payment.rules.directDebit.limit'),
            value: amountWithCurrency(rule.amount, rule.currency),
          },
          rule.frequency && {
            keyTitle: t('payment.frequency.drawer.title'),
            value: getFrequencyText(t, rule.frequency),
          },
          { keyTitle: t(ConfirmationKeyTitles.FROM), value: getAccountName(t, rule.fromAccount) },
          rule.nextTransactionDate && {
            keyTitle: t('payment.rules.directDebit.next'),
            value: dates.getLocalisedFormat('dayMonthYear', rule.nextTransactionDate),
          },
          {
            keyTitle: t('payment.rules.directDebit.since'),
            value: dates.getLocalisedFormat('dayMonthYear', rule.startDate),
          },
        ])}
        primaryBtn={{
          label: t('common.cta.edit'),
          // Hands over the rule's data as it is at the press, not its id, so later changes to the
          // list don't reach those parameters.
          onPress: () => NavigationService.navigateWithParams(Routes.EditInwardEddaScreen, { paymentRuleData }),
        }}
        secondaryBtn={{ label: t('payment.rules.directDebit.cancel.cta'), onPress: cancel }}
      />
      {changeModals}
    </>
  );
}
