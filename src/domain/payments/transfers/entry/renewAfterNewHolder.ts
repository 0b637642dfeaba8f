import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { refetchPayees } from '../../payees/usePayeeMutations';

/** Whoever means the new holder of an address has their planned transfers go on, and reads the new name everywhere. */
export function renewAfterNewHolder(): void {
  invalidateCacheAndRefetchQueries(['paymentRules', 'fpsPaymentRules']);
  void refetchPayees();
}
