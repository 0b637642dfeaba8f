/*
 * Gives screens the active app icon from the store, a setter, and whether the phone supports
 * alternate icons. On first use it asks the phone about support and, if needed, copies the phone's
 * current icon into the store.
 */
import { useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { setAppIcon } from '#/core/state/appActions';
import { setAppIcon as storeAppIcon } from '#/core/state/appSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { RNAppIcons } from '#/platform/appIcons/RNAppIcons';

export function useAppIcon() {
  const dispatch = useTypedDispatch();
  const activeIcon = useTypedSelector((state) => state.app.appIcon);
  const [isSupported, setIsSupported] = useState<boolean>();

  async function read() {
    const hasIcons = await RNAppIcons.isSupported();
    setIsSupported(hasIcons);
    // Only an empty store is filled from the phone, so an icon already held there is not
    // overwritten.
    if (hasIcons && activeIcon === null) dispatch(storeAppIcon(await RNAppIcons.getAppIcon()));
  }

  useEffectOnce(() =>
    read().catch((error: unknown) => {
      // If the support check itself failed, the answer becomes false; if only reading the icon
      // failed, the earlier true stays.
      setIsSupported((known) => known ?? false);
      Logger.error(
        error,
        { debugMessage: 'Failed to get current app icon' },
        { squad: Squad.CUSTOMER, journey: Journey.SET_APP_ICON },
      );
    }),
  );

  return {
    activeIcon,
    /** Absent until the phone has answered. */
    isSupported,
    setAppIcon: (choice: Parameters<typeof setAppIcon>[0]) => dispatch(setAppIcon(choice)),
  };
}
