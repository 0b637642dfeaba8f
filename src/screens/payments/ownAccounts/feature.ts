import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { OwnTransferFragment } from '#/domain/payments/ownAccounts/ownAccounts.generated';
import type { TransferAccount } from './accountRules';

/** Called in place of closing the flow, when the customer is done with the result. */
type Completion = { onConfirmationComplete?: () => void };

declare module '#/core/navigation/routes' {
  interface RouteParams {
    OwnAccountTransferStack:
      | StackParams<'OwnAccountTransferFromAccount' | 'OwnAccountTransferToAccount' | 'OwnAccountTransferInput'>
      | undefined;
    /** With `to`, as when money is added to a goal, only the source is asked for. */
    OwnAccountTransferFromAccount: (Completion & { to?: TransferAccount; amount?: number }) | undefined;
    OwnAccountTransferToAccount: Completion & { from: TransferAccount };
    /** `amount` is what the field starts with. */
    OwnAccountTransferInput: Completion & { from: TransferAccount; to: TransferAccount; amount?: number };
    OwnAccountTransferConfirmation: Completion & {
      transfer: OwnTransferFragment;
      amount: number;
      currency: string;
      fromName: string;
      toName: string;
    };
    OwnAccountTransferFail: { errorCode?: string; amount?: number };
  }
}

const stacks = ['OwnAccountTransferStack'] as const;

export const ownAccountsFeature: Feature = {
  name: 'ownAccounts',
  routes: routesOf(async () => (await import('./screens')).screens, {
    OwnAccountTransferStack: {},
    OwnAccountTransferFromAccount: { stacks },
    OwnAccountTransferToAccount: { stacks },
    OwnAccountTransferInput: { stacks },
    OwnAccountTransferConfirmation: { stacks, options: { animation: 'fade' } },
    OwnAccountTransferFail: { stacks, options: { animation: 'fade' } },
  }),
};
