/*
 * Adds a tooltip's key to the stored list of shown ones, then has the store load that list again,
 * so that storage stays the source of what the store holds.
 */
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import { getAlreadyShownTooltips } from '#/core/state/appActions';
import { TooltipKey } from '#/core/state/TooltipKey';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { takeTurns } from '#/platform/storage/takeTurns';

const KNOWN_KEYS: readonly string[] = Object.values(TooltipKey);

/**
 * One queue for the whole module. Two overlapping calls could otherwise read the same list, and
 * the later write would drop the other's key.
 */
const inTurn = takeTurns();

export function rememberTooltip(key: TooltipKey): AppThunk<Promise<void>> {
  return (dispatch) =>
    inTurn(async () => {
      try {
        const stored = (await getItem<string[]>(AsyncStorageKeys.TOOLTIPS_SHOWN)) ?? [];
        // Taking the key out before it is appended prevents duplicates; keys that TooltipKey no
        // longer has go too.
        const others = stored.filter((shown) => shown !== key && KNOWN_KEYS.includes(shown));
        await setItem(AsyncStorageKeys.TOOLTIPS_SHOWN, [...others, key]);
        await dispatch(getAlreadyShownTooltips());
      } catch (error) {
        Logger.error('Remembering a shown tooltip failed', { error }, { squad: Squad.FEAS, journey: Journey.SHARED });
      }
    });
}
