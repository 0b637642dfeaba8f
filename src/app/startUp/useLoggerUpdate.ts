import { useEffect } from 'react';
import { Logger } from '#/core/log/Logger';
import { useTypedSelector } from '#/core/state/hooks';
import { useLocale } from '#/core/texts/useLocale';

/** Keeps what goes with every log record in step with the store. */
export function useLoggerUpdate(): void {
  const customerId = useTypedSelector((state) => state.auth.customerId);
  const expiry = useTypedSelector((state) => state.auth.accessTokenExpireAt);
  const extendedStatus = useTypedSelector((state) => state.auth.extendedStatus);
  const idxDeviceId = useTypedSelector((state) => state.auth.idxDeviceId);
  const buildNumber = useTypedSelector((state) => state.app.additionalDeviceInfo.buildNumber);
  const locale = useLocale();

  useEffect(() => {
    if (customerId) Logger.setUser({ customerId, accessTokenExpireAt: expiry?.toISOString(), extendedStatus });
    else Logger.clearUser();
  }, [customerId, expiry, extendedStatus]);

  useEffect(() => {
    if (idxDeviceId) Logger.setIdxDeviceId(idxDeviceId);
  }, [idxDeviceId]);

  useEffect(() => {
    if (buildNumber) Logger.setBuildNumber(buildNumber);
  }, [buildNumber]);

  useEffect(() => Logger.setLocale(locale), [locale]);
}
