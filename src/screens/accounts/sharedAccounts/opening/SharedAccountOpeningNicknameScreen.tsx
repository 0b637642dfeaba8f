import '../texts';
import { useState } from 'react';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { SHARDED_ACCOUNT_NAME_MAX_LENGTH } from '#/domain/accounts/accountRules';
import { isValidAccountName } from '../../goals/look/AccountNameInput';
import type { InviteeContact } from '../model/invitees';
import { getPhoneKey } from '../model/invitees';
import { formatSharedAccountContactName } from '../model/names';

const isName = (name?: string) => isValidAccountName(name, SHARDED_ACCOUNT_NAME_MAX_LENGTH);

export function SharedAccountOpeningNicknameScreen({ route }: ScreenProps<'SharedAccountOpeningNickname'>) {
  const t = useTranslation();
  const [contacts, setContacts] = useState<readonly InviteeContact[]>(() =>
    route.params.contacts.map((contact) => ({ ...contact, prospectName: contact.phoneBookName })),
  );
  const prospects = contacts.filter(({ customerId }) => !customerId);
  const rename = (renamed: InviteeContact, prospectName: string) =>
    setContacts(contacts.map((contact) => (contact === renamed ? { ...contact, prospectName } : contact)));
  const nameRule = t('accounts.sharedAccount.opening.nickname.error', { max: SHARDED_ACCOUNT_NAME_MAX_LENGTH });

  return (
    <AccountPage
      title={t('accounts.sharedAccount.opening.nickname.title')}
      primaryBtn={{
        label: t('common.cta.next'),
        isDisabled: !prospects.every(({ prospectName }) => isName(prospectName)),
        onPress: () =>
          NavigationService.navigateWithParams(Routes.SharedAccountOpeningReview, { ...route.params, contacts }),
      }}
    >
      <Text type="BodyLightGrey700">{t('accounts.sharedAccount.opening.nickname.description')}</Text>
      {prospects.map((contact) => (
        <TextInput
          key={getPhoneKey(contact.phoneNumber)}
          title={t('accounts.sharedAccount.opening.nickname.label', {
            name: formatSharedAccountContactName(contact).name,
          })}
          value={contact.prospectName}
          onChangeText={(name) => rename(contact, name)}
          errorMessage={isName(contact.prospectName) ? undefined : nameRule}
        />
      ))}
    </AccountPage>
  );
}
