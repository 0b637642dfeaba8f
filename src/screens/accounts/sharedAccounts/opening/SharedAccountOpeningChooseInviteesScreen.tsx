import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import '../texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { SHARDED_ACCOUNT_NAME_MAX_INVITEES } from '#/domain/accounts/accountRules';
import { useGetCustomerQuery } from '#/domain/customer/customer.generated';
import type { PhoneBookContact } from '#/domain/payments/payees/model/contacts';
import { usePhoneBook } from '#/domain/payments/payees/phoneBook/usePhoneBook';
import type { InviteeContact, PhoneBookEntry } from '../model/invitees';
import { findInviteeRefusal, mergeInviteesAndResponse, searchPhoneBook } from '../model/invitees';
import { SearchCustomerIdByPhoneNumbersDocument } from '../sharedAccounts.generated';
import { PhoneBookContactList, SelectedContactList } from './contactLists';

async function lookUp(invitees: readonly PhoneBookEntry[]) {
  const { data } = await apolloClient.query({
    query: SearchCustomerIdByPhoneNumbersDocument,
    variables: { phoneNumbers: invitees.map(({ phoneNumber }) => phoneNumber) },
    fetchPolicy: 'no-cache',
  });
  if (!data) throw new AppError(FrontendErrorCodes.GqlOperationCanceled);
  return mergeInviteesAndResponse(invitees, data.searchCustomerIdByPhoneNumbers);
}

const toEntries = (contacts: readonly PhoneBookContact[]): PhoneBookEntry[] =>
  contacts.flatMap(({ id, name, phoneNumber }) =>
    phoneNumber
      ? { key: id, name, phoneNumber: { countryCode: phoneNumber.countryCode, number: phoneNumber.number } }
      : [],
  );

export function SharedAccountOpeningChooseInviteesScreen({ route }: ScreenProps<'SharedAccountOpeningChooseInvitees'>) {
  const t = useTranslation();
  const { status, contacts: phoneBook, allow, requestModal } = usePhoneBook();
  const ownNumber = useGetCustomerQuery().data?.customer.phoneNumber;
  const [invitees, setInvitees] = useState<readonly PhoneBookEntry[]>([]);
  const [searchInput, setSearchInput] = useState('');
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { submit, isSubmitting } = useSubmitOnce(lookUp);
  const entries = searchPhoneBook(toEntries(phoneBook), invitees, searchInput);

  const removeInvitee = (entry: PhoneBookEntry) => setInvitees(invitees.filter(({ key }) => key !== entry.key));

  function addInvitee(entry: PhoneBookEntry) {
    const refusal = findInviteeRefusal(invitees, entry, ownNumber);
    if (refusal) openErrorAlert({ errorCodeToTranslate: refusal });
    else setInvitees([...invitees, entry]);
  }

  function goOn(contacts: readonly InviteeContact[]) {
    const needsNames = contacts.some(({ customerId }) => !customerId);
    const next = needsNames ? Routes.SharedAccountOpeningNickname : Routes.SharedAccountOpeningReview;
    NavigationService.navigateWithParams(next, { ...route.params, contacts });
  }

  const lookUpInvitees = () =>
    submit(invitees).then(goOn, (error: unknown) => openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) }));

  return (
    <View style={styles.page}>
      <TopNavBar
        isTransparent
        leftComponent={BackButtonProps}
        centerComponent={t('accounts.sharedAccount.opening.invitees.title')}
      />
      <TextInput
        title={t('accounts.sharedAccount.opening.invitees.search')}
        value={searchInput}
        onChangeText={setSearchInput}
        helperText={t('accounts.sharedAccount.opening.invitees.hint', { max: SHARDED_ACCOUNT_NAME_MAX_INVITEES })}
        containerStyle={styles.search}
      />
      <SelectedContactList invitees={invitees} onRemove={removeInvitee} />
      <View style={[styles.page, { marginTop: invitees.length > 0 ? Spacings.S : Spacings.XL }]}>
        {status === 'loading' && <CenteredLoadingWheel />}
        {status !== 'loading' && entries.length === 0 && (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.message}>
            <NoItemsAnimatedView
              animationType="NoPayee"
              imageSize="MODULE"
              description={t(`accounts.sharedAccount.opening.invitees.${status}`)}
              buttonProps={
                status === 'read'
                  ? undefined
                  : { label: t('accounts.sharedAccount.opening.invitees.allow'), onPress: allow }
              }
            />
          </ScrollView>
        )}
        {entries.length > 0 && (
          <PhoneBookContactList
            entries={entries}
            onToggle={(entry) => (entry.selected ? removeInvitee(entry) : addInvitee(entry))}
          />
        )}
      </View>
      <CtaFooter
        isBlurred={false}
        footerStyle={styles.footer}
        primaryBtn={{
          label: t('common.cta.next'),
          isDisabled: invitees.length === 0,
          onPress: lookUpInvitees,
        }}
      />
      <FullScreenLoadingOverlay isVisible={isSubmitting} />
      {requestModal}
      {errorAlert}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  search: { marginHorizontal: Spacings.L },
  message: { padding: Spacings.XXL },
  // In the flow, so that it covers no contact.
  footer: { position: 'relative' },
});
