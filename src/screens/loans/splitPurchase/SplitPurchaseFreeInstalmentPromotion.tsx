/*
 * Offers the instalment plans that carry a promotion and passes the chosen one on with its amount.
 * The plans come from the same pricing hook as the calculator's, and those without a promotion id
 * are filtered out. Only the tenor is kept as state; the plan is looked up again on each render,
 * so it always belongs to the current table.
 */
import '../offer/texts';
import './texts';
import '../common/texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { MoreTenorOptionButton } from '../offer/offerParts';
import { RepaymentOption } from './RepaymentOption';
import { SelectionSummary } from './SelectionSummary';
import type { TenorChoiceProps } from './SplitPurchaseCalculator';
import { useSelectionPricing } from './selection';

type Props = TenorChoiceProps & { onMoreOptions: () => void };

export function SplitPurchaseFreeInstalmentPromotion({ selection, initialTenor, onNextPress, onMoreOptions }: Props) {
  const t = useTranslation();
  const { data: table, hasError, refetch } = useSelectionPricing(selection);
  // initialTenor only sets the starting value. The hook has to stay above the early return below,
  // since hooks must run in the same order on each render.
  const [tenor, setTenor] = useState(initialTenor);
  // The table is tested before the error, so plans that are present stay on screen even if an
  // error is reported.
  if (!table) return hasError ? <FullscreenError refetch={refetch} /> : <FullscreenLoadingWheel />;

  const free = table.pricings.filter(({ promotionId }) => promotionId);
  // With free tenors of 3, 6 and 12 and no choice yet, the last one, 12, is active; after a tap on
  // 6, it is 6. A tenor chosen in the calculator that has no free plan also falls back to the
  // last. An empty list gives undefined, which disables Next and switches the heading to the ended
  // text.
  const pricing = free.find((entry) => entry.tenor === tenor) ?? free.at(-1);
  return (
    <LoanStepPage
      primaryBtn={{
        label: t('common.cta.next'),
        isDisabled: !pricing,
        // The amount is taken from the table, so it is the one the pricing was quoted for.
        onPress: () => pricing && onNextPress({ amount: table.amount, pricing }),
      }}
    >
      <View style={styles.content}>
        <SelectionSummary selection={selection} />
        <Text type="H3MediumBlack" role="heading" textAlign="center">
          {t(`loanOnCard.splitPurchase.freeInstalmentPromotion.${pricing ? 'title' : 'ended'}`)}
        </Text>
        <View role="radiogroup" aria-label={t('loanOnCard.tenor')} style={styles.options}>
          {free.map((entry) => (
            <RepaymentOption
              key={entry.tenor}
              isActive={entry === pricing}
              leftLabel={t('loanOnCard.splitPurchase.freeInstalmentPromotion.free')}
              leftValue={t('loanOnCard.months', { tenor: entry.tenor })}
              rightLabel={t('loanOnCard.montlyPayment')}
              rightValue={entry.monthlyRepaymentAmount}
              onPress={() => setTenor(entry.tenor)}
            />
          ))}
        </View>
        <MoreTenorOptionButton onPress={onMoreOptions} />
      </View>
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacings.M, padding: Spacings.L }, options: { gap: Spacings.S } });
