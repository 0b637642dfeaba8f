/*
 * Lays out loan figures as rows of label and value. PricingRows formats a pricing fragment into
 * three such rows and returns them in a fragment, so spacing is left to the parent.
 */
import '#/screens/loans/common/texts';
import '#/screens/loans/common/calculator/texts';
import { floatToPercent, floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { inHkd } from '#/screens/credit/inHkd';
import type { LoanPricingFragment } from './accounts/accounts.generated';

/**
 * The label takes the free width and the value none beyond its content.
 */
const BY_CONTENT = { key: 1, value: 0 };

/** A figure that keeps its whole width, beside a label that may wrap. */
export const FigureRow = ({ label, value }: { label: string; value: string }) => (
  <KeyValueField keyTitle={label} value={value} dynamicFlex={BY_CONTENT} />
);

/**
 * The two rates use different formatters, so keep each with its own row.
 */
export function PricingRows({ pricing }: { pricing: LoanPricingFragment }) {
  const t = useTranslation();
  return (
    <>
      <FigureRow label={t('loanOnCard.apr')} value={floatToPercentage(pricing.apr)} />
      <FigureRow label={t('loanOnCard.cashloc.calculator.flatRate')} value={floatToPercent(pricing.interestRate)} />
      <FigureRow label={t('loanOnCard.totalRepayment')} value={inHkd(pricing.totalRepaymentAmount)} />
    </>
  );
}
