/*
 * Takes a scheduled remittance from the form to the order. `RemitInputLoader` supplies the data,
 * `useRemitForm` keeps money and recipient, and this screen keeps the schedule, which
 * `toScheduleInput` turns into the fields to send. Once the customer confirms, `confirm` joins
 * these with the quote and passes them to `useSubmitQuotedOrder`, which works by the rules in
 * `instructionSubmission`. While the schedule is incomplete, `when` is undefined and nothing can
 * be submitted.
 */
import '#/domain/orders/texts';
import '../texts';
import '#/domain/payments/transfers/schedule/texts';
import './texts';
import '#/components/datePicker/texts';
import { useState } from 'react';
import type { Day } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { ScheduledRemitInput } from '#/core/graphql/schema.generated';
import type { ParamsOf, ScreenProps } from '#/core/navigation/routes';
import type { Submission } from '#/core/submission/Submission';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { OrderedAlreadyPopup } from '#/domain/payments/errors/OrderedAlreadyPopup';
import { getFrequencyText } from '#/domain/payments/rules/Frequency';
import { addToDay, asFirstDay } from '#/domain/payments/transfers/schedule/schedule';
import { CreateScheduledRemitDocument } from '#/domain/remit/instructions/instructions.generated';
import type { RemitQuote, RemitRecipient } from '#/domain/remit/remitSlice';
import { AmountCards } from '../transfer/AmountCards';
import { Confirmation } from '../transfer/Confirmation';
import { RecipientFields } from '../transfer/RecipientFields';
import { inputTypeOf } from '../transfer/RecurringRemittanceInputType';
import { RemitFormPage } from '../transfer/RemitFormPage';
import { type RemitInputData, RemitInputLoader } from '../transfer/RemitInputLoader';
import {
  amountOfQuoted,
  FOLLOW_REMIT_ORDER,
  QUOTED_ORDER,
  type QuotedOrder,
  type RemitResult,
  readRemitPosting,
} from '../transfer/remitSubmission';
import { useRemitForm } from '../transfer/useRemitForm';
import { useSubmitQuotedOrder } from '../transfer/useSubmitQuotedOrder';
import { Expiration } from './Expiration';
import { refetchInstructions } from './instructionData';
import { type InstructionSchedule, toScheduleInput } from './instructionSchedule';
import { ProTip } from './ProTip';
import { ScheduleFields } from './ScheduleFields';
import { useScheduleTexts } from './useScheduleTexts';

/**
 * The first possible day is tomorrow: if today is the 10th, it is the 11th. Submission rules and
 * form share this function, so that both hold to the same limit.
 */
const getEarliestDay = (today: Day) => addToDay(today, 1, 'day');

/**
 * Tells the submission code how to send this order, how to tell it from another and what to read
 * again afterwards. Looking up an order is borrowed from `FOLLOW_REMIT_ORDER`, so a change to
 * `find` there applies here as well.
 */
export const instructionSubmission: Submission<QuotedOrder<ScheduledRemitInput>, RemitResult> = {
  name: 'CreateScheduledRemit',
  title: 'order.transfer',
  amountOf: amountOfQuoted,
  tellsApart: {
    ...QUOTED_ORDER,
    input: {
      accountId: false,
      quoteId: false,
      recipientId: false,
      payeeKey: false,
      startDate: asFirstDay(getEarliestDay),
      frequency: true,
      endDate: true,
      totalCount: true,
      sourceAmount: false,
      targetAmount: false,
      transferOptions: false,
    },
  },
  // The same `requestId` goes into the input and into the request context, so both name one
  // request. It and `isAnother` come after the spread and so win over fields of the same name in
  // `input`. Unless the caller says otherwise, the order is not marked as another one.
  async send({ input }, requestId, isAnother = false) {
    const { data } = await apolloClient.mutate({
      mutation: CreateScheduledRemitDocument,
      variables: { input: { ...input, isAnother, requestId } },
      context: { requestId },
    });
    // `data` may be absent, in which case `readRemitPosting` receives undefined and has to deal
    // with it.
    return readRemitPosting(data?.createScheduledRemit);
  },
  find: FOLLOW_REMIT_ORDER.find,
  refresh: refetchInstructions,
};

type Params = NonNullable<ParamsOf<'RemitInstructionInput'>>;

export function RemitInstructionInputScreen({ route }: ScreenProps<'RemitInstructionInput'>) {
  return (
    <RemitInputLoader>{(data) => <RemitInstructionInputDetailScreen {...route.params} data={data} />}</RemitInputLoader>
  );
}

/**
 * `toRecipientId` is taken out because the form knows it as `recipientId`. The remaining route
 * parameters stay together in `opening` and give the form its starting values.
 */
function RemitInstructionInputDetailScreen({ data, toRecipientId, ...opening }: Params & { data: RemitInputData }) {
  const t = useTranslation();
  const texts = useScheduleTexts();
  const earliest = getEarliestDay(useHongKongToday());
  // The schedule from the route only sets the first value; React ignores it on later renders, so
  // the customer's edits are kept. Without one, the form starts as a single transfer with no
  // expiry.
  const [schedule, setSchedule] = useState<InstructionSchedule>(
    opening.schedule ?? { frequency: 'ONCE', expiryType: Expiration.NEVER_EXPIRES },
  );
  const form = useRemitForm(data, { ...opening, recipientId: toRecipientId, isRecurring: true, schedule });
  // Worked out anew on each render from the schedule and the earliest day, so it cannot fall
  // behind either. Undefined means that the schedule cannot be sent yet.
  const when = toScheduleInput(schedule, earliest);
  const { money } = form;
  // `amount` belongs to `side`, and these two decide what is sent. The toggle and the tip under
  // the amounts follow `money.fixedSide` instead.
  const { side, amount } = money;
  // The callback describes the order's schedule in other field names. `endDate` and `totalCount`
  // may be null in the order, and `??` makes them undefined here. `side` is not part of the input,
  // so it is read from the current render.
  const { submission, submit, errorPopup, orderedAlready } = useSubmitQuotedOrder(
    form,
    instructionSubmission,
    ({ startDate, endDate, frequency, totalCount }) => ({
      isRecurring: true,
      startDate,
      endDate: endDate ?? undefined,
      frequency,
      recurringRemitInputType: inputTypeOf(side),
      numberOfExecutions: totalCount ?? undefined,
    }),
  );

  function confirm(quote: RemitQuote, recipient: RemitRecipient) {
    // Keeps an incomplete schedule from being sent and lets TypeScript treat `when` as defined
    // below. The form page is told the same through `isComplete`.
    if (!when) return;
    // Exactly one side carries the amount. With `side` as `source` and 1000 entered, the source is
    // 1000 and the target null; sending both would fix the two amounts at once.
    const amounts = {
      sourceAmount: side === 'source' ? amount : null,
      targetAmount: side === 'target' ? amount : null,
    };
    // The quote and recipient go along as whole objects too, since the order itself holds only
    // their ids and the payee key.
    submit(
      {
        ...when,
        ...amounts,
        accountId: form.mainAccountId,
        quoteId: quote.quoteId,
        recipientId: recipient.id,
        payeeKey: recipient.payeeKey,
        transferOptions: form.details.transferOptions,
      },
      quote,
      recipient,
    );
  }

  // The form's word for a single transfer is `ONCE`, unlike the `ADHOC` of saved instructions.
  const isRepeated = schedule.frequency !== 'ONCE';
  // The start and expiry texts need a complete schedule, so there are no rows before that. For a
  // single transfer the expiry row stays in the array but is marked hidden.
  const rows = when
    ? [
        { keyTitle: t('payment.field.frequency'), value: getFrequencyText(t, schedule.frequency) },
        {
          keyTitle: t(isRepeated ? 'remit.instruction.startDate' : 'payment.field.when'),
          value: texts.getStartDescription(when.frequency, when.startDate),
          multipleLines: true,
        },
        { keyTitle: t('remit.expiryType.drawer.title'), value: texts.getExpiration(when), isFieldHidden: !isRepeated },
      ]
    : [];

  // `ScheduleFields` hands back a whole schedule through `setSchedule`, which replaces the old one
  // without merging. The next render then updates `when`, the rows and `isComplete` together.
  return (
    <RemitFormPage
      form={form}
      title={t('remit.instruction.input.title')}
      submission={submission}
      isComplete={when !== undefined}
    >
      <TapToggle
        options={(['source', 'target'] as const).map((key) => ({
          ...commonTabOptionConfig,
          key,
          label: t(`remit.instruction.fix.${key}`),
        }))}
        selectedKey={money.fixedSide}
        onPressTap={money.fixSide}
      />
      <AmountCards form={form} />
      <ProTip text={t(`remit.instruction.reminder.${money.fixedSide}`)} />
      <RecipientFields form={form} />
      <ScheduleFields schedule={schedule} earliest={earliest} onChange={setSchedule} />
      <Text type="Label2LightGrey700">{t('remit.instruction.limitReminder')}</Text>
      <Confirmation
        form={form}
        submission={submission}
        title={t('remit.instruction.confirm')}
        confirmLabel={t('remit.confirmation.schedule')}
        rows={rows}
        reminder={t(`remit.instruction.reminder.${side}`)}
        onConfirm={confirm}
      />
      {errorPopup}
      <OrderedAlreadyPopup {...orderedAlready} />
    </RemitFormPage>
  );
}
