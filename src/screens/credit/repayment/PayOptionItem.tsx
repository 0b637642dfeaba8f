import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import type { AmountOption } from '#/store/credit/repaymentConditions';
import { inHkd } from '../inHkd';
import { AMOUNT_LABELS } from './conditions';
import { getFigure, type RepaymentFigures } from './repaymentFigures';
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
