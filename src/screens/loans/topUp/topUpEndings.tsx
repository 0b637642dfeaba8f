/*
 * Provides the two ends of a top-up application: the refusal, and the success page with what was
 * paid out and what closing the old loans cost. The success page queries the closures by the new
 * loan's id and has settlementOf work out both amounts.
 */
import './texts';
import '../common/confirmation/texts';
import '../common/errors/texts';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import type { AppliedLoanFragment } from '#/domain/loans/application/application.generated';
import { LoanSuccessPage } from '../common/steps/LoanSuccessPage';
import { useTopUpClosuresQuery } from './topUp.generated';
import { settlementOf } from './topUpFigures';

/**
 * Closing is the only action passed on, as the refusal leaves the current loans unchanged.
 */
export function TopUpLocDecline({ onPressClose }: { onPressClose: () => void }) {
  const t = useTranslation();
  return (
    <SorryScreen
      title={t('loanOnCard.topUp.resultScreen.decline.title')}
      description={t('loanOnCard.topUp.resultScreen.decline.description')}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: onPressClose }}
      tooltipIconType="addMoney"
      tooltipIconGradient={Gradients.Main.S2BluePurple}
      tooltipText={t('loanOnCard.topUp.resultScreen.decline.tooltipInformation')}
    />
  );
}

/** The old loans' figures may have moved since the summary, so they are read as they were booked. */
export function TopUpLoanSuccess({ loan, onDonePress }: { loan: AppliedLoanFragment; onDonePress: () => void }) {
  const t = useTranslation();
  const { data } = useTopUpClosuresQuery({ variables: { locId: loan.id }, fetchPolicy: 'no-cache' });
  // Stays undefined while the query runs, when it brings no data, and when a replaced loan has no
  // closure on record, so the page gets no rows instead of partial amounts. A loan of 50,000 that
  // paid off 29,000 shows 21,000 as paid out.
  const settlement = data && settlementOf(loan.principalAmount, data);
  return (
    <LoanSuccessPage
      loan={loan}
      title={t('loanOnCard.topUp.resultScreen.success.title')}
      rows={
        settlement && [
          { keyTitle: t('loanOnCard.topUp.resultScreen.success.paidOut'), value: inHkd(settlement.paidOut) },
          { keyTitle: t('loanOnCard.topUp.earlyClosureFee'), value: inHkd(settlement.closureCost) },
        ]
      }
      onDonePress={onDonePress}
    />
  );
}
