/*
 * Splits the new loan amount into the cash the customer gets and the principal it pays off. With
 * 30,000 still owed, an amount of 50,000 shows 20,000 and 30,000 above a total of 50,000. The
 * additional funds stop at 0 and are not shown as negative.
 */
import '../../common/calculator/texts';
import '../../common/confirmation/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { additionalFundsOf, type TopUpFigures } from '../topUpFigures';
import { AmountLine, type DrawerState, TopUpDrawer } from './drawerParts';

export function TopUpNewLoanAmountDrawer({
  topUp,
  amount,
  ...drawer
}: DrawerState & { topUp: TopUpFigures; amount: number }) {
  const t = useTranslation();
  const title = t('loanOnCard.topup.calculator.amount');
  return (
    <TopUpDrawer {...drawer} title={title}>
      <AmountLine
        label={t('loanOnCard.confirmation.header.additionalFund')}
        amount={additionalFundsOf(topUp, amount)}
      />
      <AmountLine
        label={t('loanOnCard.confirmation.header.remainingPrincipleOwned')}
        amount={topUp.remainingPrincipal}
      />
      <Divider />
      <AmountLine isTotal label={title} amount={amount} />
    </TopUpDrawer>
  );
}
