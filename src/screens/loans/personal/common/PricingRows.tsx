import './review/texts';
import { inHkd } from '#/components/numbers/inHkd';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import type { LoanPricingFragment } from '../../common/pricing/pricing.generated';
import { FigureRow } from './FigureRow';

type Figure = 'apr' | 'interestRate' | 'initialFee' | 'monthlyRepaymentAmount' | 'totalRepaymentAmount';

/** What a loan costs, as rows of a card. */
export function PricingRows({ pricing }: { pricing: Pick<LoanPricingFragment, Figure> }) {
  const t = useTranslation();
  return (
    <>
      <FigureRow label={t('personalLoan.figures.monthly')} value={inHkd(pricing.monthlyRepaymentAmount)} />
      <FigureRow
        label={t('personalLoan.figures.rate')}
        value={floatToPercentage(pricing.interestRate)}
        explanation={t('personalLoan.figures.rate.info')}
      />
      <FigureRow
        label={t('personalLoan.figures.apr')}
        value={floatToPercentage(pricing.apr)}
        explanation={t('personalLoan.figures.apr.info')}
      />
      <FigureRow label={t('personalLoan.figures.fee')} value={inHkd(pricing.initialFee)} />
      <FigureRow label={t('personalLoan.figures.total')} value={inHkd(pricing.totalRepaymentAmount)} />
    </>
  );
}
