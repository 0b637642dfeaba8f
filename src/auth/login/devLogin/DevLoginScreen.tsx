import '../texts';
import { useState } from 'react';
import { onDevLogin } from '#/auth/identity/keycloak/devLogin';
import { parseCustomerIdFromIdToken } from '#/auth/identity/tokens';
import { deviceContextSelector } from '#/auth/session/deviceContextSelector';
import { revokeSession } from '#/auth/session/revokeSession';
import { wipeCustomer } from '#/auth/session/wipeCustomer';
import { setCustomerId } from '#/core/state/authSlice';
import { useTypedDispatch } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { loginWith } from '../loginCustomer';

/** Binds nothing. Whatever the phone holds of another customer goes first. */
const loginByName =
  (username: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const logIn = () => onDevLogin(username, deviceContextSelector(getState()));
    let tokens = await logIn();
    const customerId = parseCustomerIdFromIdToken(tokens.idToken);
    if (customerId !== getState().auth.customerId) {
      // The wipe takes this login's cookie too, without which there is no step-up.
      await Promise.all([revokeSession(tokens, 'Failed to revoke a developer login'), dispatch(wipeCustomer(false))]);
      tokens = await logIn();
    }
    dispatch(setCustomerId(customerId));
    await dispatch(loginWith(async () => tokens));
  };

export function DevLoginScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const [text, setText] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const username = text.trim().toLowerCase();

  function submit() {
    if (!username || isLoading) return;
    setIsLoading(true);
    void dispatch(loginByName(username)).finally(() => setIsLoading(false));
  }

  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} />
      <UserInputTemplate
        title={t('login.devLogin.title')}
        description={t('login.devLogin.description')}
        primaryBtn={{ label: t('login.cta.logIn'), isDisabled: !username, isLoading, onPress: submit }}
      >
        <TextInput
          autoFocus
          containerStyle={{ marginHorizontal: Spacings.L }}
          autoCapitalize="none"
          autoCorrect={false}
          title={t('login.devLogin.username')}
          value={text}
          onChangeText={setText}
          onSubmit={submit}
        />
      </UserInputTemplate>
    </>
  );
}
