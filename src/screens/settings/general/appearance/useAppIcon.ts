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
  const [isSupported, setIsSupported] = useState(false);

  async function read() {
    if (!(await RNAppIcons.isSupported())) return;
    setIsSupported(true);
    if (activeIcon === null) dispatch(storeAppIcon(await RNAppIcons.getAppIcon()));
  }

  useEffectOnce(() =>
    read().catch((error: unknown) =>
      Logger.error(
        error,
        { debugMessage: 'Failed to get current app icon' },
        { squad: Squad.CUSTOMER, journey: Journey.SET_APP_ICON },
      ),
    ),
  );

  return {
    activeIcon,
    isSupported,
    setAppIcon: (choice: Parameters<typeof setAppIcon>[0]) => dispatch(setAppIcon(choice)),
  };
}
