import './texts';
import { wipeCustomer } from '#/auth/session/wipeCustomer';
import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';

/** All that the app shows a customer whose account is closed. Leaving it takes them off this phone. */
export function AccountClosedScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  return (
    <SuccessScreen
      image="generalGoodbye"
      title={t('offboarding.closed.title')}
      subtitle={t('offboarding.closed.description')}
      primaryBtn={{ label: t('common.logOut'), onPress: () => void dispatch(wipeCustomer()) }}
    />
  );
}
