import type { PaymentRailStatusColorCodeEnum } from '#/core/graphql/schema.generated';
import type { TransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import type { PaymentBank } from '#/domain/payments/payees/banks/paymentBanks';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';
import type { PaymentAccounts } from '#/domain/payments/transfers/account/sourceAccounts';
import type { PaymentFlowParams } from '../routes';

/** What the flow gives each of its steps; a step declares the part that it uses. */
export type PaymentStepProps = Omit<PaymentFlowParams, 'syncData' | 'fpsStatusColor'> & {
  accounts: PaymentAccounts;
  banks: readonly PaymentBank[];
  payees: readonly SavedPayee[];
  limits: TransactionLimits;
  fpsStatusColor: PaymentRailStatusColorCodeEnum;
};
