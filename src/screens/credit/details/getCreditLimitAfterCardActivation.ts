import type { CreditAccountOnCustomerQuery } from '#/domain/credit/credit.generated';

export function getCreditLimitAfterCardActivation(result: CreditAccountOnCustomerQuery | undefined): number | null {
  const application = result?.customer.creditAccount?.creditApplicationById;
  return (application?.showApprovedMaxCreditLimit && application.approvedMaxCreditLimit) || null;
}
