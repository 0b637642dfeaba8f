/*
 * Groups reward ids into kinds, KivPlus variants included; `satisfies` makes an unmapped id fail
 * to compile.
 */
import type { RewardDefinitionId } from '#/core/graphql/schema.generated';

export const MISSION_KINDS = {
  PAYROLL_GEN_KIV: 'payroll',
  PAYROLL_KIV_PLUS: 'payroll',
  INVEST: 'invest',
  INVEST_KIV_PLUS: 'invest',
  FX: 'fx',
  FX_KIV_PLUS: 'fx',
  NEW_FUND: 'newFund',
  NEW_FUND_KIV_PLUS: 'newFund',
} as const satisfies Record<RewardDefinitionId, string>;
