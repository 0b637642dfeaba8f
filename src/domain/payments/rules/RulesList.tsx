import { View } from 'react-native';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { EmptyCardBody } from '#/components/listingCard/EmptyCardBody';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import type { ButtonRecord } from '#/designKit/button/types';
import { LoadingAccountList } from '#/domain/accounts/data/LoadingAccountList';
import type { Rule } from './Rule';
import { RULE_ROW_HEIGHT, RuleItem } from './RuleItem';

export type RuleListProp = {
  /** Absent while they load. */
  rules: readonly Rule[] | undefined;
  isLoading?: boolean;
  /** A press on a row runs its rule's `onItemPress`. Otherwise a rule with `_onButtonPress` has a button. */
  isPressable?: boolean;
  maxCount?: number;
  skeletonLoadingCount?: number;
  noItemsDescriptionTS: TextKey;
  noItemsButtonProps?: ButtonRecord;
  areAmountsHidden?: boolean;
};

export function RulesList({
  rules,
  isLoading,
  isPressable,
  maxCount,
  skeletonLoadingCount = 3,
  noItemsDescriptionTS,
  noItemsButtonProps,
  areAmountsHidden,
}: RuleListProp) {
  const t = useTranslation();

  if (isLoading || !rules)
    return <LoadingAccountList count={skeletonLoadingCount} {...COMPACT_ROW} itemHeight={RULE_ROW_HEIGHT} />;
  if (rules.length === 0) {
    return (
      <EmptyCardBody animationType="NoRule" description={t(noItemsDescriptionTS)} buttonProps={noItemsButtonProps} />
    );
  }
  return (
    <DividedRows role="list">
      {rules.slice(0, maxCount).map((rule, index) => (
        <View key={rule.id ?? index} role="listitem">
          {isPressable && rule.onItemPress ? (
            <PressableOpacity onPress={rule.onItemPress}>
              <RuleItem rule={rule} isAmountHidden={areAmountsHidden} />
            </PressableOpacity>
          ) : (
            <RuleItem rule={rule} enableButton isAmountHidden={areAmountsHidden} />
          )}
        </View>
      ))}
    </DividedRows>
  );
}
