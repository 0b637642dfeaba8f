/*
 * Introduces the top-up and lets the customer look at the loans it can cover before going on. The
 * list opens in a drawer over the page, so looking at it doesn't move the flow.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ImageType } from '#/designKit/theme/ImageType';
import { LoanType } from '#/domain/loans/loanTypes';
import { Intro } from '../common/intro/Intro';
import { LoanPill } from '../common/LoanPill';
import { TopUpEligibleLoansListDrawer } from './drawers/TopUpEligibleLoansListDrawer';
import type { TopUpFigures } from './topUpFigures';

export function TopUpIntro({ topUp, onNextPress }: { topUp: TopUpFigures; onNextPress: () => void }) {
  const t = useTranslation();
  // Visibility is kept here because the pill that opens the drawer and the drawer itself are
  // siblings.
  const loans = useIsVisible();
  return (
    <Intro
      loanType={LoanType.TOP_UP}
      image={ImageType.creditCashLoan}
      introTitle={t('loanOnCard.topUp.intro.title')}
      introDescription={t('loanOnCard.topUp.intro.description')}
      onPressNext={onNextPress}
    >
      <LoanPill text={t('loanOnCard.topUp.eligibleLoans.title')} onPress={loans.show} />
      <TopUpEligibleLoansListDrawer topUp={topUp} isVisible={loans.isVisible} onDismiss={loans.hide} />
    </Intro>
  );
}
