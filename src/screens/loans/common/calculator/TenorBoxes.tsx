import '../texts';
import './texts';
import { type ComponentRef, useEffect, useRef } from 'react';
import { Pressable, type ScrollView, StyleSheet, View } from 'react-native';
import { formatCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';

const CELL = { width: 130, height: 112 };
const CELL_BORDER_RADIUS_KEY = 'xl';
/** Room for the focus ring, which the list would cut off. */
const RING = Spacings.XS;

export type TenorBoxCell = { tenor: number; isAvailable: boolean; monthlyRepaymentAmount?: number };

/** Stands for a tenor that is still loading. */
export const EMPTY_TENOR_BOX_CELL: TenorBoxCell = { tenor: 0, isAvailable: false };

function TenorBox({ cell, isSelected, onPress }: { cell: TenorBoxCell; isSelected: boolean; onPress: () => void }) {
  const t = useTranslation();
  if (!cell.tenor) return <RectangleLoadingSkeleton {...CELL} borderRadius={CELL_BORDER_RADIUS_KEY} />;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.cell, !cell.isAvailable && styles.unavailable, isSelected && styles.selected]}
    >
      <Text type="H4BoldBlack">{t('loanOnCard.months', { tenor: cell.tenor })}</Text>
      {!cell.isAvailable && <Text type="Label2LightBlack">{t('loanOnCard.cashloc.calculator.tenorUnavailable')}</Text>}
      {cell.isAvailable && cell.monthlyRepaymentAmount !== undefined && (
        <View>
          <Text type="Label1MediumBlack" hasTabularFigures>
            {formatCurrency(cell.monthlyRepaymentAmount, CurrencyCode.HKD)}
          </Text>
          <Text type="Label2LightGrey700">{t('loanOnCard.cashloc.calculator.perMonth')}</Text>
        </View>
      )}
    </Pressable>
  );
}

type Props = {
  /** Ascending. They are shown from the longest to the shortest. */
  cells: readonly TenorBoxCell[];
  tenor: number | undefined;
  /** Also for a cell that is not available. */
  onPress: (cell: TenorBoxCell) => void;
};

export function TenorBoxes({ cells, tenor, onPress }: Props) {
  const t = useTranslation();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const { width, onLayout } = useComponentLayout();
  const shown = [...cells].reverse();
  const place = shown.findIndex((cell) => cell.tenor === tenor);
  const fromLeft = place < 0 ? shown.length : place;
  const centred = Spacings.L + fromLeft * (CELL.width + Spacings.SM) + (CELL.width - width) / 2;
  useEffect(() => list.current?.scrollTo({ x: Math.max(centred, 0), animated: false }), [centred]);

  return (
    <SidewaysScrollView
      ref={list}
      role="radiogroup"
      aria-label={t('loanOnCard.tenor')}
      keyboardShouldPersistTaps="handled"
      onLayout={onLayout}
      onContentSizeChange={() => list.current?.scrollTo({ x: Math.max(centred, 0), animated: false })}
      style={styles.list}
      contentContainerStyle={styles.row}
    >
      {shown.map((cell, position) => (
        <TenorBox
          key={cell.tenor || -position}
          cell={cell}
          isSelected={cell.tenor === tenor}
          onPress={() => onPress(cell)}
        />
      ))}
    </SidewaysScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, marginTop: Spacings.SM - RING, marginBottom: Spacings.S - RING },
  row: { gap: Spacings.SM, paddingHorizontal: Spacings.L, paddingVertical: RING },
  cell: {
    width: CELL.width,
    minHeight: CELL.height,
    justifyContent: 'space-between',
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius[CELL_BORDER_RADIUS_KEY],
  },
  unavailable: { backgroundColor: Colors.Supporting.grey200 },
  selected: {
    padding: Spacings.M - 1,
    borderWidth: 2,
    borderColor: Colors.Primary.brand,
    backgroundColor: Colors.Supporting.selection,
  },
});
