/*
 * Two inputs that let the customer pick from a short list of keys, both built on
 * `KeyedOptionsInput`. One offers fixed ranges of years, the other calendar years counted from
 * today in Hong Kong. The calendar years are numbers outside and strings inside, so they are
 * converted on the way in and back again in `onChange`.
 */
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { type KeyedInputProps, KeyedOptionsInput } from '#/components/drawerOptionsInput/KeyedOptionsInput';
import { CustomerYearRange } from '#/core/graphql/schema.generated';
import { useYearRangeTranslationMap } from './useYearRangeTranslationMap';

const YEAR_RANGES = [
  CustomerYearRange.LessThanOne,
  CustomerYearRange.OneToLessThanFive,
  CustomerYearRange.FiveToLessThanTen,
  CustomerYearRange.TenOrMore,
];
const GRADUATION_YEARS = 10;

export function YearRangeInput(props: KeyedInputProps<CustomerYearRange>) {
  const titles = useYearRangeTranslationMap();
  return <KeyedOptionsInput {...props} keys={YEAR_RANGES} titleOf={(range) => titles[range]} />;
}

type Props = Omit<KeyedInputProps<string>, 'value' | 'onChange'> & { value?: number; onChange: (year: number) => void };

export function GraduationYearInput({ value, onChange, ...field }: Props) {
  // Relies on a date string that starts with a four-digit year: 2031-05-20 gives 2031.
  const thisYear = Number(useHongKongToday().slice(0, 4));
  // The current year is included, so 2031 gives 2031 to 2040.
  const coming = Array.from({ length: GRADUATION_YEARS }, (_, offset) => thisYear + offset);
  // A year on record stays visible once it has passed.
  const years = value !== undefined && value < thisYear ? [value, ...coming] : coming;
  return (
    <KeyedOptionsInput
      {...field}
      keys={years.map(String)}
      titleOf={String}
      value={value?.toString()}
      onChange={(year) => onChange(Number(year))}
    />
  );
}
