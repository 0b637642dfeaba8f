/*
 * Keeps which half of the campaigns is chosen, starting with the ongoing ones, and builds the two
 * tab options with translated labels. The choice lives in the state of the component that calls
 * the hook.
 */
import { useState } from 'react';
import { commonTabOptionConfig } from '#/components/toggle/TapToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { ProgressFilterOption } from '#/domain/rewards/campaigns/ProgressDataType';
import './texts';

export const ProgressFilterOptionToDisplay = {
  [ProgressFilterOption.Ongoing]: 'discover.rewards.hub.progress.ongoing',
  [ProgressFilterOption.Completed]: 'discover.rewards.hub.progress.completed',
} as const;

/**
 * The tabs appear in this order.
 */
const FILTERS = [ProgressFilterOption.Ongoing, ProgressFilterOption.Completed];

export function useFilterOptions() {
  const t = useTranslation();
  const [selectedType, setSelectedType] = useState<ProgressFilterOption>(ProgressFilterOption.Ongoing);
  // `key` and `label` come after the shared settings, so they win over them.
  const options = FILTERS.map((key) => ({
    ...commonTabOptionConfig,
    key,
    label: t(ProgressFilterOptionToDisplay[key]),
  }));
  return { options, selectedType, setSelectedType };
}
