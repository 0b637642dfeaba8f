import './texts';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { QueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { LoanType } from '#/domain/loans/loanTypes';
import type { PricingTableFragment } from '../pricing/pricing.generated';
import { CalculatorPage } from './CalculatorPage';
import { type IllustrationCell, LoanIllustrationAnimated } from './LoanIllustrationAnimated';
import type { PricedLoan } from './PricedLoan';
import { PriceFailure, PriceLinks } from './priceParts';
import { EMPTY_TENOR_BOX_CELL, TenorBoxes } from './TenorBoxes';

const DEFAULT_TENOR = 12;
const LOADING_CELLS = [EMPTY_TENOR_BOX_CELL, EMPTY_TENOR_BOX_CELL, EMPTY_TENOR_BOX_CELL];

type Props = {
  loanType: LoanType;
  /** Nothing while the amount cannot be borrowed. */
  amount: number | undefined;
  table: QueryState<PricingTableFragment>;
  initialTenor?: number;
  holidayMonths?: number;
  /** Nothing while it is not known yet. */
  minTenor: number | undefined;
  extraCells?: readonly IllustrationCell[];
  /** The amount, at the head of the page. */
  children: ReactNode;
  onNextPress: (loan: PricedLoan) => void;
};

/** The choice among a kind's fixed tenors. A price shows only while it belongs to the amount. */
export function TenorCalculator({ loanType, amount, table, minTenor, children, onNextPress, ...more }: Props) {
  const t = useTranslation();
  const [chosenTenor, setTenor] = useState(more.initialTenor ?? DEFAULT_TENOR);

  const offered = table.data?.pricings ?? [];
  const available = offered.filter(({ tenor }) => tenor >= (minTenor ?? 0));
  const selected = available.find(({ tenor }) => tenor >= chosenTenor) ?? available.at(-1);
  const isCurrent = table.data?.amount === amount && minTenor !== undefined;
  const priced = amount && selected && isCurrent ? { amount, pricing: selected } : undefined;
  const cells = offered.map((pricing) => ({
    tenor: pricing.tenor,
    isAvailable: available.includes(pricing),
    monthlyRepaymentAmount: isCurrent ? pricing.monthlyRepaymentAmount : undefined,
  }));

  const prices = (
    <View>
      <Text type="H4BoldBlack" role="heading" mx="L">
        {t('loanOnCard.cashloc.calculator.tenorTitle')}
      </Text>
      <TenorBoxes
        cells={cells.length > 0 ? cells : LOADING_CELLS}
        tenor={selected?.tenor}
        onPress={(cell) => cell.isAvailable && setTenor(cell.tenor)}
      />
      <View style={styles.block}>
        <LoanIllustrationAnimated
          loanType={loanType}
          principal={amount}
          pricing={priced?.pricing}
          extraCells={more.extraCells}
        />
        <PriceLinks loanType={loanType} priced={priced} holidayMonths={more.holidayMonths} />
      </View>
    </View>
  );

  const failure = (
    <View style={styles.block}>
      <PriceFailure onRetry={table.refetch} />
    </View>
  );

  return (
    <CalculatorPage priced={priced} onNextPress={onNextPress}>
      <View style={styles.block}>{children}</View>
      {amount !== undefined && (table.hasError ? failure : prices)}
    </CalculatorPage>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacings.S, paddingTop: Spacings.S, paddingHorizontal: Spacings.L },
});
