/*
 * Turns the payee picked for a mainland transfer into the facts with which the cross-border flow
 * opens. A payee with a phone number goes through the cross-border look-up, and one without goes
 * through the bank check and the bank payment preparation. Both ways end in a `PreparedPayee`, or
 * in undefined when there is nothing to go on with. `spreadSyncData` then flattens that result
 * into the key and value pairs the flow takes.
 */
import { AppError } from '#/core/errors/AppError';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { PaymentsErrorCodes } from '#/domain/payments/errors/PaymentsErrors';
import { type Contact, convertGQLPayeeWithAccount } from '#/domain/payments/payees/model/contacts';
import { getNormalizedIdentifier } from '#/domain/payments/payees/model/identifiers';
import type { Payee } from '#/domain/payments/payees/model/Payee';
import { useCheckSuspiciousBank } from '#/domain/payments/transfers/entry/useCheckSuspiciousBank';
import { usePrepareBankPayment } from '#/domain/payments/transfers/entry/usePrepareBankPayment';
import type { HandleError } from '#/domain/payments/transfers/errors/usePaymentErrors';
import type { CrossBorderData, CrossBorderSyncData } from './crossBorderSlice';
import { usePrepareCrossBorderPayment } from './usePrepareCrossBorderPayment';

export type PreparedPayee = Pick<CrossBorderData, 'payee'> &
  Partial<
    Pick<
      CrossBorderData,
      'amount' | 'fpsCustomerName' | 'proxyLookupId' | 'isRealTime' | 'isSuspicious' | 'isRegisteredPayee'
    >
  >;

/** The pairs that the flow stores when it opens. Falsy values are left out. */
export function spreadSyncData(prepared: PreparedPayee): CrossBorderSyncData {
  // Gives a list of one pair or none, so that the spreads below need no conditions. With
  // `isSuspicious: false` and `amount: 500`, only the amount yields a pair, so a reader has to
  // take a missing key as false or not given.
  const pair = <Key extends keyof PreparedPayee>(key: Key) => {
    const value = prepared[key];
    return value ? [{ key, value }] : [];
  };
  return [
    ...pair('fpsCustomerName'),
    ...pair('payee'),
    ...pair('proxyLookupId'),
    ...pair('isRealTime'),
    ...pair('isSuspicious'),
    ...pair('isRegisteredPayee'),
    ...pair('amount'),
  ];
}

/** Asks the bank about a mainland payee. Nothing when the look-up of their number failed, which is reported. */
export function usePrepareCrossBorderPayee(handleError: HandleError) {
  const { prepareCrossBorderPayment } = usePrepareCrossBorderPayment(handleError);
  const { prepareBankPayment } = usePrepareBankPayment(handleError);
  const { checkBank } = useCheckSuspiciousBank();

  return async function preparePayee(given: Contact | Payee | undefined): Promise<PreparedPayee | undefined> {
    if (!given) return undefined;
    // The presence of `__typename` marks the GraphQL shape, which has to be converted first. A
    // given object without that key is used as it is.
    const payee = '__typename' in given ? convertGQLPayeeWithAccount(given) : given;
    const payeeId = payee.id || undefined;
    const { phoneNumber } = getNormalizedIdentifier({ phoneNumber: payee.phoneNumber });

    // Without a phone number there is no proxy to look up, so this branch returns neither
    // `proxyLookupId` nor `isRealTime`, and `spreadSyncData` leaves both out.
    if (!phoneNumber) {
      const { accountNumber = '', bankCode = '', accountHolderName } = payee.account ?? {};
      const { isSuspicious } = await checkBank(bankCode, accountNumber);
      const bankAccount = { accountNumber, bankCode, accountHolderName };
      const facts = await prepareBankPayment({ payeeId, bankAccount });
      return facts && { payee, isSuspicious, isRegisteredPayee: facts.isRegisteredPayee };
    }

    const prepared = await prepareCrossBorderPayment({ payeeId, phoneNumber });
    if (!prepared) return undefined;
    // This is thrown, not passed to `handleError`, so it rejects `preparePayee` and the caller has
    // to catch it.
    if (!prepared.prepareLookupId) {
      throw new AppError(PaymentsErrorCodes.InternalError, {
        debugMessage: 'No proxy lookup id was returned from a successful lookup, cannot prepare payment',
      });
    }
    // The normalized number replaces the one the payee came with, and the currency becomes
    // renminbi whatever it was before. Both must come after the spread, or the old values would
    // win.
    return {
      payee: { ...payee, phoneNumber, currency: PaymentCurrency.Cny },
      fpsCustomerName: prepared.fpsCustomerName || undefined,
      proxyLookupId: prepared.prepareLookupId,
      isRealTime: true,
      isSuspicious: prepared.isSuspicious ?? false,
      isRegisteredPayee: prepared.isRegisteredPayee ?? undefined,
    };
  };
}
