import type { PaymentRailStatusColorCodeEnum } from '#/core/graphql/schema.generated';
import type { DepositCustomer } from '#/screens/accounts/data/useDepositAccounts';
import type { PaymentBank } from '#/screens/payments/payees/banks/paymentBanks';
import type { SavedPayee } from '#/screens/payments/payees/model/contacts';

export type CrossBorderStepProps = {
  accounts: DepositCustomer;
  banks: readonly PaymentBank[];
  payees: readonly SavedPayee[];
  fpsStatusColor: PaymentRailStatusColorCodeEnum;
};
