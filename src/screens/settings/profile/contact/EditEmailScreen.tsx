import { FRESH_READ } from '../staging/CustomerLoader';
import { FormColumn } from '../staging/FormColumn';
import './texts';
import { useState } from 'react';
import { FpsProxyType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput } from '#/designKit/textInput/TextInput';
import { isEmailAddress, isSameContact } from '#/domain/customer/profile/Contact';
import { type EditEmailScreenQuery, useEditEmailScreenQuery } from '#/domain/customer/profile/contact.generated';
import { EditSettingsContainer } from '../staging/EditSettingsContainer';
import { ContactEditLoader } from './ContactEditLoader';
import { useContactForm } from './useContactForm';

export function EditEmailScreen({ route }: ScreenProps<'EditEmail'>) {
  const query = useEditEmailScreenQuery(FRESH_READ);

  return (
    <ContactEditLoader entryRoute={route.params?.entryRoute} query={query}>
      {(customer) => <EmailForm customer={customer} />}
    </ContactEditLoader>
  );
}

function modeOf(customer: EditEmailScreenQuery['customer']) {
  if (customer.emailInvalid) return 'replace';
  if (!customer.emailVerified || customer.emailVerificationRequirements.isRequired) return 'verify';
  // Somebody who reads it too has verified it since, and gets what is paid there.
  return customer.payableProxies.includes(FpsProxyType.Email) ? 'change' : 'regain';
}

function EmailForm({ customer }: Pick<EditEmailScreenQuery, 'customer'>) {
  const t = useTranslation();
  const mode = modeOf(customer);
  const [text, setText] = useState(mode === 'verify' || mode === 'regain' ? customer.email : '');
  const contact = { email: text.trim() };

  function findProblem() {
    if (!isEmailAddress(contact.email)) return t('settings.editEmail.error.invalid');
    const isUnchanged = mode === 'change' && isSameContact(contact, { email: customer.email });
    return isUnchanged ? t('settings.editEmail.error.unchanged') : undefined;
  }

  const { sendButton, submit, errorMessage } = useContactForm({
    contact,
    problem: findProblem(),
    onSent: (sentCode) => NavigationService.navigateWithParams(Routes.EditEmailOtp, sentCode),
  });

  return (
    <EditSettingsContainer
      title={t('settings.editEmail.name')}
      pageTitle={t(`settings.editEmail.${mode}.title`)}
      pageDescription={t(`settings.editEmail.${mode}.description`, { current: customer.email })}
      primaryBtn={{ ...sendButton, isDisabled: !contact.email }}
      keyboardShouldPersistTaps="handled"
    >
      <FormColumn>
        <TextInput
          title={t('settings.editEmail.name')}
          value={text}
          onChangeText={setText}
          errorMessage={errorMessage}
          onSubmit={submit}
          inputMode="email"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus
        />
      </FormColumn>
    </EditSettingsContainer>
  );
}
