import { useQueryState } from '#/core/graphql/useQueryState';
import { type InvestorPersonalDetailsQuery, useInvestorPersonalDetailsQuery } from './personalDetails.generated';

type PersonalDetails = {
  fullName: string;
  chineseName?: string;
  /** Bank code, "-", then the branch code and the account number in one. */
  accountNumber: string;
  idCardNumber: string;
  dateOfBirth: string;
};

function toPersonalDetails({ customer }: InvestorPersonalDetailsQuery): PersonalDetails | undefined {
  const { mainAccount } = customer;
  return mainAccount
    ? {
        fullName: `${customer.firstName} ${customer.lastName}`,
        chineseName: customer.chineseName ?? undefined,
        accountNumber: `${mainAccount.bankCode}-${mainAccount.branchCode}${mainAccount.accountNumber}`,
        idCardNumber: customer.idCardNumber,
        dateOfBirth: customer.dateOfBirth,
      }
    : undefined;
}

/** Who the customer is, as another institution has to know them. */
export const usePersonalDetails = () => useQueryState(useInvestorPersonalDetailsQuery(), toPersonalDetails);
