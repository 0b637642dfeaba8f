/*
 * Compares the eligibility before and after new answers and lists the products whose state has
 * changed, grouped by the state they have now. Both hasEligibilityChanged and the list go through
 * the same groups and the same comparison, so a parent can ask the first whether the second would
 * have anything to show. Pressing the info button of an ineligible product opens one drawer that
 * the rows share.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  type InvestmentProductType,
  InvestmentProductEligibilityState as State,
} from '#/core/graphql/schema.generated';
import { Journey } from '#/core/log/logTags';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { AssetStateRow } from './AssetStateRow';
import { IneligibleAssetReasonDrawer } from './IneligibleAssetReasonDrawer';
import { getProductStatesChangedTo, type ProductEligibility } from './productEligibility';
import './texts';

type Props = { current: readonly ProductEligibility[]; previous: readonly ProductEligibility[] };

/**
 * The order here is the order on the screen. A change to a state that has no group is neither
 * shown nor counted as a change.
 */
const GROUPS = [
  { state: State.Eligible, title: 'investments.profile.updateFlow.success.newlyEligible' },
  { state: State.UpgradeNeeded, title: 'investments.profile.updateFlow.success.newlyPending' },
  { state: State.Ineligible, title: 'investments.profile.updateFlow.success.newlyIneligible' },
] as const;

export const hasEligibilityChanged = ({ current, previous }: Props) =>
  GROUPS.some(({ state }) => getProductStatesChangedTo(current, previous, state)?.length);

/** The products that new answers have opened or closed. */
export function ProductEligibilityChangeList({ current, previous }: Props) {
  const t = useTranslation();
  const reason = useIsVisible();
  const [ineligible, setIneligible] = useState<InvestmentProductType>();

  return (
    <View>
      {GROUPS.map(({ state, title }) => {
        const changed = getProductStatesChangedTo(current, previous, state) ?? [];
        // A group without changes leaves out its heading too.
        if (!changed.length) return null;
        return (
          <View key={state}>
            <Text type="Label1MediumGrey700" role="heading" mt="S">
              {t(title)}
            </Text>
            {changed.map(({ product }) => (
              <AssetStateRow
                key={product}
                product={product}
                state={state}
                journey={Journey.INVESTMENT_PROFILE}
                onPressIneligibleInfo={() => {
                  // Chooses the text before the drawer opens. The product stays set after
                  // dismissal until another one is pressed. Rows of the other groups get this
                  // handler as well, but AssetStateRow shows the button for ineligible products
                  // alone.
                  setIneligible(product);
                  reason.show();
                }}
              />
            ))}
          </View>
        );
      })}
      <IneligibleAssetReasonDrawer
        journey={Journey.INVESTMENT_PROFILE}
        ineligibleAssetSelected={ineligible}
        ineligibleModalManager={reason}
      />
    </View>
  );
}
