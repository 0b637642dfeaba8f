import { FRESH_READ } from '../staging/CustomerLoader';
import { FormColumn } from '../staging/FormColumn';
import './texts';
import { PhoneNumberInput } from '#/components/phoneNumberInput/PhoneNumberInput';
import { usePhoneNumberInputState } from '#/components/phoneNumberInput/usePhoneNumberInputState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { formatPhone, isSameContact } from '#/domain/customer/profile/Contact';
import {
  type EditPhoneNumberScreenQuery,
  useEditPhoneNumberScreenQuery,
} from '#/domain/customer/profile/contact.generated';
import { EditSettingsContainer } from '../staging/EditSettingsContainer';
import { ContactEditLoader } from './ContactEditLoader';
import { useContactForm } from './useContactForm';

export function EditPhoneNumberScreen({ route }: ScreenProps<'EditPhoneNumber'>) {
  const query = useEditPhoneNumberScreenQuery(FRESH_READ);

  return (
    <ContactEditLoader entryRoute={route.params?.entryRoute} query={query}>
      {(customer) => <PhoneNumberForm customer={customer} />}
    </ContactEditLoader>
  );
}

function PhoneNumberForm({ customer }: Pick<EditPhoneNumberScreenQuery, 'customer'>) {
  const t = useTranslation();
  const onRecord = customer.phoneNumber?.number ? customer.phoneNumber : undefined;
  const mode = !onRecord ? 'add' : customer.phoneNumberInvalid ? 'verify' : 'change';
  const { isValid, nationalNumber, ...field } = usePhoneNumberInputState(
    {
      initialCode: onRecord?.countryCode,
      initialPhoneNumber: mode === 'verify' ? onRecord?.number : '',
    },
    'mobile',
  );
  const contact = { phoneNumber: { countryCode: field.selectedCode, number: nationalNumber } };
  const isChanged = !onRecord || !isSameContact(contact, { phoneNumber: onRecord });

  function findProblem() {
    if (!isValid) return t('settings.editPhoneNumber.error.invalid');
    return mode === 'change' && !isChanged ? t('settings.editPhoneNumber.error.unchanged') : undefined;
  }

  const { sendButton, submit, errorMessage } = useContactForm({
    contact,
    problem: findProblem(),
    onSent: (sentCode) => NavigationService.navigateWithParams(Routes.EditPhoneNumberOtp, { ...sentCode, isChanged }),
  });

  return (
    <EditSettingsContainer
      title={t('settings.editPhoneNumber.name')}
      pageTitle={t(`settings.editPhoneNumber.${mode}.title`)}
      pageDescription={t(`settings.editPhoneNumber.${mode}.description`, {
        // The number stays on one line.
        current: onRecord ? formatPhone(onRecord).replaceAll(' ', '\u00A0') : '',
      })}
      primaryBtn={{ ...sendButton, isDisabled: !field.phoneNumber }}
      keyboardShouldPersistTaps="handled"
    >
      <FormColumn>
        <PhoneNumberInput
          {...field}
          label={t('settings.editPhoneNumber.name')}
          errorMessage={errorMessage}
          onSubmit={submit}
          autoFocus
        />
      </FormColumn>
    </EditSettingsContainer>
  );
}
