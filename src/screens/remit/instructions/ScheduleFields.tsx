import './texts';
import '#/components/datePicker/texts';
import { DateInput } from '#/components/datePicker/DateInput';
import { SingleDatePickerModal } from '#/components/datePicker/SingleDatePickerModal';
import { type Day, fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import { DrawerOptionsInput } from '#/components/drawerOptionsInput/DrawerOptionsInput';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { TextInput } from '#/designKit/textInput/TextInput';
import { FrequencyDrawer } from '#/domain/payments/rules/FrequencyDrawer';
import { addToDay } from '#/domain/payments/transfers/schedule/schedule';
import { toPlainText } from '#/platform/keyboard/plainText';
import { Expiration } from './Expiration';
import { changeExpiryType, type InstructionSchedule, startDayOf } from './instructionSchedule';

const FREQUENCIES = ['ONCE', 'WEEKLY', 'MONTHLY', 'YEARLY'] as const;

export const ExpirationTranslationString = {
  NEVER_EXPIRES: 'remit.expiryType.drawer.NEVER',
  EXPIRE_ON_DATE: 'remit.expiryType.drawer.ONDATE',
  EXPIRE_ON_EXECUTIONS: 'remit.expiryType.drawer.ONTIME',
} as const satisfies Record<Expiration, TextKey>;

type DrawerProps = {
  onChangeExpiryType: (expiryType: Expiration) => void;
  expiryTypes: readonly Expiration[];
  selectedExpiryType: Expiration;
  isDisabled?: boolean;
};

function RemitExpirationDrawer({
  onChangeExpiryType,
  expiryTypes,
  selectedExpiryType,
  isDisabled = false,
}: DrawerProps) {
  const t = useTranslation();
  const title = t('remit.expiryType.drawer.title');
  const toOption = (expiryType: Expiration) => ({
    key: expiryType,
    title: t(ExpirationTranslationString[expiryType]),
    expiryType,
  });
  return (
    <DrawerOptionsInput
      title={title}
      placeholder={title}
      options={expiryTypes.map(toOption)}
      selectedOption={toOption(selectedExpiryType)}
      onChange={({ expiryType }) => onChangeExpiryType(expiryType)}
      isDisabled={isDisabled}
    />
  );
}

type Props = { schedule: InstructionSchedule; earliest: Day; onChange: (schedule: InstructionSchedule) => void };

export function ScheduleFields({ schedule, earliest, onChange }: Props) {
  const t = useTranslation();
  const endPicker = useIsVisible();
  const { frequency, expiryType, endDate, numberOfExecutions } = schedule;
  const startDate = startDayOf(schedule, earliest);
  const isRepeated = frequency !== 'ONCE';
  const startTitle = t(isRepeated ? 'remit.instruction.startDate' : 'payment.field.when');
  const endTitle = t('remit.instruction.endDate');
  const end = { title: endTitle, date: endDate ? fromHongKongDay(endDate) : undefined, minDate: startDate };
  const setEndDate = (date: Date) => onChange({ ...schedule, endDate: toHongKongDay(date) });

  function chooseExpiry(type: Expiration) {
    onChange(changeExpiryType(schedule, type));
    if (type === Expiration.EXPIRE_ON_DATE) endPicker.show();
  }

  return (
    <FieldGroup>
      <FrequencyDrawer
        frequencies={FREQUENCIES}
        selectedFrequency={frequency}
        onChangeFrequency={(chosen) => onChange({ ...schedule, frequency: chosen })}
      />
      <DateInput
        title={startTitle}
        placeholder={startTitle}
        date={fromHongKongDay(startDate)}
        minDate={earliest}
        maxDate={addToDay(addToDay(earliest, -1, 'day'), 1, 'year')}
        onChangeDate={(date) => onChange({ ...schedule, startDate: toHongKongDay(date) })}
      />
      {isRepeated && (
        <RemitExpirationDrawer
          expiryTypes={Object.values(Expiration)}
          selectedExpiryType={expiryType}
          onChangeExpiryType={chooseExpiry}
        />
      )}
      {isRepeated && expiryType === Expiration.EXPIRE_ON_DATE && (
        <DateInput
          {...end}
          placeholder={endTitle}
          onChangeDate={setEndDate}
          errorMessage={endDate && endDate < startDate ? t('remit.instruction.endBeforeStart') : undefined}
        />
      )}
      {isRepeated && expiryType === Expiration.EXPIRE_ON_EXECUTIONS && (
        <TextInput
          title={t('remit.instruction.count')}
          value={String(numberOfExecutions ?? '')}
          onChangeText={(text) =>
            onChange({ ...schedule, numberOfExecutions: Number(toPlainText(text).replace(/\D/g, '')) || undefined })
          }
          keyboardType="number-pad"
          maxLength={3}
          returnKeyType="done"
        />
      )}
      <SingleDatePickerModal
        {...end}
        isOpen={endPicker.isVisible}
        closeModal={endPicker.hide}
        onPickDate={setEndDate}
      />
    </FieldGroup>
  );
}
