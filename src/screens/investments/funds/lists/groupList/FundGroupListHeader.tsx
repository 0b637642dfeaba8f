/*
 * Draws the top of a fund list: a return period picker and the row of column titles, which can
 * also act as sort buttons. The current order comes in as sortingState, and each column translates
 * it into the state of its own arrow. Presses go out through handlers, so neither the order nor
 * the period is stored here; only the drawer's visibility is. The columns are exported one by one,
 * so that another header can combine them differently.
 */
import '../texts';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { OptionsDrawer } from '#/components/drawerOptionsInput/OptionsDrawer';
import { DropdownButton } from '#/components/dropdownFilter/DropdownButton';
import { MutualFundSearchOrderBy as OrderBy } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { TouchTarget } from '#/designKit/button/TouchTarget';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { type ReturnPeriodFilter, useReturnPeriodOptions } from '../filters';
import { columns } from './columns';

/**
 * Unsorted means that the list is ordered by something else, not that the column has no values.
 */
type ArrowState = 'ascending' | 'descending' | 'unsorted';

/**
 * Keyed by plain strings and partial, so any other order looks up as undefined. With DividendDesc
 * the return column finds nothing and shows unsorted, and thus at most one of the two columns
 * shows a direction.
 */
const RETURN_STATES: Partial<Record<string, ArrowState>> = {
  [OrderBy.ReturnDesc]: 'descending',
  [OrderBy.ReturnAsc]: 'ascending',
};
const DIVIDEND_STATES: Partial<Record<string, ArrowState>> = {
  [OrderBy.DividendDesc]: 'descending',
  [OrderBy.DividendAsc]: 'ascending',
};

/**
 * Opacity of the triangle that points away from the current direction.
 */
const FADED = 0.25;

/** Both triangles in full while the column does not sort the list. */
export function SortingArrow({ state, size = 10 }: { state: ArrowState; size?: number }) {
  // In SVG, y grows downwards, so the first path, with its tip at y 1, points up and fades when
  // descending. The second has its tip at y 9, points down and fades when ascending. The view box
  // is fixed at 10 by 10, so size scales both without touching the paths.
  const triangle = { fill: Colors.Primary.black, stroke: Colors.Primary.black, strokeLinejoin: 'round' } as const;
  return (
    <Svg width={size} height={size} viewBox="0 0 10 10">
      <Path d="M5 1 8 4H2Z" {...triangle} opacity={state === 'descending' ? FADED : 1} />
      <Path d="M5 9 2 6H8Z" {...triangle} opacity={state === 'ascending' ? FADED : 1} />
    </Svg>
  );
}

type SortableProps = { onPress?: () => void; sortingState?: OrderBy };

/**
 * The spoken label adds the direction after the title, since the arrow alone says nothing to a
 * screen reader. An unsorted column reads its title only.
 */
function SortableColumn({ title, state, onPress }: { title: string; state: ArrowState; onPress?: () => void }) {
  const t = useTranslation();
  const label = (
    <Text type="Label2BoldBlack" textAlign="right">
      {title}
    </Text>
  );
  // Without a handler the title is plain text and has no arrow, even if a sorting state is given.
  // Lists that cannot be sorted rely on this.
  if (!onPress) return <View style={[columns.figure, styles.title]}>{label}</View>;
  return (
    <Pressable
      role="button"
      aria-label={state === 'unsorted' ? title : `${title}, ${t(`mutualFunds.fundGroupList.sort.${state}`)}`}
      onPress={onPress}
      style={[columns.figure, styles.title]}
    >
      <TouchTarget />
      {label}
      <SortingArrow state={state} />
    </Pressable>
  );
}

export function NameColumn() {
  const t = useTranslation();
  return (
    <View style={columns.name}>
      <Text type="Label2LightGrey700">{t('mutualFunds.fundGroupList.header.name')}</Text>
    </View>
  );
}

/**
 * An undefined sortingState becomes an empty string for the lookup, which matches no order and so
 * ends as unsorted.
 */
export function ReturnColumn({ onPress, sortingState }: SortableProps) {
  const t = useTranslation();
  const state = RETURN_STATES[sortingState ?? ''] ?? 'unsorted';
  return <SortableColumn title={t('mutualFunds.fundGroupList.return.name')} state={state} onPress={onPress} />;
}

export function DividendColumn({ onPress, sortingState }: SortableProps) {
  const t = useTranslation();
  const state = DIVIDEND_STATES[sortingState ?? ''] ?? 'unsorted';
  return <SortableColumn title={t('mutualFunds.fundGroupList.dividend.name')} state={state} onPress={onPress} />;
}

export type ColumnRenderProps = { onPressReturn?: () => void; onPressDividend?: () => void; sortingState?: OrderBy };

/**
 * The return period is required, while the sorting props may be left out for a list with a fixed
 * order.
 */
export type FundGroupListHeaderProps = ColumnRenderProps & {
  returnPeriodFilter: ReturnPeriodFilter;
  renderColumns?: (props: ColumnRenderProps) => ReactNode;
};

/**
 * The sorting props are gathered in one object, so a custom renderColumns gets exactly what the
 * standard columns use. If it returns null or undefined, the standard columns appear instead,
 * because the fallback tests for those two values.
 */
export function FundGroupListHeader({ returnPeriodFilter, renderColumns, ...sorting }: FundGroupListHeaderProps) {
  const t = useTranslation();
  const drawer = useIsVisible();
  const options = useReturnPeriodOptions();
  const { value, onChange } = returnPeriodFilter;
  // The button shows the label of the value held by the caller, so it changes only once the caller
  // has taken over the new one.
  const label = options.find((option) => option.value === value)?.label ?? '';
  const { onPressReturn, onPressDividend, sortingState } = sorting;

  return (
    <View>
      <View style={styles.filters}>
        <Text type="Label2LightGrey700">{t('mutualFunds.filter.returnPeriod.title')}</Text>
        <DropdownButton label={label} isActive={false} onPress={drawer.show} />
      </View>
      <View style={styles.columns}>
        {renderColumns?.(sorting) ?? (
          <>
            <NameColumn />
            <ReturnColumn onPress={onPressReturn} sortingState={sortingState} />
            <DividendColumn onPress={onPressDividend} sortingState={sortingState} />
          </>
        )}
      </View>
      <OptionsDrawer
        title={t('mutualFunds.filter.returnPeriod.title')}
        options={options.map((option) => ({ key: option.value, title: option.label }))}
        selectedOption={{ key: value }}
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
        onChange={({ key }) => {
          // The drawer does not close itself on a choice, so it is hidden here after the new
          // period has been reported. Dismissing it takes the other path and leaves the period as
          // it was.
          onChange(key);
          drawer.hide();
        }}
      />
    </View>
  );
}

/**
 * Both rows use the same side padding of 16, which keeps the filter label in line with the first
 * column.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 2 },
  filters: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: Colors.Primary.white,
  },
  columns: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Colors.Supporting.grey100,
  },
});
