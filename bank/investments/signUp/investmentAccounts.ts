import { randomUUID } from 'node:crypto';
import type { Bank } from '../../frame/bank.ts';
import type { InvestmentAccountStatus, InvestmentRejectionReason } from '../../frame/schema.generated.ts';
import type { taxDeclarationOf } from '../account/taxForm.ts';
import type { OnboardingForm } from './forms.ts';

export interface InvestmentAccount {
  readonly id: string;
  readonly customerId: string;
  readonly openedAt: string;
  status: InvestmentAccountStatus;
  rejectionReason?: InvestmentRejectionReason;
  /** US stocks can be traded, too. */
  usTrading: boolean;
  /** Missing for an account that was opened with it. */
  usTradingSince?: string;
  /** The latest Form W-8BEN as it was signed, and the day on which a change of it has ended it. */
  taxForm?: { readonly declaration: ReturnType<typeof taxDeclarationOf>; endedOn?: string };
  /** The customer has seen that the account is open. */
  acknowledgedOnboarding: boolean;
  hkidrConsentRevoked: boolean;
  /** What the customer answered when they applied. */
  onboardingData?: Pick<OnboardingForm, 'investmentBackground' | 'personalFinancialInformation'> & {
    isSfcRegisteredEmployerOrLicensedInstitution?: boolean;
  };
}

declare module '../../frame/domain.ts' {
  interface BankState {
    investmentAccounts: InvestmentAccount[];
  }
}

/** The latest, in any status: a closed one stays until another is opened. */
export const investmentAccountOf = (bank: Bank, customerId: string): InvestmentAccount | null =>
  bank.state.investmentAccounts.findLast((account) => account.customerId === customerId) ?? null;

export function activeInvestmentAccountOf(bank: Bank, customerId: string): InvestmentAccount | null {
  const account = investmentAccountOf(bank, customerId);
  return account?.status === 'ACTIVE' ? account : null;
}

export function addInvestmentAccount(
  bank: Bank,
  customerId: string,
  details: Partial<Omit<InvestmentAccount, 'id' | 'customerId'>>,
): InvestmentAccount {
  const account: InvestmentAccount = {
    openedAt: bank.clock.now().toISOString(),
    status: 'ACTIVE',
    usTrading: false,
    acknowledgedOnboarding: false,
    hkidrConsentRevoked: false,
    ...details,
    id: randomUUID(),
    customerId,
  };
  bank.state.investmentAccounts.push(account);
  return account;
}
