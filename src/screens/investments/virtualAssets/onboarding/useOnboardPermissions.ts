/*
 * Turns the permission blocks in the store into three yes-or-no answers, for funds, crypto ETFs
 * and derivatives ETFs.
 */
import { InvestmentPermission } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { findPermissionBlockByName } from '../../common/permissions/permissionBlocks';

/** What the customer may buy already. A block counts whatever its reason. */
export function useOnboardPermissions() {
  // A list that is not there counts as empty, so all three come out open.
  const blocks = useTypedSelector(({ investments }) => investments.permissionBlocks) ?? [];
  const isOpen = (permission: InvestmentPermission) => findPermissionBlockByName(blocks, permission) === undefined;

  return {
    hasFunds: isOpen(InvestmentPermission.MfBuy),
    hasCryptoETF: isOpen(InvestmentPermission.BuyCryptoEtf),
    hasDerivative: isOpen(InvestmentPermission.BuyDerivativesEtf),
  };
}
