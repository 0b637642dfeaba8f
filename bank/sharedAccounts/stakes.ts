import type { PhoneNumber } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { StakeholderStatus } from '../frame/schema.generated.ts';
import { OWN_BANK_CODE } from '../payments/payees/banks.ts';

export interface Stakeholder {
  readonly id: string;
  readonly isExternal: boolean;
  readonly phoneNumber?: PhoneNumber;
  readonly prospectName?: string;
  customerId?: string;
  status: StakeholderStatus;
  /** When they were ready to join, and a member had to approve them. */
  agreedAt?: string;
}

export interface SharedAccount {
  readonly id: string;
  readonly requestId: string;
  readonly createdBy: string;
  readonly createdAt: string;
  readonly name: string;
  readonly backgroundPattern: string;
  readonly accountNumber: string;
  readonly stakeholders: Stakeholder[];
  /** Once all have left. */
  lastMemberId?: string;
}

declare module '../frame/domain.ts' {
  interface BankState {
    sharedAccounts: SharedAccount[];
  }
  interface Sources {
    SharedAccount: SharedAccount;
    SharedAccountStakeholder: Stakeholder;
  }
}

/** By which anybody pays into it. */
export const identifierOf = ({ accountNumber }: Pick<SharedAccount, 'accountNumber'>) => ({
  account: { bankCode: OWN_BANK_CODE, accountNumber },
});

export const stakeOf = ({ stakeholders }: SharedAccount, customerId: string) =>
  stakeholders.find((stakeholder) => stakeholder.customerId === customerId);

export const membersOf = ({ stakeholders }: SharedAccount) =>
  stakeholders.flatMap(({ customerId, status }) => (customerId && status === 'JOINED' ? customerId : []));

const NAMED_MEMBERS = 2;

/** Under whose names others find the account. They may mean either. */
export const namedMembersOf = (account: SharedAccount) => membersOf(account).slice(0, NAMED_MEMBERS);

export const sharedAccountsOf = (bank: Bank, customerId: string, statuses: readonly StakeholderStatus[]) =>
  bank.state.sharedAccounts.filter((account) => statuses.includes(stakeOf(account, customerId)?.status ?? 'DECLINED'));
