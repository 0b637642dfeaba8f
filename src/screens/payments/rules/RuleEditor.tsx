/*
 * Edits the amount and schedule of a planned payment, or stops it. The rule's own terms come in as
 * a prop and only the customer's changes are held in state; the two are merged on every render
 * into a draft, which decides whether saving is possible and is what gets sent. Saving and
 * stopping both pass through askToConfirm and go back once the success message is closed. A frozen
 * rule is shown as plain rows, with the hotline as its sole button.
 */
import '#/domain/payments/rules/texts';
import './texts';
import { type ComponentProps, useState } from 'react';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { amountWithCurrency } from '#/components/numbers/money';
import { useHotline } from '#/core/device/useHotline';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { areSameTerms, hasSameDays, type RuleTerms } from '#/domain/payments/rules/paymentRuleTerms';
import {
  ConfirmationKeyTitles,
  type ConfirmationRow,
  presentRows,
} from '#/domain/payments/transfers/confirmation/confirmationRows';
import { ScheduleCard } from '#/domain/payments/transfers/schedule/ScheduleCard';
import { addToDay, type Schedule } from '#/domain/payments/transfers/schedule/schedule';
import { getScheduleRows } from './getScheduleRows';
import { RulePage, type RulePageProps } from './RulePage';

/**
 * The two buttons are left out because the editor sets them itself, by whether the rule is frozen.
 */
type Props = Omit<RulePageProps, 'primaryBtn' | 'secondaryBtn'> &
  Pick<ComponentProps<typeof ScheduleCard>, 'frequencies'> & {
    /**
     * The rule as it stands now, not as it was when the page opened: both the fallback for
     * untouched fields and the measure of what has changed.
     */
    terms: RuleTerms;
    currency: string;
    isFrozen: boolean;
    /** Where whoever is paid gets the money. */
    address?: string;
    /**
     * Gets undefined for an empty field. Any text it returns is shown at the input and blocks
     * saving.
     */
    getAmountError?: (amount: number | undefined) => string | undefined;
    /** What each payment costs on top. */
    getFeeRow?: (amount: number) => ConfirmationRow | false;
    onSave: (terms: RuleTerms) => Promise<unknown>;
    onDelete: () => Promise<boolean>;
  };

/** Changes or stops a planned payment. While it is frozen, only the bank can still hold it back. */
export function RuleEditor(props: Props) {
  const {
    terms,
    currency,
    isFrozen,
    address,
    frequencies,
    getAmountError,
    getFeeRow,
    onSave,
    onDelete,
    rows,
    children,
    ...page
  } = props;
  const t = useTranslation();
  const today = useHongKongToday();
  const hotline = useHotline();
  // What is left alone follows the rule, which another phone or the payment itself may change meanwhile.
  const [entered, setEntered] = useState<{ amount?: number; schedule?: Schedule }>({});
  // Spreading lets an emptied field win over the rule: with terms of 100, an untouched {} gives
  // 100, but { amount: undefined } gives undefined, so the input stays empty instead of jumping
  // back to 100. The schedule has no empty state and simply falls back to the terms.
  const { amount, schedule = terms } = { amount: terms.amount, ...entered };
  const { askToConfirm, changeModals } = useConfirmedChange();

  // Shared by both confirmations and the frozen page, so that they describe a payment alike. The
  // fee is worked out for the amount shown, not for the saved one.
  const rowsOf = (shown: RuleTerms) =>
    presentRows([
      { keyTitle: t(ConfirmationKeyTitles.AMOUNT), value: amountWithCurrency(shown.amount, currency) },
      getFeeRow?.(shown.amount),
      ...getScheduleRows(t, shown),
    ]);
  // Without an address the filter leaves the name alone, with no trailing line break.
  const to = {
    keyTitle: t(ConfirmationKeyTitles.TO),
    value: [page.name, address].filter(Boolean).join('\n'),
    multipleLines: true,
    dynamicFlex: { key: 0 },
  };
  // The amount must come last: an untouched schedule is the terms object itself, which carries the
  // old amount. With terms of 100 and 300 typed, the spread brings 100 and the last key makes it
  // 300. An empty field counts as 0 here, and the save button refuses it.
  const draft = { ...schedule, amount: amount ?? 0 };
  const amountError = getAmountError?.(amount);
  const isChanged = !areSameTerms(draft, terms);
  // Read from the saved terms, not the draft, because stopping concerns the rule as it stands,
  // even after another frequency has been picked.
  const kind = terms.frequency ? 'recurring' : 'scheduled';

  const save = () =>
    askToConfirm({
      title: t('payment.payee.editContact.confirmUpdate.title'),
      cancelLabel: t('common.cta.cancel'),
      keyValues: [to, ...rowsOf(draft)],
      // Reduces whatever onSave resolves to into true or false, the form onDelete already has.
      send: () => onSave(draft).then(Boolean),
      success: { title: t('payment.rules.edit.saved'), onClose: NavigationService.goBack },
    });

  // Lists the saved terms, so unsaved input never appears as what is being stopped.
  const stop = () =>
    askToConfirm({
      title: t(`payment.rules.delete.${kind}.title`),
      cancelLabel: t('common.cta.keep'),
      description: t('payment.rules.delete.description'),
      keyValues: [to, ...rowsOf(terms)],
      send: onDelete,
      success: { title: t(`payment.rules.delete.${kind}.done`), onClose: NavigationService.goBack },
    });

  // The modals stand outside the branch, so a dialog isn't unmounted if the rule freezes while it
  // is open. In the editable branch the earliest day is tomorrow in Hong Kong, and firstDate is
  // passed on only while the days match those of the rule.
  return (
    <>
      {isFrozen ? (
        <RulePage {...page} rows={[...rowsOf(terms), ...rows]} secondaryBtn={hotline?.button} />
      ) : (
        <RulePage
          {...page}
          rows={presentRows([...rows, getFeeRow?.(draft.amount)])}
          primaryBtn={{
            label: t('payment.rules.edit.save'),
            isDisabled: !isChanged || !amount || Boolean(amountError),
            onPress: save,
          }}
          secondaryBtn={{ label: t(`payment.rules.delete.${kind}.cta`), onPress: stop }}
        >
          <HeadlineAmountInput
            label={t(ConfirmationKeyTitles.AMOUNT)}
            currency={currency}
            value={amount}
            onChange={(changed) => setEntered({ ...entered, amount: changed })}
            errorMessage={amountError}
          />
          <ScheduleCard
            value={schedule}
            onChange={(changed) => setEntered({ ...entered, schedule: changed })}
            frequencies={frequencies}
            firstDay={addToDay(today, 1, 'day')}
            countedFrom={hasSameDays(schedule, terms) ? terms.firstDate : undefined}
          />
          {children}
        </RulePage>
      )}
      {changeModals}
    </>
  );
}
