import type { InvestmentPermission, InvestmentPermissionBlockReason } from '#/core/graphql/schema.generated';
import type { InvestmentPermissionBlock } from '../../state/investmentsSlice';

type Blocks = readonly InvestmentPermissionBlock[] | null | undefined;

/** The first block of a permission, or its block for one reason. Blocks that were not read yet count as none. */
export const findPermissionBlockByName = (
  blocks: Blocks,
  permissionName: InvestmentPermission,
  reasonCode?: InvestmentPermissionBlockReason,
): InvestmentPermissionBlock | undefined =>
  blocks?.find((block) => block.permissionName === permissionName && (!reasonCode || block.reasonCode === reasonCode));

/** Nothing uses it yet. */
export const filterPermissionBlockByName = (
  blocks: Blocks,
  permissionName: InvestmentPermission,
): readonly InvestmentPermissionBlock[] => blocks?.filter((block) => block.permissionName === permissionName) ?? [];
