import './texts';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { AMOUNT_LABELS } from '#/domain/credit/repayment/conditions';
import { getFigure, type RepaymentFigures } from '#/domain/credit/repayment/repaymentFigures';
import type { AmountOption } from '#/domain/credit/repaymentConditions';
import { TouchableItem } from './TouchableGrid';

const ICONS: Record<AmountOption, KivIconName> = {
  STATEMENT_BALANCE: 'statement',
  CURRENT_AMOUNT_DUE: 'statement',
  MINIMUM_PAYMENT: 'timer',
  OUTSTANDING_BALANCE: 'tickCircle',
  A_SPECIFIC_AMOUNT: 'edit',
};

type Props = { option: AmountOption; figures: RepaymentFigures; isSelected?: boolean; onPress: () => void };

export function PayOptionItem({ option, figures, ...item }: Props) {
  const t = useTranslation();
  const figure = getFigure(option, figures);
  return (
    <TouchableItem
      {...item}
      icon={ICONS[option]}
      title={t(AMOUNT_LABELS[option])}
      value={figure === undefined ? undefined : inHkd(figure)}
      description={item.isSelected === undefined ? t(`lending.credit.repay.option.${option}`) : undefined}
    />
  );
}
