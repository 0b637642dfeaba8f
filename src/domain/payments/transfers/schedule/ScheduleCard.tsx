import '#/components/datePicker/texts';
import './texts';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { SingleDatePickerModal } from '#/components/datePicker/SingleDatePickerModal';
import { type Day, fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { OptionsDrawer } from '#/components/drawerOptionsInput/OptionsDrawer';
import { PaymentFrequency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Divider } from '#/designKit/divider/Divider';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { EndConditionRow } from './EndConditionRow';
import { ScheduleRow } from './ScheduleRow';
import { addToDay, changeSchedule, type Schedule } from './schedule';
import { getFrequencyLabel, getRuleFrequencyDescription } from './scheduleTexts';

const ONCE = 'ONCE';
const { Weekly, Fortnightly, Monthly, Yearly } = PaymentFrequency;

type Props = {
  value: Schedule;
  onChange: (schedule: Schedule) => void;
  frequencies?: readonly PaymentFrequency[];
  /** The earliest day on offer; today when left out. */
  firstDay?: Day;
  /** The day that the payments are counted from, if it is not the next one. */
  countedFrom?: Day;
  /** The customer reads it on the confirmation sheet, where nothing may become "Now" under their finger. */
  isConfirming?: boolean;
};

/** Now or later, once or again and again, and until when. */
export function ScheduleCard({
  value,
  onChange,
  frequencies = [Weekly, Fortnightly, Monthly, Yearly],
  firstDay,
  countedFrom,
  isConfirming = false,
}: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const today = useHongKongToday();
  const calendar = useIsVisible();
  const rhythms = useIsVisible();
  const { dateToTransfer, frequency, recurringEndCondition } = value;
  const startDay = dateToTransfer ?? today;
  const change = (changed: Schedule) => onChange(changeSchedule(value, changed, today));

  // At midnight the chosen day may become today, and what is on the screen must then be what happens: it is sent now.
  const hasDayCome = firstDay === undefined && startDay <= today && dateToTransfer !== undefined;
  const isNow = hasDayCome && !isConfirming;
  const sendNow = useEffectEvent(() => change({}));
  useEffect(() => {
    if (isNow) sendNow();
  }, [isNow]);

  return (
    <View>
      <Card disableShadow>
        <ScheduleRow
          icon="date"
          label={t('payment.field.when')}
          value={dateToTransfer ? dates.getLocalisedFormat('dayMonthYear', dateToTransfer) : t('payment.schedule.now')}
          onPress={calendar.show}
        />
        <Divider mx="M" />
        <ScheduleRow
          icon="recurring"
          label={t('payment.field.frequency')}
          value={getFrequencyLabel(t, frequency)}
          onPress={rhythms.show}
        />
        {frequency && (
          <>
            <Divider mx="M" />
            <EndConditionRow
              startDay={startDay}
              value={recurringEndCondition}
              onChange={(end) => change({ recurringEndCondition: end })}
            />
          </>
        )}
      </Card>
      {frequency && (
        <Text type="Label2LightGrey700" px="M" mt="S">
          {getRuleFrequencyDescription(t, countedFrom ?? startDay, frequency)}
        </Text>
      )}
      <SingleDatePickerModal
        title={t('payment.field.when')}
        isOpen={calendar.isVisible}
        closeModal={calendar.hide}
        date={fromHongKongDay(startDay)}
        minDate={firstDay ?? today}
        maxDate={addToDay(today, 1, 'year')}
        onPickDate={(date) => change({ dateToTransfer: toHongKongDay(date) })}
      />
      <OptionsDrawer
        title={t('payment.field.frequency')}
        isVisible={rhythms.isVisible}
        onDismiss={rhythms.hide}
        options={[undefined, ...frequencies].map((rhythm) => ({
          rhythm,
          key: rhythm ?? ONCE,
          title: getFrequencyLabel(t, rhythm),
        }))}
        selectedOption={{ key: frequency ?? ONCE }}
        onChange={({ rhythm }) => {
          rhythms.hide();
          change({ frequency: rhythm });
        }}
      />
    </View>
  );
}
