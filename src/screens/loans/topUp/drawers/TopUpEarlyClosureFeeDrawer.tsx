/*
 * Breaks down what closing the old loans early costs, with accrued interest and fee on separate
 * lines under each loan's name and one total below the divider. The total is read from
 * topUp.closureCost and not added up from the rows, so a change to the rows alone leaves it as it
 * was.
 */
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import type { TopUpFigures } from '../topUpFigures';
import { AmountLine, type DrawerState, OldLoanRow, TopUpDrawer } from './drawerParts';

export function TopUpEarlyClosureFeeDrawer({ topUp, ...drawer }: DrawerState & { topUp: TopUpFigures }) {
  const t = useTranslation();
  return (
    <TopUpDrawer {...drawer} title={t('loanOnCard.topUp.earlyClosureFee')}>
      {topUp.earlyClosureFees.map(({ name, accruedInterest, earlyRepaymentFee }) => (
        <OldLoanRow key={name} name={name}>
          <AmountLine label={t('loanOnCard.topUp.earlyClosure.interest')} amount={accruedInterest} />
          <AmountLine label={t('loanOnCard.topUp.earlyClosure.fee')} amount={earlyRepaymentFee} />
        </OldLoanRow>
      ))}
      <Divider />
      <AmountLine isTotal label={t('loanOnCard.topUp.earlyClosure.total')} amount={topUp.closureCost} />
      <Text type="Label2LightGrey700">{t('loanOnCard.topUp.earlyClosure.notice')}</Text>
    </TopUpDrawer>
  );
}
