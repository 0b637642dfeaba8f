import './texts';
import { useState } from 'react';
import { SingleDatePickerModal } from '#/components/datePicker/SingleDatePickerModal';
import { type Day, fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import { OptionsDrawer } from '#/components/drawerOptionsInput/OptionsDrawer';
import { useTranslation } from '#/core/texts/useTranslation';
import { type RecurringEndCondition, RecurringEndOptions } from '../RecurringEndOptions';
import { ScheduleRow } from './ScheduleRow';
import { addToDay } from './schedule';
import { getRecurringEndConditionLabel } from './scheduleTexts';

const { UNTIL_FURTHER_NOTICE, END_DATE, NUMBER_OF_TRANSACTIONS } = RecurringEndOptions;
const COUNTS = Array.from({ length: 59 }, (_, index) => index + 2);

type Props = { startDay: Day; value?: RecurringEndCondition; onChange: (end: RecurringEndCondition) => void };

export function EndConditionRow({ startDay, value, onChange }: Props) {
  const t = useTranslation();
  const [open, setOpen] = useState<'kinds' | RecurringEndOptions>();
  const title = t('payment.field.recurringEnd');
  // A drawer reports its closing after the choice that opened the next one.
  const close = (drawer: typeof open) => () => setOpen((current) => (current === drawer ? undefined : current));

  function choose(end: RecurringEndCondition) {
    setOpen(undefined);
    onChange(end);
  }

  return (
    <>
      <ScheduleRow
        icon="timer"
        label={title}
        value={getRecurringEndConditionLabel(t, value)}
        onPress={() => setOpen('kinds')}
      />
      <OptionsDrawer
        title={title}
        isVisible={open === 'kinds'}
        onDismiss={close('kinds')}
        options={[
          { key: UNTIL_FURTHER_NOTICE, title: t('payment.recurringPayment.endCondition.untilFurtherNotice') },
          { key: END_DATE, title: t('payment.recurringPayment.endCondition.endDate') },
          { key: NUMBER_OF_TRANSACTIONS, title: t('payment.recurringPayment.endCondition.numberOfTransfers') },
        ]}
        selectedOption={{ key: value?.type ?? UNTIL_FURTHER_NOTICE }}
        onChange={({ key }) => (key === UNTIL_FURTHER_NOTICE ? choose({ type: key }) : setOpen(key))}
      />
      <SingleDatePickerModal
        title={title}
        isOpen={open === END_DATE}
        closeModal={close(END_DATE)}
        date={value?.date ? fromHongKongDay(value.date) : undefined}
        minDate={addToDay(startDay, 1, 'day')}
        onPickDate={(date) => choose({ type: END_DATE, date: toHongKongDay(date) })}
      />
      <OptionsDrawer
        title={title}
        isVisible={open === NUMBER_OF_TRANSACTIONS}
        onDismiss={close(NUMBER_OF_TRANSACTIONS)}
        options={COUNTS.map((count) => ({
          count,
          key: String(count),
          title: getRecurringEndConditionLabel(t, { type: NUMBER_OF_TRANSACTIONS, count }),
        }))}
        selectedOption={{ key: String(value?.count) }}
        onChange={({ count }) => choose({ type: NUMBER_OF_TRANSACTIONS, count })}
      />
    </>
  );
}
