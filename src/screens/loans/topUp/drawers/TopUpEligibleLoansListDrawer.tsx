/*
 * Lists the loans that a top-up replaces, with the whole remaining principal boxed on top and one
 * row for each loan below. The boxed amount is topUp.remainingPrincipal as given, not a sum of the
 * rows. A loan with 5 of 12 instalments charged is labelled "5 of 12 charged".
 */
import '../texts';
import '../../common/confirmation/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { TopUpFigures } from '../topUpFigures';
import { AmountLine, BoxedAmountLine, type DrawerState, OldLoanRow, TopUpDrawer } from './drawerParts';

export function TopUpEligibleLoansListDrawer({ topUp, ...drawer }: DrawerState & { topUp: TopUpFigures }) {
  const t = useTranslation();
  return (
    <TopUpDrawer {...drawer} title={t('loanOnCard.topUp.eligibleLoans.title')}>
      <BoxedAmountLine
        label={t('loanOnCard.confirmation.header.remainingPrincipleOwned')}
        amount={topUp.remainingPrincipal}
      />
      {topUp.loans.map(({ id, name, outstandingPrincipal, tenor, installmentsCharged: charged }) => (
        <OldLoanRow key={id} name={name}>
          <AmountLine
            label={t('loanOnCard.topUp.eligibleLoans.progress', { charged, tenor })}
            amount={outstandingPrincipal}
          />
        </OldLoanRow>
      ))}
    </TopUpDrawer>
  );
}
