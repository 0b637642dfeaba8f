/*
 * Edits the nickname the app uses for the customer. The form starts from the name on record, sends
 * a changed one to be staged, and after the commit also stores the staged name on the phone.
 */
import '../texts';
import { useState } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { TextInput } from '#/designKit/textInput/TextInput';
import { MAX_NICKNAME_LENGTH, storeNicknameToStateAndAsyncStorage } from '#/domain/customer/nickname';
import { useEditProfileScreenQuery } from '#/domain/customer/profile/edits.generated';
import { CustomerLoader, FRESH_READ } from '../staging/CustomerLoader';
import { StagedEditPage } from '../staging/StagedEditPage';
import { updateCustomerNickname } from './updateActions';

export function EditNicknameScreen() {
  const query = useEditProfileScreenQuery(FRESH_READ);
  // A customer without a nickname starts with an empty field, which also gives the form a plain
  // string to compare against.
  return <CustomerLoader query={query}>{({ nickname }) => <NicknameForm saved={nickname ?? ''} />}</CustomerLoader>;
}

function NicknameForm({ saved }: { saved: string }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // Read from the staged profile and not from the text field, so `remember` stores the name as the
  // bank returned it. When nothing is staged, it stores nothing.
  const staged = useTypedSelector((state) => state.customer.currentStagingProfile?.nickname);
  const [nickname, setNickname] = useState(saved);
  // Compared without surrounding spaces, as `updateCustomerNickname` trims too. With `Anna` on
  // record, ` Anna ` is no change, and a field of spaces alone cannot be saved.
  const isNew = nickname.trim() !== '' && nickname.trim() !== saved;

  // The next login stores it again, so the change stands even if this phone cannot.
  const remember = () => staged && dispatch(storeNicknameToStateAndAsyncStorage(staged)).catch(() => {});

  return (
    <StagedEditPage
      title={t('settings.nickname.title')}
      pageTitle={t('settings.nickname.question')}
      pageDescription={t('settings.nickname.description')}
      onSave={isNew && (() => dispatch(updateCustomerNickname(nickname)))}
      getValue={(profile) => profile.nickname ?? undefined}
      notice={t('settings.nickname.notice')}
      onCommitted={remember}
    >
      <FieldGroup>
        <TextInput
          title={t('settings.nickname.title')}
          value={nickname}
          onChangeText={setNickname}
          maxLength={MAX_NICKNAME_LENGTH}
          autoFocus
        />
      </FieldGroup>
    </StagedEditPage>
  );
}
