import './texts';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { QueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import type { LoanType } from '#/store/cashLoan/loanTypes';
import { LoanPill } from '../LoanPill';
import { KeyFactsLink } from '../legal/KeyFactsLink';
import type { PricingTableFragment } from '../pricing/pricing.generated';
import { useLocMontlyPaymentInfoDrawer } from '../useLocMontlyPaymentInfoDrawer';
import { type PricedLoan, showInstalments } from './CashLocCalculator';
import { type IllustrationCell, LoanIllustrationAnimated } from './LoanIllustrationAnimated';
import { ScrollIndicator } from './ScrollIndicator';
import { EMPTY_TENOR_BOX_CELL, TenorBoxes } from './TenorBoxes';
import { CTA_OFFSET, useScrollIndicator } from './useScrollIndicator';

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
  const monthlyInfo = useLocMontlyPaymentInfoDrawer();
  const content = useComponentLayout();
  const { scrollViewRef, ...indicator } = useScrollIndicator(content.height, CTA_OFFSET);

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
          principal={amount}
          pricing={priced?.pricing}
          extraCells={more.extraCells}
          onPressMonthlyInstalment={monthlyInfo.drawerManager.show}
        />
        <View style={styles.links}>
          {priced && (
            <LoanPill
              text={t('loanOnCard.cashloc.calculator.schedule')}
              onPress={() => showInstalments(loanType, priced, more.holidayMonths)}
            />
          )}
          <KeyFactsLink loanType={loanType} />
        </View>
      </View>
    </View>
  );

  const failure = (
    <View style={styles.block}>
      <InsightsBox
        isVisible
        type="red"
        hasPointer={false}
        description={t('loanOnCard.cashloc.calculator.priceError')}
        primaryBtn={{ label: t('common.tryAgain'), onPress: table.refetch }}
      />
    </View>
  );

  return (
    <View style={styles.page}>
      <View style={styles.page}>
        <ScrollView
          ref={scrollViewRef}
          keyboardShouldPersistTaps="handled"
          onScroll={indicator.hideScrollIndicator}
          scrollEventThrottle={100}
        >
          <View style={styles.content} onLayout={content.onLayout}>
            <View style={styles.block}>{children}</View>
            {amount !== undefined && (table.hasError ? failure : prices)}
          </View>
        </ScrollView>
        {content.height > 0 && indicator.scrollIndicatorVisibility && (
          <ScrollIndicator onPress={indicator.onScrollIndicatorPress} />
        )}
      </View>
      <CtaFooter
        isBlurred={false}
        footerStyle={styles.footer}
        primaryBtn={{ label: t('common.next'), isDisabled: !priced, onPress: () => priced && onNextPress(priced) }}
      />
      {monthlyInfo.drawerComponent}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: Spacings.M, paddingVertical: Spacings.M },
  block: { gap: Spacings.S, paddingTop: Spacings.S, paddingHorizontal: Spacings.L },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Spacings.S, marginTop: Spacings.S },
  footer: { position: 'relative' },
});
