/*
 * Shows one saved instruction with its details, its executions and, while it is active, a button
 * to cancel it. The caller brings the instruction, the rows about who is paid and the cancel call.
 * `describeInstruction` gives the common fields, and from these the page works out which schedule
 * rows, tips and actions apply. Cancelling is handed to `useConfirmedChange` together with the
 * text to confirm and the call to send, and its modals are rendered beside the page.
 */
import '#/domain/payments/texts';
import './texts';
import '#/components/datePicker/texts';
import '#/domain/activities/records/texts';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { IconCardScrollPage } from '#/components/iconCardPage/IconCardScrollPage';
import type { InfoRowProps } from '#/components/infoRow/InfoRow';
import { InfoRowCard } from '#/components/infoRow/InfoRowCard';
import { InfoRowList } from '#/components/infoRow/InfoRowList';
import { IconInitials } from '#/components/initials/IconInitials';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { amountWithCurrency } from '#/components/numbers/money';
import { ActionButton } from '#/components/pressableCard/ActionButton';
import { isDefined } from '#/components/strings/isDefined';
import { ScheduledRemitStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { getFrequencyText } from '#/domain/payments/rules/Frequency';
import type { InstructionExecutionFragment } from '#/domain/remit/instructions/instructions.generated';
import { describeInstruction, type SavedInstruction } from '#/domain/remit/instructions/savedInstructions';
import { ProTip } from './ProTip';
import { RemitInstructionStatusPill } from './RemitInstructionStatusPill';
import { ShowMoreButton } from './ShowMoreButton';
import { useScheduleTexts } from './useScheduleTexts';

/**
 * The number of executions shown before the list is opened. With two there is no button; with
 * three, two show and the button appears.
 */
export const REMIT_INSTRUCTION_LIST_MAX_COUNT = 2;

/**
 * A null marks a row that does not apply, so that conditions can be written inside the array.
 * `RemitInstructionDetails` takes the nulls out before the rows are drawn.
 */
type Rows = readonly (InfoRowProps | null)[];

/**
 * Each inner array is one group of rows and is filtered by itself, so the groups and the order
 * within them stay as given. A group with nothing but nulls is still passed on, as an empty array.
 */
function RemitInstructionDetails({ infoRows }: { infoRows: readonly Rows[] }) {
  const t = useTranslation();
  return (
    <View>
      <Text type="Label1MediumGrey700" role="heading" mx="S" mb="S">
        {t('remit.instruction.details.title')}
      </Text>
      <InfoRowCard>
        <InfoRowList rows={infoRows.map((group) => group.filter(isDefined))} />
      </InfoRowCard>
    </View>
  );
}

/**
 * The execution's own `id` is the key for opening its activity, so it must be the id that the
 * activity route looks up. The pill may draw nothing; the text column fills the free width, so the
 * chevron stays at the right edge either way.
 */
function RemitInstructionExecutionItem({ id, at, amount, currency, status }: InstructionExecutionFragment) {
  const dates = useDayjsi18n();
  return (
    <PressableOpacity
      viewStyle={styles.execution}
      onPress={() => NavigationService.push(Routes.ActivityDetailByOriginalId, { id })}
    >
      <View style={styles.fill}>
        <Text type="Label1MediumBlack" hasTabularFigures>
          {amountWithCurrency(amount, currency)}
        </Text>
        <Text type="Label2LightGrey700">{dates.getLocalisedFormat('dayMonthYear', at)}</Text>
      </View>
      <RemitInstructionStatusPill status={status} />
      <Icon name="chevronForward" size={Spacings.M} color={Colors.Supporting.grey500} />
    </PressableOpacity>
  );
}

/**
 * Executions show in the order they arrive, as nothing is sorted here. The closed list is
 * therefore the first two that were given, whatever their dates.
 */
function RemitInstructionExecutions({ remitExecutions }: { remitExecutions: readonly InstructionExecutionFragment[] }) {
  const t = useTranslation();
  // Kept in this component alone, so the list is closed again whenever it is mounted anew.
  const [showsAll, setShowsAll] = useState(false);
  // Comes after the hooks, which React needs called in the same order on each render. With no
  // executions the heading goes too, not just the card.
  if (remitExecutions.length === 0) return null;
  return (
    <View>
      <Text type="Label1MediumGrey700" role="heading" mx="S" mb="S">
        {t('remit.instruction.executions')}
      </Text>
      <Card disableShadow>
        {remitExecutions
          .slice(0, showsAll ? undefined : REMIT_INSTRUCTION_LIST_MAX_COUNT)
          .map((execution, position) => (
            <Fragment key={execution.id}>
              {position > 0 && <Divider mx="L" />}
              <RemitInstructionExecutionItem {...execution} />
            </Fragment>
          ))}
        {remitExecutions.length > REMIT_INSTRUCTION_LIST_MAX_COUNT && (
          <ShowMoreButton isOpen={showsAll} onChange={setShowsAll} />
        )}
      </Card>
    </View>
  );
}

type Props = {
  instruction: SavedInstruction & { executions: readonly InstructionExecutionFragment[] };
  /** Who is paid, and how. */
  rows: Rows;
  /**
   * Title of the confirmation, left to the caller because the page serves more than one kind of
   * payment.
   */
  cancelTitle: string;
  /**
   * What it resolves to is ignored, so failure has to be told by rejecting.
   */
  cancel: () => Promise<unknown>;
};

/** The detail of a scheduled remittance or mainland payment. */
export function InstructionPage({ instruction, rows, cancelTitle, cancel }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const texts = useScheduleTexts();
  const { askToConfirm, changeModals } = useConfirmedChange();
  const { name, address, amount, currency, schedule, status, isActive, nextInstanceDate, createdAt } =
    describeInstruction(instruction);
  // A saved instruction marks a single transfer as `ADHOC`, whereas the input form says `ONCE`.
  // Testing for `ONCE` here would treat single transfers as repeated.
  const isRepeated = schedule.frequency !== 'ADHOC';
  const isCancelled = status === ScheduledRemitStatus.Cancelled;
  // Cancelled before anything was sent, so a start date would tell of a start that did not take
  // place. With one execution or more the row stays, even after cancelling.
  const neverBegan = isCancelled && instruction.executions.length === 0;
  // How long it was to run no longer holds once it is cancelled.
  const runs = isRepeated && !isCancelled;
  // A cancelled repeated instruction is described by its frequency alone. A cancelled single
  // transfer still gets the full description, since the first test fails for it.
  const description =
    isRepeated && isCancelled ? getFrequencyText(t, schedule.frequency) : texts.getDescriptionByFrequency(schedule);

  // Each condition leaves a null in its place, so the order is fixed. A repeated instruction that
  // is not cancelled and has a next date gives four rows: next, start, expiry and creation. A
  // single transfer cancelled before any execution gives only the creation row.
  const scheduleRows = [
    nextInstanceDate && isRepeated
      ? { label: t('remit.instruction.nextTransfer'), value: texts.writeDay(nextInstanceDate) }
      : null,
    neverBegan
      ? null
      : {
          label: t(isRepeated ? 'remit.instruction.startDate' : 'payment.field.when'),
          value: texts.getStartDescription(schedule.frequency, schedule.startDate),
        },
    runs ? { label: t('remit.expiryType.drawer.title'), value: texts.getExpiration(schedule) } : null,
    { label: t('remit.instruction.createdAt'), value: dates.getLocalisedFormat('dayMonthYear', createdAt) },
  ];

  // Repeats the recipient, amount and timing that the page shows, taken from the same values, so
  // that the customer confirms exactly what is on the screen.
  const askToCancel = () =>
    askToConfirm({
      title: cancelTitle,
      cancelLabel: t('common.cta.keep'),
      description: t('remit.instruction.cancel.description'),
      keyValues: [
        {
          keyTitle: t('payment.field.to'),
          value: t('common.withDetail', { name, detail: address }),
          multipleLines: true,
        },
        { keyTitle: t('payment.inputDetails.amount'), value: amountWithCurrency(amount, currency) },
        { keyTitle: t('payment.field.when'), value: description, multipleLines: true },
      ],
      // Turns whatever `cancel` resolves to into `true`. A rejection skips the `then` and reaches
      // `useConfirmedChange` unchanged, so it is not mistaken for success.
      send: () => cancel().then(() => true),
      success: { title: t('remit.instruction.cancel.success') },
    });

  // The modals sit outside the `isActive` condition. When the instruction stops being active the
  // button disappears, but the modals stay mounted and can still show the outcome.
  return (
    <>
      <IconCardScrollPage
        isInset
        icon={{ iconComponent: <IconInitials name={name} size="LG" /> }}
        topNavBar={{ leftComponent: BackButtonProps, centerComponent: t('remit.instruction.title') }}
        bottomContent={
          <View style={styles.cards}>
            <RemitInstructionDetails infoRows={[rows, scheduleRows]} />
            <RemitInstructionExecutions remitExecutions={instruction.executions} />
            {isActive && <ProTip text={t('remit.instruction.limitReminder')} />}
            {isCancelled && <ProTip text={t('remit.instruction.cancelledTip')} />}
          </View>
        }
      >
        <View style={styles.header}>
          <Text type="H4MediumBlack" role="heading" aria-level={1} textAlign="center">
            {name}
          </Text>
          <RemitInstructionStatusPill status={status} />
          <Amount fontSize="l" amount={amount} currencyLabel={currency} />
          <Text type="Label1LightGrey700" textAlign="center">
            {description}
          </Text>
        </View>
        {isActive && (
          <View style={styles.actions}>
            <ActionButton label={t('remit.instruction.cancel')} icon="close" onPress={askToCancel} />
          </View>
        )}
      </IconCardScrollPage>
      {changeModals}
    </>
  );
}

/**
 * `fill` makes the text of an execution take the width that the pill and the chevron leave.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Spacings.XS, paddingHorizontal: Spacings.SM },
  actions: { flexDirection: 'row', justifyContent: 'center', marginTop: Spacings.L },
  cards: { gap: Spacings.M, padding: Spacings.M },
  execution: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.SM,
  },
  fill: { flex: 1 },
});
