import { useMcvTransferRestrictionDetails } from '#/domain/payments/sameNameLimit/useMcvTransferRestrictionDetails';

/** Transfers between the customer's own accounts here and elsewhere are still locked. */
export function useMCVSameNameTransfer() {
  const { data, hasError, isLoading } = useMcvTransferRestrictionDetails();
  return { shouldShowOverlay: !hasError && data?.isSameNameTransferRestrictionPending === true, isLoading };
}
