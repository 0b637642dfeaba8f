/*
 * Serves the locks on new payees and on transfer limits, and the moves of money into and out of
 * the locked account. Locking takes effect at once, whereas unlocking and taking money out first
 * go through `confirmUnlocking`. The three money mutations share `transfer`, which runs the work
 * through `executePayment` and then reads the outcome back from the bank.
 */
import { type Execution, executePayment } from '../../activities/executePayment.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { printedMoney } from '../../documents/printed.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import type { ZuzuvOvuvTransferInput } from '../../frame/schema.generated.ts';
import { requireStepUp, unlockingFactors } from '../../identity/stepUp.ts';
import { controlsOf, setLimitLock } from '../limits/restrictions.ts';
import { findOwnTransfer } from '../ownAccounts/ownTransfers.ts';
import { isPayeeLockOn, setPayeeLock } from '../payees/payees.ts';
import { refusal } from '../refusal.ts';
import { lockMoney, MINIMUM_BALANCES, releaseMoney } from './lockedMoney.ts';

/**
 * The work hands on nothing but the request id. The answer is looked up by that id afterwards, so
 * it shows the transfer as the bank has recorded it.
 */
async function transfer(
  context: Context,
  operation: 'lockMoney' | 'releaseMoney',
  { requestId, amount }: ZuzuvOvuvTransferInput,
  work: (execution: Execution) => void,
) {
  await executePayment(context, {
    operation,
    requestId,
    amount,
    knownRefusal: () => refusal('InsufficientBalance'),
    execute(execution) {
      work(execution);
      return { requestId };
    },
  });
  const outcome = findOwnTransfer(context.bank, currentCustomer(context).id, requestId);
  if (!outcome) throw forbidden('transfer');
  return outcome;
}

/**
 * Returns nothing, so it can hold up its caller only by throwing. Callers must therefore run it
 * before they change anything.
 */
function confirmUnlocking(context: Context, deed: Parameters<typeof requireStepUp>[1]): void {
  const allowedAuthFactors = unlockingFactors(context.bank, currentCustomer(context).id);
  requireStepUp(context, deed, { allowedAuthFactors });
}

export const controls: Domain = {
  name: 'controls',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers: {
    Query: {
      // Without a list of denominations all the minimums are given; an empty list gives none.
      zuzuvOvuvAccountLimits: (_, { input }) =>
        MINIMUM_BALANCES.filter(({ denomination }) => input.denominations?.includes(denomination) ?? true),
    },
    Mutation: {
      setCreatePayeeLock(_, { isLocked }, context) {
        const { id } = currentCustomer(context);
        // Asks for confirmation only if there is a lock to lift. Repeating an unlock that has
        // already taken effect needs none.
        if (!isLocked && isPayeeLockOn(context.bank, id)) {
          const summary = { en: 'Allow new payees again', zh: '重新允許登記收款人' };
          confirmUnlocking(context, { userAction: 'add_payee', input: 'unlock', summary });
        }
        setPayeeLock(context.bank, id, isLocked);
        return true;
      },
      setLimitSettingLock(_, { isLocked }, context) {
        const { id } = currentCustomer(context);
        // As with the payee lock, the confirmation comes before the change, and an unlock that
        // changes nothing is let through.
        if (!isLocked && controlsOf(context.bank, id).isLocked) {
          const summary = { en: 'Allow changes to your transfer limits again', zh: '重新允許更改轉賬限額' };
          confirmUnlocking(context, { userAction: 'update_transaction_limit', input: 'unlock', summary });
        }
        setLimitLock(context.bank, id, isLocked);
        return true;
      },
      // One operation for both: the repeat of an opening comes as a transfer once the app has seen the account.
      openZuzuvOvuvAccount: (_, { input }, context) =>
        transfer(context, 'lockMoney', input, (execution) => lockMoney(execution, input)),
      // Unlike an opening, this names the account, which must be the customer's open locked one.
      transferToZuzuvOvuv: (_, { accountId, input }, context) =>
        transfer(context, 'lockMoney', input, (execution) => lockMoney(execution, input, accountId)),
      // The confirmation is passed in as a callback so that `releaseMoney` can run its checks
      // first. Nobody is asked to confirm a release that would then be refused.
      releaseFromZuzuvOvuv: (_, { accountId, input }, context) =>
        transfer(context, 'releaseMoney', input, (execution) =>
          releaseMoney(execution, input, accountId, () => {
            const money = printedMoney(input.amount, input.currency);
            const summary = { en: `Take ${money} out of Zuzuv Ovuv`, zh: `從 Zuzuv Ovuv 取出 ${money}` };
            // The deed carries the account and the whole input, not just the sum shown in the
            // summary.
            confirmUnlocking(context, { userAction: 'release_locked_money', input: [accountId, input], summary });
          }),
        ),
    },
  },
};
