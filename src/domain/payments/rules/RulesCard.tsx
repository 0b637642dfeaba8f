import { CardFooterRow } from '#/components/listingCard/CardFooterRow';
import './texts';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ListingCard } from '#/components/listingCard/ListingCard';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import type { Rule } from './Rule';
import { RulesList } from './RulesList';

const MAX_RULES = 5;

type Props = {
  title?: TextKey;
  rules: readonly Rule[] | undefined;
  noItemsDescriptionTS: TextKey;
  /** Beside the button that adds to the rules there are. */
  addDescriptionTS?: TextKey;
  addButtonLabelTS: TextKey;
  onHeaderPress: () => void;
  onAddPress?: () => void;
  children?: ReactNode;
};

export function RulesCard({
  title = 'payment.rules.label',
  rules,
  noItemsDescriptionTS,
  addDescriptionTS = 'accounts.rules.add.description',
  addButtonLabelTS,
  onHeaderPress,
  onAddPress,
  children,
}: Props) {
  const t = useTranslation();
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  return (
    <View>
      <ListingCard title={t(title)} onHeaderButtonPress={onHeaderPress}>
        <RulesList
          isPressable
          rules={rules}
          maxCount={MAX_RULES}
          noItemsDescriptionTS={noItemsDescriptionTS}
          noItemsButtonProps={onAddPress && { label: t(addButtonLabelTS), onPress: onAddPress }}
          areAmountsHidden={hasHiddenAccountBalance}
        />
        {onAddPress && rules?.length ? (
          <CardFooterRow description={t(addDescriptionTS)} label={t(addButtonLabelTS)} onPress={onAddPress} />
        ) : null}
      </ListingCard>
      {children}
    </View>
  );
}
