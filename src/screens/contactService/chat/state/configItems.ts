import type { AppThunk } from '#/core/state/types';
import { setContactCentreConfig } from './contactCentreConfigSlice';

type ConfigItem = { type: string; key: string; value: string };

export function getBooleanValueFromConfigItem(item: ConfigItem | undefined, key: string, fallback = false): boolean {
  if (item?.type !== 'BOOLEAN' || item.key !== key) return fallback;
  return item.value === 'true' || (item.value !== 'false' && fallback);
}

/** A channel that the items say nothing readable about stays as it is. */
export const applyConfigItems =
  (items: readonly ConfigItem[]): AppThunk =>
  (dispatch, getState) => {
    const channels = Object.entries(getState().contactCentreConfig).map(([key, isOpen]) => {
      const item = items.find((candidate) => candidate.key === key);
      return [key, getBooleanValueFromConfigItem(item, key, isOpen)];
    });
    dispatch(setContactCentreConfig(Object.fromEntries(channels)));
  };
