import { StyleSheet, View } from 'react-native';
import { DrawerOptionsInput } from '#/components/drawerOptionsInput/DrawerOptionsInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { useYearMonthOptions, type YearMonth } from './useYearMonthOptions';

type Props = YearMonth & {
  yearLabel: string;
  monthLabel: string;
  setYear: (year: number) => void;
  setMonth: (month: number) => void;
};

/** Picks a month of the past. Nothing uses it yet. */
export function YearMonthSelect({ yearLabel, monthLabel, year, month, setYear, setMonth }: Props) {
  const { yearOptions, monthOptions, selectedYearOption, selectedMonthOption } = useYearMonthOptions({ year, month });
  return (
    <View style={styles.row}>
      <View style={styles.half}>
        <DrawerOptionsInput
          isNarrow
          inputContainerStyle={styles.bare}
          title={yearLabel}
          placeholder={yearLabel}
          options={yearOptions}
          selectedOption={selectedYearOption}
          onChange={({ key }) => setYear(Number(key))}
        />
      </View>
      <View style={styles.half}>
        <DrawerOptionsInput
          isNarrow
          inputContainerStyle={styles.bare}
          title={monthLabel}
          placeholder={monthLabel}
          options={monthOptions}
          selectedOption={selectedMonthOption}
          onChange={({ key }) => setMonth(Number(key))}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.S },
  half: { flex: 1 },
  bare: { borderBottomWidth: 0 },
});
