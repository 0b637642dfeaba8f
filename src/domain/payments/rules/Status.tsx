import '#/domain/activities/statuses/activityStatusTexts';
import '#/domain/activities/records/texts';
import type { StyleProp, ViewStyle } from 'react-native';
import { EddaStatus, SavingRuleStatus } from '#/core/graphql/schema.generated';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import type { Rule, RulePill } from './Rule';
import './texts';

function getOwnPill(t: TranslationFunction, rule: Rule): RulePill | undefined {
  const hasOwnStatus = rule._ruleType === undefined || rule._ruleType === 'SavingRule';
  const status = hasOwnStatus ? rule.status : undefined;
  if (status === EddaStatus.Created) return { type: PillType.PROGRESS, text: t('transactions.activityStatus.pending') };
  if (status === EddaStatus.Suspended || status === SavingRuleStatus.Paused) {
    return { type: PillType.NEGATIVE, text: t('payment.rules.status.suspended') };
  }
  return undefined;
}

export function Status({ rule, containerStyle }: { rule: Rule; containerStyle?: StyleProp<ViewStyle> }) {
  const t = useTranslation();
  const pill = rule._pillProps ?? getOwnPill(t, rule);
  return pill ? <Pill {...pill} containerStyle={containerStyle} /> : null;
}
