/*
 * Shows the switch that limits the list to what is eligible for a recurring plan, under the same
 * veil as the market direction.
 */
import '../../texts';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { useTranslation } from '#/core/texts/useTranslation';
import type { FilterState } from '../filterStates';
import { DisabledVeil } from './DisabledVeil';
import type { FilterControlProps } from './MarketDirectionFilter';

/** Leaves only what a recurring plan can buy. */
export function SipEligibilityFilter<Filter extends FilterState>({
  drawerFilterInput,
  setDrawerFilterInput,
  isDisabled,
}: FilterControlProps<Filter>) {
  const t = useTranslation();
  const { eligibleForSipOnly } = drawerFilterInput;

  // The new value is the opposite of the one in the filter, so the switch follows the caller's
  // state. normaliseFilter sets it back to false whenever the sort order rules out signals.
  return (
    <DisabledVeil isDisabled={isDisabled}>
      <ToggleItem
        title={t('investments.explore.search.sipEligibility')}
        titleFontStyle="Label1BoldBlack"
        value={eligibleForSipOnly}
        disabled={isDisabled}
        onToggle={() => setDrawerFilterInput({ ...drawerFilterInput, eligibleForSipOnly: !eligibleForSipOnly })}
      />
    </DisabledVeil>
  );
}
