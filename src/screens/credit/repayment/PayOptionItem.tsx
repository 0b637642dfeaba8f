import './texts';
import { inHkd } from '#/components/numbers/inHkd';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { AMOUNT_LABELS } from '#/domain/credit/repayment/conditions';
import type { AmountOption } from '#/domain/credit/repayment/RecurringRepaymentOptions';
import { getFigure, type RepaymentFigures } from '#/domain/credit/repayment/repaymentFigures';
import { TouchableItem } from './TouchableGrid';

const ICONS: Record<AmountOption, KivIconName> = {
  STATEMENT_BALANCE: 'statement',
  CURRENT_AMOUNT_DUE: 'statement',
  MINIMUM_PAYMENT: 'timer',
  OUTSTANDING_BALANCE: 'tickCircle',
  A_SPECIFIC_AMOUNT: 'edit',
};

type Props = {
  option: AmountOption;
  figures: RepaymentFigures;
  isSelected?: boolean;
  isPastDue?: boolean;
  onPress: () => void;
};

export function PayOptionItem({ option, figures, isPastDue, ...item }: Props) {
  const t = useTranslation();
  const figure = getFigure(option, figures);
  const isStatement = option === 'STATEMENT_BALANCE' || option === 'CURRENT_AMOUNT_DUE';
  const topicWhenPastDue = isStatement ? 'pastDue' : option === 'MINIMUM_PAYMENT' && 'overdueMinimum';
  const hint: TextKey = `lending.credit.repay.option.${(isPastDue && topicWhenPastDue) || option}`;
  return (
    <TouchableItem
      {...item}
      icon={ICONS[option]}
      title={t(AMOUNT_LABELS[option])}
      value={figure === undefined ? undefined : inHkd(figure)}
      description={item.isSelected === undefined ? t(hint) : undefined}
    />
  );
}
