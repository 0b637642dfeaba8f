/*
 * Covers sending money abroad, from the list of actions through input, review and receipt to
 * recipients and standing instructions. Small helpers take the setting and look up ids in the
 * bank, so the table holds no generated ids for recipients, instructions or payments. Some are
 * params functions themselves, others return one. Shared step lists and sync data are spread into
 * the stops that extend them.
 */
import { payeesOf } from '../../../bank/payments/payees/payees.ts';
import { overseasInstructionsOf } from '../../../bank/remit/instructions.ts';
import { recipientsOf } from '../../../bank/remit/recipients/recipients.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

/**
 * Positions count from 0 in the order the bank lists recipients, so 2 means the third one.
 * Reordering that list changes whom the stops show; a position past its end gives an empty id.
 */
const recipient = ({ bank, customerId }: Setting, position = 0) => recipientsOf(bank, customerId)[position]?.id ?? '';
/**
 * The first call fixes kind and runs, and the function it returns serves as a stop's params. Runs
 * must match exactly: `instruction('remit', 1)` finds an instruction that has run once, not one
 * that has run twice.
 */
const instruction =
  (kind: string, runs: number) =>
  ({ bank, customerId }: Setting) => ({
    instructionId:
      overseasInstructionsOf(bank, customerId).find((each) => each.kind === kind && each.runs === runs)?.id ?? '',
  });
/**
 * Only the last history entry counts, so a payment that was in transit and then completed matches
 * COMPLETED alone. `findLast` takes the latest match in the list, which is not narrowed to one
 * customer.
 */
const remittance =
  (status: string) =>
  ({ bank }: Setting) => ({
    id: bank.state.outgoing.findLast(({ history }) => history.at(-1)?.status === status)?.id ?? '',
  });
/**
 * Shared by the stops for a payment in transit and a refunded one. Their params see what the
 * scenario did only if they are worked out after it has run.
 */
const everyStatus = ({ practice, customer }: Setting) => practice.scenario(customer, 'remit-every-status');

const within = 'RemitStack';
/**
 * Relies on the wanted recipient being first in the list, as no position is passed.
 */
const toOliver = (setting: Setting) => ({ toAccountId: recipient(setting), originalSourceAmount: 12_500 });
/**
 * The patterns accept the English or the Chinese wording, so the same steps serve both languages.
 * The purpose list has to be opened before an entry in it can be pressed.
 */
const review = [
  { press: /Purpose|匯款用途/ },
  { press: /Family support|家用/ },
  { press: 'payment.inputDetails.review' },
] as const;

const account = { bankCode: 'CN02', accountNumber: '6210045518200666', accountHolderName: 'Zhao Fa Cai' };
/**
 * The watch list stop spreads this into a new array and adds its own entry, which leaves the
 * review stop's data as it is.
 */
const syncData = [
  { key: 'payee', value: { name: '', currency: 'CNY', account } },
  { key: 'amount', value: 880 },
] as const;

export const tour: Tour = [
  { route: 'RemitActions', isFlagged: true },
  { route: 'RemitActions', name: 'nobody yet', customer: 'ben' },
  { route: 'RemitActions', name: 'to the mainland', steps: [{ press: /Mainland China|中國內地/ }] },
  {
    route: 'RemitActions',
    name: 'restricted',
    customer: 'henry',
    steps: [{ press: 'remit.actionScreen.instructionList.setup.button' }, { see: 'remit.gate.restricted.title' }],
  },
  {
    route: 'RemitActions',
    name: 'no schedules',
    prepare: ({ practice, customer }) => practice.scenario(customer, 'flag:enable_recurring_remit'),
    steps: [{ press: /Overseas|海外11|海外 11/ }],
    reaches: 'RemitInput',
  },
  { route: 'RemitStack', reaches: 'RemitInput' },
  {
    route: 'RemitInput',
    name: 'KivPlus',
    within,
    customer: 'carmen',
    // The amount must come after the spread to win: 12,500 from `toOliver` becomes 250,000.
    params: (setting) => ({ ...toOliver(setting), originalSourceAmount: 250_000 }),
  },
  { route: 'RemitInput', name: 'review', within, params: toOliver, steps: [...review] },
  { route: 'RemitInput', name: 'comparison', within, params: toOliver, steps: [{ press: /[Ss]ave|慳|節省/ }] },
  {
    route: 'RemitInput',
    name: 'sent',
    within,
    params: toOliver,
    steps: [...review, { press: 'remit.confirmation.send' }],
    reaches: 'RemitComplete',
  },
  { route: 'OverseaTransferLimit', within, customer: 'ben' },
  {
    route: 'RemitInstructionInput',
    within,
    // Here the amount is given on the target side, whereas `toOliver` gives it on the source side.
    params: (setting) => ({ toRecipientId: recipient(setting, 2), originalTargetAmount: 30_000 }),
  },
  { route: 'RemitInstructionDetail', within, params: instruction('remit', 0) },
  { route: 'RemitInstructionDetail', name: 'completed', within, params: instruction('remit', 1) },
  { route: 'AddRecipientPortal' },
  { route: 'AddRemitRecipient', within, params: { fixedCurrency: 'CNY', isEditMode: false, isRecurringMode: false } },
  { route: 'RemitRecipientDetail', params: (setting) => ({ id: recipient(setting, 3), entryPoint: 'RemitActions' }) },
  {
    route: 'RemitRecipientDetail',
    name: 'deleted',
    params: { id: 'deleted', entryPoint: 'RemitActions' },
    steps: [{ see: 'payment.payee.editContact.delete.success.title' }],
  },
  { route: 'RemitReceipt', params: remittance('COMPLETED') },
  {
    route: 'ActivityDetailByOriginalId',
    name: 'remittance in transit',
    prepare: everyStatus,
    params: remittance('IN_TRANSIT'),
  },
  {
    route: 'ActivityDetailByOriginalId',
    name: 'remittance refunded',
    prepare: everyStatus,
    params: remittance('REFUNDED'),
  },
  { route: 'CrossBorderFpsFlowScreen', params: { syncStep: 'CHOOSE_PAYEE_BANK' } },
  {
    route: 'CrossBorderFpsFlowScreen',
    name: 'watch list',
    params: { syncStep: 'INPUT_DETAILS', syncData: [...syncData, { key: 'isSuspicious', value: true }] },
  },
  {
    route: 'CrossBorderFpsFlowScreen',
    name: 'review',
    params: { syncStep: 'INPUT_DETAILS', syncData },
    steps: [{ press: 'payment.inputDetails.review' }],
  },
  { route: 'AddCrossBorderContact', params: { identifierType: 'PHONE' } },
  {
    route: 'EditCrossBorderContact',
    // No id is fixed here: the first payee of the cross-border type is taken from the customer's
    // own list.
    params: ({ bank, customerId }) => ({
      contactId: payeesOf(bank, customerId).find(({ payeeType }) => payeeType === 'CROSS_BORDER_PAYMENT')?.id ?? '',
    }),
  },
  { route: 'CrossBorderInstructionDetail', params: instruction('mainland', 0) },
];
