import '../texts';
import './texts';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoanIllustrationTooltipDrawerUi } from './LoanIllustrationTooltipDrawerUi';

const EXPLANATIONS = {
  MONTHLY_INSTALMENT: ['loanOnCard.montlyPayment', 'loanOnCard.instalment.note'],
  APR: ['loanOnCard.apr', 'loanOnCard.cashloc.calculator.apr.info'],
  FLAT_RATE: ['loanOnCard.cashloc.calculator.flatRate', 'loanOnCard.cashloc.calculator.flatRate.info'],
  EARLY_REPAYMENT: [
    'loanOnCard.cashloc.calculator.earlyRepayment',
    'loanOnCard.cashloc.calculator.earlyRepayment.info',
  ],
} as const satisfies Record<string, [title: TextKey, description: TextKey]>;

/** A top-up's figures have drawers of their own. */
export type ExplainedFigure = keyof typeof EXPLANATIONS;

export const isExplainedFigure = (type: string): type is ExplainedFigure => type in EXPLANATIONS;

type Props = { type: ExplainedFigure; isVisible: boolean; onDismiss: () => void };

export function LoanIllustrationTooltipDrawer({ type, ...drawer }: Props) {
  const t = useTranslation();
  const [title, description] = EXPLANATIONS[type];
  return <LoanIllustrationTooltipDrawerUi {...drawer} title={t(title)} description={t(description)} />;
}
