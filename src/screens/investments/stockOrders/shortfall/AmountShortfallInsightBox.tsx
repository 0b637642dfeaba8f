import './texts';
import type { ReactNode } from 'react';
import { amountWithCurrency } from '#/components/numbers/money';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import { type ShortfallAccounts, useAmountShortfallInsight } from './useAmountShortfallInsight';

export type AmountShortfallInsightBoxProps = {
  currencyCode: CurrencyCode;
  tmAccountId: string;
  accounts: ShortfallAccounts;
  totalAvailableBalanceToBuy: number;
  totalEstimatedCost?: number | null;
  bufferRate: number;
  /** Its `amount` is what would be moved. */
  descriptionTranslationString: TextKey;
  /** Told whether the insight shows. */
  renderBeforeComponent?: (isVisible: boolean) => ReactNode;
};

/** Offers to move the cash that an order lacks from a deposit account. */
export function AmountShortfallInsightBox({
  descriptionTranslationString,
  renderBeforeComponent,
  ...shortfall
}: AmountShortfallInsightBoxProps) {
  const t = useTranslation();
  const { isVisible, amountToTransfer, moveToInvestmentCashAccount } = useAmountShortfallInsight(shortfall);

  return (
    <>
      {renderBeforeComponent?.(isVisible)}
      <NoteCard
        isVisible={isVisible}
        description={t(descriptionTranslationString, {
          amount: amountWithCurrency(amountToTransfer, shortfall.currencyCode),
        })}
        primaryBtn={{ label: t('investments.order.amountInput.transferMoney'), onPress: moveToInvestmentCashAccount }}
      />
    </>
  );
}
