import { InvestmentPermission, InvestmentPermissionBlockReason } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { findPermissionBlockByName } from '../../common/permissions/permissionBlocks';

/** No product can promise to lose nothing, so a customer who wants that may buy none. */
export const useIsIneligibleForAllInvestmentProducts = (): boolean =>
  useTypedSelector(({ investments }) =>
    Boolean(
      findPermissionBlockByName(
        investments.permissionBlocks,
        InvestmentPermission.MfBuy,
        InvestmentPermissionBlockReason.InvestmentObjectivePreserveCapitalWithNoLoss,
      ),
    ),
  );
