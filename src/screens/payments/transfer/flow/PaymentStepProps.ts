import type { PaymentRailStatusColorCodeEnum } from '#/core/graphql/schema.generated';
import type { TransactionLimits } from '#/screens/payments/limits/useTransactionLimits';
import type { PaymentBank } from '#/screens/payments/payees/banks/paymentBanks';
import type { SavedPayee } from '#/screens/payments/payees/model/contacts';
import type { PaymentAccounts } from '../account/sourceAccounts';
import type { PaymentFlowParams } from '../routes';

/** What the flow gives each of its steps; a step declares the part that it uses. */
export type PaymentStepProps = Omit<PaymentFlowParams, 'syncData' | 'fpsStatusColor'> & {
  accounts: PaymentAccounts;
  banks: readonly PaymentBank[];
  payees: readonly SavedPayee[];
  limits: TransactionLimits;
  fpsStatusColor: PaymentRailStatusColorCodeEnum;
};
