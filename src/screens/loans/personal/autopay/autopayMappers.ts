import { LoanAutopayMethodStatus, LoanAutopayMethodType } from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';
import type { GetBanksQuery } from '../common/banks.generated';
import { enumMapping } from '../common/enumMapping';
import { PersonalLoanAutopayMethodStatus, PersonalLoanAutopayMethodType } from '../common/personalLoanEnums';
import type { PersonalLoanAutopayProfileByAccountQuery } from './autopay.generated';

export type AutopayMethod = {
  type?: PersonalLoanAutopayMethodType;
  status?: PersonalLoanAutopayMethodStatus;
  bankName?: string;
  bankNameTC?: string;
  accountNumber?: string;
};

const { fromGql: mapPersonalLoanAutopayMethodStatusFromGQL } = enumMapping(PersonalLoanAutopayMethodStatus, {
  ACTIVE: LoanAutopayMethodStatus.Active,
  CANCELLED: LoanAutopayMethodStatus.Cancelled,
  PENDING: LoanAutopayMethodStatus.Pending,
  REJECTED: LoanAutopayMethodStatus.Rejected,
  SUSPENDED: LoanAutopayMethodStatus.Suspended,
});

const { fromGql: mapPersonalLoanAutopayMethodTypeFromGQL } = enumMapping(PersonalLoanAutopayMethodType, {
  CASA: LoanAutopayMethodType.Casa,
  DIRECT_DEBIT: LoanAutopayMethodType.DirectDebit,
});

export function mapPersonalLoanAutopayProfileFromGQL(
  { repaymentMethod: method }: PersonalLoanAutopayProfileByAccountQuery['getLoanAutopayProfileByAccount'],
  banks: GetBanksQuery['getBanks'],
): { repaymentMethod?: AutopayMethod } {
  if (!method) return {};
  const bank = banks.find(({ bankCode }) => bankCode === method.bankCode);
  return {
    repaymentMethod: {
      type: mapPersonalLoanAutopayMethodTypeFromGQL(method.type),
      status: mapPersonalLoanAutopayMethodStatusFromGQL(method.status),
      bankName: bank?.bankName,
      bankNameTC: bank?.bankNameTC ?? undefined,
      accountNumber: method.accountNumber ?? undefined,
    },
  };
}

type Naming = { locale: string; autopayMethod?: AutopayMethod; kivBankName?: string; fallbackName?: string };

export function getBankName({ locale, autopayMethod, kivBankName = 'Kiv', fallbackName = '-' }: Naming): string {
  if (autopayMethod?.type === PersonalLoanAutopayMethodType.CASA) return kivBankName;
  const english = autopayMethod?.bankName ?? fallbackName;
  if (locale === SupportedLanguages.En) return english;
  return locale === SupportedLanguages.ZhHant ? (autopayMethod?.bankNameTC ?? english) : fallbackName;
}
