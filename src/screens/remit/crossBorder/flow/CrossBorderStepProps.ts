import type { PaymentRailStatusColorCodeEnum } from '#/core/graphql/schema.generated';
import type { DepositCustomer } from '#/domain/accounts/data/useDepositAccounts';
import type { PaymentBank } from '#/domain/payments/payees/banks/paymentBanks';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';

export type CrossBorderStepProps = {
  accounts: DepositCustomer;
  banks: readonly PaymentBank[];
  payees: readonly SavedPayee[];
  fpsStatusColor: PaymentRailStatusColorCodeEnum;
};
