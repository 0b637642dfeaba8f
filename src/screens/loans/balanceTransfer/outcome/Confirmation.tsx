/*
 * Fits the shared loan confirmation to a balance transfer by adding the bill to be paid as its
 * banner and, where there is a payment holiday, a line with the first repayment date.
 */
import '../texts';
import type { ComponentProps } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoanOnCardConfirmation } from '../../common/confirmation/LoanOnCardConfirmation';
import type { BalanceTransferLimitsFragment } from '../balanceTransfer.generated';
import type { ChosenBill } from '../transferChoices';
import { PaymentInformationsDetails } from './PaymentInformationsDetails';

/**
 * Takes whatever the shared confirmation takes. Only chosen and terms are held back here, and the
 * rest is passed on untouched.
 */
type Props = ComponentProps<typeof LoanOnCardConfirmation> & {
  chosen: ChosenBill;
  terms: BalanceTransferLimitsFragment;
};

export function Confirmation({ chosen, terms, ...loan }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const description = t('lending.balanceTransfer.application.confirmation.holiday', {
    date: formatStatementDate(terms.firstInstalmentDate, dates),
  });
  // The spread comes first, so extraKeyValues and banner set here win over the same props from a
  // caller.
  return (
    <LoanOnCardConfirmation
      {...loan}
      extraKeyValues={terms.holidayMonths > 0 ? [{ iconName: 'Paycation', description }] : []}
      banner={<PaymentInformationsDetails chosen={chosen} />}
    />
  );
}
