import { logOut } from '#/auth/session/logOut';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';

export function useLogOutButton(): ButtonRecord {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  return { label: t('common.logOut'), onPress: () => void dispatch(logOut()) };
}
