import './texts';
import '../texts';
import type { ComponentProps } from 'react';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { inHkd } from '#/components/numbers/inHkd';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  ConfirmationTemplate,
  type ConfirmationTemplateProps,
} from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import type { AppliedLoanFragment } from '#/domain/loans/application/application.generated';

type Rows = ComponentProps<typeof ConfirmationFieldGroup.Category>['categories'];

type Props = Pick<ConfirmationTemplateProps, 'belowCard' | 'secondaryBtn' | 'children'> & {
  loan: AppliedLoanFragment;
  title: string;
  /** Those of the kind's own, which come first. */
  rows?: Rows;
  onDonePress: () => void;
};

export function LoanSuccessPage({ loan, title, rows = [], onDonePress, children, ...template }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { firstInstalmentDate } = loan;
  const categories = [
    ...rows,
    { keyTitle: t('loanOnCard.success.name'), value: loan.name },
    { keyTitle: t('loanOnCard.montlyPayment'), value: inHkd(loan.monthlyRepaymentAmount) },
    { keyTitle: t('loanOnCard.tenor'), value: t('loanOnCard.months', { tenor: loan.tenor }) },
    {
      keyTitle: t('loanOnCard.success.firstInstalment'),
      value: firstInstalmentDate && formatStatementDate(firstInstalmentDate, dates),
    },
    { keyTitle: t('loanOnCard.success.reference'), value: loan.referenceNumber },
  ];
  return (
    <ConfirmationTemplate
      {...template}
      headerDisplay={{
        iconName: 'tick',
        title,
        headline: <Amount amount={loan.principalAmount} fontSize="l" currencyLabel={CurrencyCode.HKD} />,
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: onDonePress }}
    >
      {children}
      <ConfirmationFieldGroup.Category categories={categories} />
    </ConfirmationTemplate>
  );
}
