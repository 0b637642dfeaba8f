/*
 * Opens one planned bill payment for editing or deletion. The outer component finds the rule in
 * the loaded list by the route's id, and the inner one turns it into what RuleEditor works with:
 * rows, terms, amount checks and fees. On saving, the edited terms travel the other way and become
 * a schedule for editBillPayment.
 */
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { MerchantIcon } from '#/domain/bills/merchants/MerchantIcon';
import { getEpscoTranslation } from '#/domain/bills/merchants/merchantTerms';
import {
  getBillPaymentDateToTransfer,
  getBillPaymentFrequency,
  getBillPaymentRecurringEndCondition,
  isRecurringBillPaymentRule,
} from '#/domain/bills/rules/billRuleSchedule';
import type { BillPaymentRuleFragment } from '#/domain/bills/rules/billRules.generated';
import {
  useBillPaymentRules,
  useDeleteBillPayment,
  useEditBillPayment,
} from '#/domain/bills/rules/useBillPaymentRules';
import { Frequency } from '#/domain/payments/rules/Frequency';
import { getBillPaymentTitleTS } from '#/domain/payments/rules/ruleTexts';
import { ConfirmationKeyTitles } from '#/domain/payments/transfers/confirmation/confirmationRows';
import { CreditUsageModal } from '../../rules/CreditUsageModal';
import { OpenedRecord } from '../../rules/OpenedRecord';
import { RuleEditor } from '../../rules/RuleEditor';
import { getBillFeeRow, getBillRows } from '../billKeyValues';
import { getBillBoundsError } from '../flow/amountChecks';
import { BILL_FREQUENCIES, toBillSchedule } from '../flow/billSchedule';
import { useFrozenRule } from './useFrozenRule';

export function EditBillPaymentScreen({ route }: ScreenProps<'EditBillPayment'>) {
  // The record is undefined both before the rules have arrived and when none has this id. The rest
  // of the query goes along to OpenedRecord, so that it has more to go on than a missing record.
  const { rules, ...query } = useBillPaymentRules();
  return (
    <OpenedRecord query={query} record={rules?.find(({ id }) => id === route.params.ruleId)}>
      {(rule) => <PlannedBill rule={rule} />}
    </OpenedRecord>
  );
}

/**
 * Takes a rule that has been found, so its hooks can run without checking for undefined first.
 */
function PlannedBill({ rule }: { rule: BillPaymentRuleFragment }) {
  const t = useTranslation();
  const locale = useLocale();
  // Used for the transfer date shown. `onSave` calls toHongKongDay() afresh, so a screen left open
  // past midnight doesn't build its schedule on the day of an earlier render.
  const today = useHongKongToday();
  const { isFrozen, insightsBox } = useFrozenRule({ rule });
  const { editBillPayment } = useEditBillPayment();
  const { deleteScheduledBillPayment } = useDeleteBillPayment();
  const { id, merchant, bill, currency, fromAccount } = rule;
  // A one-off payment reaches the editor with an undefined frequency, as Frequency.ONCE is mapped
  // away below; other values pass unchanged. The end condition has its own check and is read just
  // for recurring rules.
  const frequency = getBillPaymentFrequency(rule);

  // The bounds check and the fee row are functions of the amount, so they can follow what's being
  // typed and not just the saved figure. A start date of null becomes undefined, like the other
  // absent terms. `onSave` takes the amount out of the terms and hands the remainder to
  // toBillSchedule, so a term added to the editor also ends up there. CreditUsageModal is mounted
  // just for a rule paid from a credit account.
  return (
    <RuleEditor
      title={t(getBillPaymentTitleTS(rule))}
      icon={<MerchantIcon merchant={merchant} size="LG" />}
      name={getEpscoTranslation(locale, merchant.merchantName)}
      note={insightsBox}
      rows={[
        ...getBillRows(t, locale, bill, rule.billAccount),
        { keyTitle: t(ConfirmationKeyTitles.FROM), value: getAccountName(t, fromAccount) },
      ]}
      terms={{
        amount: rule.amount,
        dateToTransfer: toHongKongDay(getBillPaymentDateToTransfer(rule, today)),
        firstDate: rule.scheduleDetails?.scheduleStartDate ?? undefined,
        frequency: frequency === Frequency.ONCE ? undefined : frequency,
        recurringEndCondition: isRecurringBillPaymentRule(rule) ? getBillPaymentRecurringEndCondition(rule) : undefined,
      }}
      currency={currency}
      frequencies={BILL_FREQUENCIES}
      isFrozen={isFrozen}
      getAmountError={(amount) => getBillBoundsError(t, bill, amount, currency)}
      getFeeRow={(amount) => getBillFeeRow(t, { amount, fromAccount, bill }, currency)}
      onSave={({ amount, ...schedule }) =>
        editBillPayment({ paymentInstructionId: id, amount, schedule: toBillSchedule(schedule, toHongKongDay()) })
      }
      onDelete={() => deleteScheduledBillPayment(id)}
    >
      {fromAccount.__typename === 'CreditAccount' && <CreditUsageModal />}
    </RuleEditor>
  );
}
