/*
 * Shows a card when an order costs more than the cash at hand and the customer can do something
 * about it. needsExchange first decides between a transfer and a currency exchange; that choice
 * then goes into useAmountShortfallInsight, which gives the amount, the visibility and the action
 * behind the button.
 */
import './texts';
import type { ReactNode } from 'react';
import { amountWithCurrency } from '#/components/numbers/money';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import { needsExchange, type ShortfallAccounts, useAmountShortfallInsight } from './useAmountShortfallInsight';

export type AmountShortfallInsightBoxProps = {
  currencyCode: CurrencyCode;
  tmAccountId: string;
  accounts: ShortfallAccounts;
  totalAvailableBalanceToBuy: number;
  /**
   * Null or undefined counts as a cost of 0, which keeps the card hidden.
   */
  totalEstimatedCost?: number | null;
  /**
   * A fraction, not a percentage: 0.02 adds 2 percent of the cost.
   */
  bufferRate: number;
  /** Its `amount` is what would be moved. */
  descriptionTranslationString: TextKey;
  /** Told whether the insight shows. */
  renderBeforeComponent?: (isVisible: boolean) => ReactNode;
};

/** Offers to move the cash that an order lacks from a deposit account, or to buy it with another currency. */
export function AmountShortfallInsightBox({
  descriptionTranslationString,
  renderBeforeComponent,
  ...shortfall
}: AmountShortfallInsightBoxProps) {
  const t = useTranslation();
  // One flag sets both the amount and the button's label, so the two cannot disagree about what a
  // press does.
  const isFxFlowEnabled = needsExchange(shortfall);
  const { isVisible, amountToTransfer, moveToInvestmentCashAccount } = useAmountShortfallInsight({
    ...shortfall,
    isFxFlowEnabled,
  });

  // The part before the card is rendered even while the card is hidden; it is told so and decides
  // for itself what to show.
  return (
    <>
      {renderBeforeComponent?.(isVisible)}
      <NoteCard
        isVisible={isVisible}
        description={t(descriptionTranslationString, {
          amount: amountWithCurrency(amountToTransfer, shortfall.currencyCode),
        })}
        primaryBtn={{
          label: t(
            isFxFlowEnabled ? 'investments.order.amountInput.exchange' : 'investments.order.amountInput.transferMoney',
          ),
          onPress: moveToInvestmentCashAccount,
        }}
      />
    </>
  );
}
