import '#/domain/payments/texts';
import '../texts';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import type { RepaymentRuleRow } from '#/domain/credit/repayment/useRecurringRepaymentRules';
import { SourceAccountField, SpecificAmountField } from '../form/fields';
import { RecurringRepaymentSuccess } from '../form/RecurringRepaymentSuccess';
import { RepaymentPage } from '../form/RepaymentPage';
import { useRepaymentConfirmModal } from '../form/useRepaymentConfirmModal';
import { useRepaymentForm } from '../form/useRepaymentForm';
import { type RepaymentSources, UnreadRules, WithRepaymentSources } from '../form/WithRepaymentSources';
import { getRecurringRepaymentMutationInput, isPaidAtOnce, toCompleteDraft } from '../repaymentOrder';
import { useRecurringRepaymentsValidation } from '../useRecurringRepaymentsValidation';
import { PastRepayment } from './PastRepayment';
import { RecurringRepaymentDrawer } from './RecurringRepaymentDrawer';
import { ScheduleFields } from './ScheduleFields';
import { useRuleChange } from './useRuleChange';

type Props = { sources: RepaymentSources; edited?: RepaymentRuleRow };

export function CreditRecurringRepaymentScreen({ route }: ScreenProps<'CreditRecurringRepayment'>) {
  const edited = route.params.defaultRecurringRepayment;
  if (edited && !edited.rule.nextRunDate) return <PastRepayment row={edited} />;
  return (
    <WithRepaymentSources>
      {(sources) =>
        sources.unreadRules ? (
          <UnreadRules {...sources.unreadRules} />
        ) : (
          <RuleForm sources={sources} edited={edited && asItIsNow(edited, sources)} />
        )
      }
    </WithRepaymentSources>
  );
}

/** The row is that of the moment in which the page was opened. */
function asItIsNow(row: RepaymentRuleRow, { activeRules, fromAccounts }: RepaymentSources): RepaymentRuleRow {
  const rule = activeRules.find(({ id }) => id === row.id);
  return rule ? { id: row.id, rule, fromAccount: fromAccounts.find(({ id }) => id === rule.fromAccount) } : row;
}

function RuleForm({ sources, edited }: Props) {
  const t = useTranslation();
  const form = useRepaymentForm(sources, { edited });
  const confirmation = useRepaymentConfirmModal(sources);
  const change = useRuleChange(edited?.id);
  const draft = toCompleteDraft(form);
  const isInstant = draft !== undefined && isPaidAtOnce(draft);
  const { isDuplicated } = useRecurringRepaymentsValidation(
    sources.activeRules,
    draft && { ...getRecurringRepaymentMutationInput(draft), id: edited?.id },
    !isInstant,
  );
  const isNothingToPay = isInstant && draft.amountCondition.count === 0;

  if (confirmation.success) return <RecurringRepaymentSuccess {...confirmation.success} />;
  if (change.result) return <RuleChanged result={change.result} />;
  return (
    <SubmissionFrame
      submission={confirmation.submission}
      onLeave={NavigationService.goBack}
      headline={confirmation.headline}
    >
      <RepaymentPage
        title={t(edited ? 'lending.credit.rule.edit' : 'lending.credit.rule.new')}
        leftComponent={edited ? CloseButtonProps : BackButtonProps}
        primaryBtn={{
          label: t(edited ? 'lending.credit.rule.save' : 'lending.credit.repay.review'),
          isDisabled: !draft || isDuplicated || isNothingToPay,
          onPress: () => draft && (edited ? change.askToSave(draft) : confirmation.onScheduleRepayment(draft)),
        }}
        tertiaryBtn={edited && { label: t('lending.credit.rule.delete'), onPress: change.askToDelete }}
      >
        <SourceAccountField form={form} />
        <RecurringRepaymentDrawer isAmount {...form} onChange={form.onUpdateOption} />
        <SpecificAmountField form={form} />
        <ScheduleFields form={form} isDuplicated={isDuplicated} canStartNow={!edited} rule={edited?.rule} />
      </RepaymentPage>
      {confirmation.modal}
      {change.modals}
    </SubmissionFrame>
  );
}

function RuleChanged({ result }: { result: 'saved' | 'deleted' }) {
  const t = useTranslation();
  const title =
    result === 'saved' ? 'payment.rules.details.saveChanges.successModal.title' : 'lending.credit.rule.deleted';
  return (
    <ConfirmationTemplate
      headerDisplay={{ iconName: 'tick', title: t(title) }}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
}
