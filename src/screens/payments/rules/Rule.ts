import type { PillType } from '#/designKit/pill/Pill';
import type { EddaFragment, SavingRuleFragment } from './rules.generated';

export type RulePill = { text: string; type: PillType };

/** A standing instruction. `_pillProps` replaces the pill that its own status would give. */
export type Rule = (SavingRuleFragment | EddaFragment) & { _pillProps?: RulePill };
