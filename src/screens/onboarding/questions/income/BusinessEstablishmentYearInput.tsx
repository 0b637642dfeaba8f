/*
 * Offers the founding year as a list, newest first, ending in one entry for the time before 1981.
 * The draft keeps that entry as a flag and the year as a number, and this component translates
 * between them and the list's string keys.
 */
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { type KeyedInputProps, KeyedOptionsInput } from '#/components/drawerOptionsInput/KeyedOptionsInput';
import { useTranslation } from '#/core/texts/useTranslation';
import './texts';

/** This key stands for every earlier year too, and is never stored as a year. */
const BEFORE_1981 = '1980';

type Props = Omit<KeyedInputProps<string>, 'value' | 'onChange'> & {
  year?: number | null;
  isBefore1981: boolean;
  onYearChange: (year: number | undefined) => void;
  onIsBefore1981Change: (isBefore1981: boolean) => void;
};

export function BusinessEstablishmentYearInput({
  year,
  isBefore1981,
  onYearChange,
  onIsBefore1981Change,
  ...field
}: Props) {
  const t = useTranslation();
  const thisYear = Number(useHongKongToday().slice(0, 4));
  // In 2024 the length is 2024 - 1980 = 44, which gives 2024 down to 1981; the 1980 key is added
  // separately.
  const years = Array.from({ length: thisYear - Number(BEFORE_1981) }, (_, offset) => String(thisYear - offset));

  // One choice makes two calls, so the owner must keep the first change when it applies the
  // second.
  function choose(key: string) {
    onIsBefore1981Change(key === BEFORE_1981);
    onYearChange(key === BEFORE_1981 ? undefined : Number.parseInt(key, 10));
  }

  return (
    <KeyedOptionsInput
      {...field}
      keys={[...years, BEFORE_1981]}
      titleOf={(key) => (key === BEFORE_1981 ? t('onboarding.businessEstablishmentYearInput.before1981') : key)}
      value={isBefore1981 ? BEFORE_1981 : year?.toString()}
      onChange={choose}
    />
  );
}
