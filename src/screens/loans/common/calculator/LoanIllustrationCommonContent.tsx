import '../texts';
import './texts';
import { Decimal } from 'decimal.js';
import { inHkd } from '#/components/numbers/inHkd';
import { floatToPercent, floatToPercentage } from '#/components/numbers/percentages';
import { SpokenValue } from '#/components/spokenValue/SpokenValue';
import { useTranslation } from '#/core/texts/useTranslation';
import { type LoanType, LoanIllustrationTooltipTypes as Tooltips } from '#/domain/loans/loanTypes';
import type { LoanPricingFragment } from '../pricing/pricing.generated';
import { LoanIllustrationCell } from './LoanIllustrationCell';

type Price = { principal: number | undefined; pricing: LoanPricingFragment | undefined };

function useLoanIllustrationCommonContent({ principal = 0, pricing }: Price) {
  const t = useTranslation();
  const monthly = { title: t('loanOnCard.montlyPayment'), value: pricing && inHkd(pricing.monthlyRepaymentAmount) };
  const cost = pricing && inHkd(Decimal.sub(pricing.totalRepaymentAmount, principal).toNumber());
  const texts = [
    { title: t('loanOnCard.apr'), value: pricing && floatToPercentage(pricing.apr), tooltipType: Tooltips.APR },
    {
      title: t('loanOnCard.cashloc.calculator.flatRate'),
      value: pricing && floatToPercent(pricing.interestRate),
      tooltipType: Tooltips.FLAT_RATE,
    },
    { title: t('loanOnCard.cashloc.calculator.interest'), value: cost },
    { title: t('loanOnCard.totalRepayment'), value: pricing && inHkd(pricing.totalRepaymentAmount) },
  ];
  const earlyRepaymentTooltip = {
    title: t('loanOnCard.cashloc.calculator.earlyRepayment'),
    value: t('loanOnCard.cashloc.calculator.earlyRepayment.value'),
    tooltipType: Tooltips.EARLY_REPAYMENT,
  };
  return { monthly, texts, earlyRepaymentTooltip };
}

type Props = Price & {
  loanType?: LoanType;
  isEarlyRepaymentVisible?: boolean;
  onInfoIconPress: (type: Tooltips) => void;
  /** In place of the explanation of the monthly payment. */
  onInstalmentBreakdownPress?: () => void;
};

/** The figures that every kind of loan has. */
export function LoanIllustrationCommonContent({
  loanType,
  isEarlyRepaymentVisible = true,
  onInfoIconPress,
  onInstalmentBreakdownPress,
  ...price
}: Props) {
  const { monthly, texts, earlyRepaymentTooltip } = useLoanIllustrationCommonContent(price);
  const cells = isEarlyRepaymentVisible ? [...texts, earlyRepaymentTooltip] : texts;
  return (
    <>
      <LoanIllustrationCell
        {...monthly}
        bigText
        loanType={loanType}
        tooltipType={Tooltips.MONTHLY_INSTALMENT}
        onInfoIconPress={onInstalmentBreakdownPress ?? onInfoIconPress}
      />
      <SpokenValue>{monthly.value && `${monthly.title} ${monthly.value}`}</SpokenValue>
      {cells.map((cell) => (
        <LoanIllustrationCell key={cell.title} {...cell} loanType={loanType} onInfoIconPress={onInfoIconPress} />
      ))}
    </>
  );
}
