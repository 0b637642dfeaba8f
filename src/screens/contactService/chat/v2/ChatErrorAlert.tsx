import { useEffect, useEffectEvent } from 'react';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ChatErrorCodes } from '../state/ChatErrorCodes';
import { setErrorCode } from '../state/chatSlice';

/** Shows the chat's error. Its button leaves the screen when there is nothing on it to stay for. */
export function ChatErrorAlert({ isScreenEmpty }: { isScreenEmpty: boolean }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const errorCode = useTypedSelector((state) => state.chat.errorCode);
  const { errorAlert, openErrorAlert } = useErrorAlert();

  const show = useEffectEvent((errorCodeToTranslate: ChatErrorCodes) => {
    const onPress = isScreenEmpty ? NavigationService.goBack : undefined;
    openErrorAlert({ errorCodeToTranslate, primaryButton: { label: t('common.cta.ok'), onPress } });
    dispatch(setErrorCode(null));
  });
  useEffect(() => {
    if (errorCode) show(errorCode);
  }, [errorCode]);

  return errorAlert;
}
