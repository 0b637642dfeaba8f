import '#/domain/investments/texts';
import '#/domain/activities/detail/texts';
import '#/domain/investments/orders/orderTexts';
import './texts';
import {
  InvestmentOrderDirection,
  InvestmentRuleFrequency,
  type MutualFundOrderSide,
  ActivityInvestmentOrderTerm as Term,
} from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { PillType } from '#/designKit/pill/Pill';
import { getOrderDirectionLabel } from '#/domain/investments/orders/orders';

export function useOrderSideHeaderPillProps(side: InvestmentOrderDirection | MutualFundOrderSide | null | undefined) {
  const t = useTranslation();
  // Both enumerations write it alike.
  const direction = side === InvestmentOrderDirection.Buy ? 'buy' : 'sell';
  return {
    text: t(`transactions.activityDetail.investmentTradeOrder.headerPill.${direction}`),
    type: PillType.POSITIVE,
  };
}

const TERMS: Partial<Record<string, TextKey>> = {
  [Term.Day]: 'investments.order.label.timeInForce.day',
  [Term.Gtd]: 'investments.order.label.timeInForce.gtd',
  [Term.Gtc]: 'investments.order.label.timeInForce.gtc',
  [Term.Unknown]: 'investments.unknown',
};

export const getOrderTermText = (term: string | null | undefined): TextKey | undefined =>
  term ? TERMS[term] : undefined;

export function getInstructionLabel(
  frequency: InvestmentRuleFrequency | null | undefined,
  side: InvestmentOrderDirection,
  t: TranslationFunction,
): string {
  const label = getOrderDirectionLabel(side, t);
  if (frequency === InvestmentRuleFrequency.OneTime) return label;
  return frequency === InvestmentRuleFrequency.Monthly
    ? t('investments.order.confirmation.fields.instruction.recurring', { direction: label.toLowerCase() })
    : t('investments.unknown');
}

const KIV_COMMISSION_FEE_NAME = 'KIV_COMMISSION';

type Fee = { feeName: string; amount: number };

export const isKivCommission = ({ feeName }: Pick<Fee, 'feeName'>): boolean => feeName === KIV_COMMISSION_FEE_NAME;

/** That the bank charges nothing is worth a line. */
export const getDisplayedFees = <One extends Fee>(fees: readonly One[]): One[] =>
  fees.filter((fee) => isKivCommission(fee) || fee.amount > 0);
