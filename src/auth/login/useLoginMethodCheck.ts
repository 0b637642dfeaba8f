import '../authenticator/texts';
import './texts';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { DaonService } from '#/auth/authenticator/DaonService';
import { LoginMethod } from '#/auth/identity/constants';
import { setAutomaticBioLogin } from '#/core/state/authSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { loadBioLoginMethod } from './biometrics';
import { loginWithBiometrics } from './loginCustomer';

type BiometricLogin = { label: string; icon: KivIconName; start: () => void };

/** The biometric login that this phone can offer, if any. When the app has just been opened, it starts by itself. */
export function useLoginMethodCheck(): BiometricLogin | undefined {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isFocused = useIsFocused();
  const method = useTypedSelector((state) => state.auth.bioLoginMethod);
  const isAutomatic = useTypedSelector((state) => state.auth.automaticBioLogin);

  // A logout empties the slice, also one that happens while this screen is up.
  useEffect(() => {
    if (!method) void dispatch(loadBioLoginMethod());
  }, [method, dispatch]);

  function start(startsByItself: boolean) {
    dispatch(setAutomaticBioLogin(false));
    if (method) void dispatch(loginWithBiometrics(method, t, startsByItself));
  }

  const startByItself = useEffectEvent(() => start(true));
  useEffect(() => {
    if (method && isAutomatic && isFocused) startByItself();
  }, [method, isAutomatic, isFocused]);

  if (!method) return undefined;
  const name = DaonService.getBiometricDeviceName(t, method) ?? t('iam.biometric.type.generic');
  return {
    label: t('login.cta.biometric', { name }),
    icon: method === LoginMethod.FACE ? 'faceID' : 'fingerprint',
    start: () => start(false),
  };
}
