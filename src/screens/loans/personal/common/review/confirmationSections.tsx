/*
 * Builds the sections of the review page from the applicant's answers. Most sections list label
 * and value pairs, pass them through one filter that drops unanswered rows, and hand the rest to
 * the shared card. The loan purpose section differs: it shows a single value without a label and
 * disappears when there is no known purpose.
 */
import './texts';
import type { StoredAddress } from '#/components/address/addressForm';
import { mapStringToEnum } from '#/components/strings/mapStringToEnum';
import { CurrencyCode, PersonalLoanApplicationPurpose } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { getLoanPurposeTranslation } from '../LoanPurposeList';
import type { MaritalStatus } from '../personalLoanEnums';
import { PersonalLoanApplicationConfirmationReviewSectionCard as SectionCard } from './PersonalLoanApplicationConfirmationReviewSectionCard';

type Row = readonly [label: string, value: string | null | undefined];

/**
 * Drops rows whose value is null, undefined or an empty string. Two pairs of which one has no
 * value give one item. Numbers must arrive as text, or a 0 would be dropped as well.
 */
const present = (...rows: Row[]) => rows.flatMap(([label, value]) => (value ? [{ label, value }] : []));

export function PersonalLoanApplicationConfirmationLoanPurposeSection({ loanPurpose }: { loanPurpose?: string }) {
  const t = useTranslation();
  // The purpose arrives as a plain string, so it is matched against the enum before a text key is
  // chosen from it.
  const purpose = mapStringToEnum(loanPurpose, PersonalLoanApplicationPurpose);
  if (!purpose) return null;
  return (
    <SectionCard
      heading={t('personalLoan.application.confirmation.sections.loanPurpose.title')}
      items={[{ value: t(getLoanPurposeTranslation(purpose)) }]}
    />
  );
}

type Office = { officeAddress?: StoredAddress; officePhoneNumber?: string; officePhoneCountryCode?: string };

export function PersonalLoanApplicationConfirmationOfficeDetailsSection(office: Office) {
  const t = useTranslation();
  // The full address wins over the unstructured one. The phone row needs both parts: a code of 852
  // gives a text starting with +852, while a number without a code leaves the row out.
  const { officeAddress: address, officePhoneNumber: number, officePhoneCountryCode: code } = office;
  return (
    <SectionCard
      heading={t('personalLoan.application.confirmation.sections.office.title')}
      items={present(
        [
          t('personalLoan.application.confirmation.sections.office.address'),
          address?.fullAddress || address?.unstructuredAddress,
        ],
        [t('personalLoan.application.confirmation.sections.office.number'), number && code && `+${code} ${number}`],
      )}
    />
  );
}

type Debts = Partial<
  Record<'monthlySecuredDebt' | 'monthlyUnsecuredDebt' | 'totalUnsecuredDebt' | 'monthlyRentalExpenses', number>
>;

/**
 * A declared 0 becomes a text with the currency code and stays visible, while undefined removes
 * the row.
 */
const asDeclared = (amount?: number) => (amount === undefined ? undefined : `${amount} ${CurrencyCode.HKD}`);

/**
 * The card is drawn even when no debt was declared, and then shows only its heading.
 */
export function PersonalLoanApplicationConfirmationDebtDeclarationSection(debts: Debts) {
  const t = useTranslation();
  return (
    <SectionCard
      heading={t('personalLoan.application.confirmation.sections.debtDeclare.title')}
      items={present(
        [t('personalLoan.application.confirmation.sections.debtDeclare.secured'), asDeclared(debts.monthlySecuredDebt)],
        [
          t('personalLoan.application.confirmation.sections.debtDeclare.unsecured'),
          asDeclared(debts.monthlyUnsecuredDebt),
        ],
        [
          t('personalLoan.application.confirmation.sections.debtDeclare.totalMonthly'),
          asDeclared(debts.totalUnsecuredDebt),
        ],
        [
          t('personalLoan.application.confirmation.sections.debtDeclare.rental'),
          asDeclared(debts.monthlyRentalExpenses),
        ],
      )}
    />
  );
}

type Household = { maritalStatus?: MaritalStatus; numberOfDependents?: number };

/**
 * The marital status completes a text key, so each of its values needs a matching text. Zero
 * dependents become the text 0, which passes the filter and is shown.
 */
export function PersonalLoanApplicationConfirmationOtherInfoSection({ maritalStatus, numberOfDependents }: Household) {
  const t = useTranslation();
  return (
    <SectionCard
      heading={t('personalLoan.application.confirmation.sections.other.title')}
      items={present(
        [
          t('personalLoan.application.confirmation.sections.other.maritalStatus'),
          maritalStatus && t(`personalLoan.maritalStatus.${maritalStatus}`),
        ],
        [t('personalLoan.application.confirmation.sections.other.numOfDependents'), numberOfDependents?.toString()],
      )}
    />
  );
}
