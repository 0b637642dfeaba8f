import './review/texts';
import { inHkd } from '#/components/numbers/inHkd';
import { floatToPercent, floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import type { LoanPricingFragment } from '../../common/pricing/pricing.generated';
import { FigureRow } from './FigureRow';

type Figure = 'apr' | 'interestRate' | 'initialFee' | 'monthlyRepaymentAmount' | 'totalRepaymentAmount';

type Props = {
  /** The rows keep their room while it is on its way. */
  pricing: Pick<LoanPricingFragment, Figure> | undefined;
};

/** What a loan costs, as rows of a card. */
export function PricingRows({ pricing }: Props) {
  const t = useTranslation();
  const write = (figure: Figure, format: (value: number) => string) => (pricing ? format(pricing[figure]) : '');
  return (
    <>
      <FigureRow label={t('personalLoan.figures.monthly')} value={write('monthlyRepaymentAmount', inHkd)} />
      <FigureRow
        label={t('personalLoan.figures.rate')}
        value={write('interestRate', floatToPercent)}
        explanation={t('personalLoan.figures.rate.info')}
      />
      <FigureRow
        label={t('personalLoan.figures.apr')}
        value={write('apr', floatToPercentage)}
        explanation={t('personalLoan.figures.apr.info')}
      />
      <FigureRow label={t('personalLoan.figures.fee')} value={write('initialFee', inHkd)} />
      <FigureRow label={t('personalLoan.figures.total')} value={write('totalRepaymentAmount', inHkd)} />
    </>
  );
}
