/*
 * Shows the customer's investment products with their states and lets those that still need
 * enabling be ticked and enabled together. The eligibility list comes from the parent, while the
 * ticks live here and are checked against that list on each render, so the button and its
 * estimated time follow what is still pending. A buying barrier overrides the states on display
 * and puts its own explanation above the rows. Pressing the button passes the chosen products on
 * to the enablement flow.
 */
import '../eligibility/texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CHECKBOX_SIZE_L, Checkbox, RIGHT_MARGIN } from '#/components/checkbox/Checkbox';
import {
  type InvestmentProductType,
  InvestmentProductEligibilityState as State,
} from '#/core/graphql/schema.generated';
import { Journey } from '#/core/log/logTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { InvestmentsInsightBox } from '../../common/InvestmentsInsightBox';
import { useBuyingBarrier } from '../../common/permissions/useBuyingBarrier';
import { type AssetState, AssetStateRow, useProductName } from '../eligibility/AssetStateRow';
import { IneligibleAssetReasonDrawer } from '../eligibility/IneligibleAssetReasonDrawer';
import type { ProductEligibility } from '../eligibility/productEligibility';
import { LoadingSkeletons } from './LoadingSkeletons';
import { type AssetsSelected, getApproximateTime, preselectAdjacentProducts } from './productSelection';
import './texts';

const journey = Journey.INVESTMENT_APPROVED_ASSET_TYPES;

type AssetProps = {
  product: InvestmentProductType;
  state: AssetState;
  onSelect?: () => void;
  selected?: boolean;
  onPressIneligibleInfo?: () => void;
};

export function Asset({ product, state, onSelect, selected = false, onPressIneligibleInfo }: AssetProps) {
  const t = useTranslation();
  const name = useProductName(journey)(product);
  const row = (
    <AssetStateRow product={product} state={state} onPressIneligibleInfo={onPressIneligibleInfo} journey={journey} />
  );
  // The parent passes onSelect for every product, and this line decides that only pending ones
  // become a checkbox. The others stay plain rows.
  if (state !== 'PENDING' || !onSelect) return row;
  return (
    <Checkbox
      circular
      checkOnRight
      size="S"
      checked={selected}
      onChange={onSelect}
      aria-label={`${t('investments.profile.hub.products.select', { product: name })}, ${t('investments.profile.eligibility.state.PENDING')}`}
      contentComponent={<View style={styles.besideBox}>{row}</View>}
    />
  );
}

type Props = {
  /**
   * Undefined means that the list is not there: skeletons show while it loads, an error with a
   * retry otherwise. An empty list brings neither.
   */
  eligibility: readonly ProductEligibility[] | undefined;
  isLoading: boolean;
  refetch: () => unknown;
};

/** Every kind of product, whether the customer may buy it, and a way to enable what is missing. */
export function ApprovedAssetTypesModule({ eligibility, isLoading, refetch }: Props) {
  const t = useTranslation();
  // Holds raw ticks, including false for what was unticked and possibly products that are no
  // longer pending. Read chosen for what really counts.
  const [selection, setSelection] = useState<AssetsSelected>({});
  const [ineligible, setIneligible] = useState<InvestmentProductType>();
  const reason = useIsVisible();
  // With a barrier the rows show as ineligible and lose their info button, because the box above
  // gives the reason and the texts per product would not fit it.
  const barrier = useBuyingBarrier();

  // Must stay below the hooks, since an early return above one would change their order. A reload
  // with a list at hand keeps that list on the screen.
  if (!eligibility && isLoading) return <LoadingSkeletons />;
  const isPending = (product: string) =>
    eligibility?.some((entry) => entry.product === product && entry.state === State.UpgradeNeeded);
  // If Yef and StockTrading are ticked, Crypto was unticked again and StockTrading has become
  // Eligible since, only a pending Yef remains. Filtering here rather than on toggling lets a
  // fresh list drop outdated ticks by itself.
  const chosen: AssetsSelected = Object.fromEntries(
    Object.entries(selection).filter(([product, isSet]) => isSet && isPending(product)),
  );

  function toggle(product: InvestmentProductType) {
    // A product that was never touched is undefined in the selection, so its first toggle gives
    // true.
    const next: AssetsSelected = { ...selection, [product]: !selection[product] };
    // Proposed once, with the tick that it goes with: the customer may take it back.
    const { adjacentAssets } = preselectAdjacentProducts({ [product]: next[product] }, eligibility ?? []);
    // The adjacent products are spread last and so win over earlier ticks. They were worked out
    // from the toggled product alone, which keeps other ticks from bringing their proposals back.
    setSelection({ ...next, ...adjacentAssets });
  }

  // Counts the filtered object: in the raw selection an unticked product would still be a key and
  // keep the button visible.
  const hasChosen = Object.keys(chosen).length > 0;

  return (
    <Module headerTitle={t('investments.profile.hub.products.title')}>
      {!eligibility && <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />}
      {barrier && <InvestmentsInsightBox isVisible {...barrier} />}
      {eligibility?.map(({ product, state }) => (
        <Asset
          key={product}
          product={product}
          state={barrier ? State.Ineligible : state === State.UpgradeNeeded ? 'PENDING' : state}
          selected={chosen[product] ?? false}
          onSelect={() => toggle(product)}
          onPressIneligibleInfo={
            barrier
              ? undefined
              : () => {
                  // Set together with the opening, so that the shared drawer explains the product
                  // just pressed.
                  setIneligible(product);
                  reason.show();
                }
          }
        />
      ))}
      {hasChosen && (
        <Button
          size="SM"
          mt="M"
          label={t('investments.profile.hub.products.enable', { minutes: getApproximateTime(chosen) })}
          onPress={() =>
            NavigationService.navigateWithParams(Routes.InvestmentsAssetEnablementStartScreen, {
              assetsSelected: chosen,
            })
          }
        />
      )}
      <IneligibleAssetReasonDrawer
        journey={journey}
        ineligibleAssetSelected={ineligible}
        ineligibleModalManager={reason}
      />
    </Module>
  );
}

// The box has more room before it than the tick of what is enabled, and both states stand in one column.
const styles = StyleSheet.create({ besideBox: { marginRight: Spacings.S - CHECKBOX_SIZE_L - RIGHT_MARGIN } });
