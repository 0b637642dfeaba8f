/*
 * Derives from the stored permission blocks whether buying and selling funds are off for one
 * particular reason. Blocks for other reasons do not count here.
 */
import { InvestmentPermission, InvestmentPermissionBlockReason } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { findPermissionBlockByName } from '../../../common/permissions/permissionBlocks';

const { InvestmentObjectivePreserveCapitalWithNoLoss } = InvestmentPermissionBlockReason;

/** Whoever wants to preserve their capital without any loss is not offered funds. */
export function useAccountRiskProfileBlocks() {
  const blocks = useTypedSelector((state) => state.investments.permissionBlocks);
  // Each permission is looked up on its own, so buying can be disabled while selling stays
  // possible.
  const isBlocked = (permission: InvestmentPermission) =>
    findPermissionBlockByName(blocks, permission, InvestmentObjectivePreserveCapitalWithNoLoss) !== undefined;

  return {
    isBuyDisabled: isBlocked(InvestmentPermission.MfBuy),
    isSellDisabled: isBlocked(InvestmentPermission.MfSell),
  };
}
