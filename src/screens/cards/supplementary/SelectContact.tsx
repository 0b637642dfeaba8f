import { SearchRow } from '#/designKit/drawer/SearchRow';
import './texts';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { IconInitials } from '#/components/initials/IconInitials';
import { formatPhoneNumber } from '#/components/phoneNumberInput/formatPhoneNumber';
import { InfoTemplate } from '#/components/picturePage/InfoTemplate';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { PhoneNumberInput } from '#/core/graphql/schema.generated';
import { useHoldWayBack } from '#/core/navigation/wayBack';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useLoading } from '#/domain/cards/data/useLoading';
import { usePhoneBook } from '#/domain/payments/payees/phoneBook/usePhoneBook';
import { usePreparePayment } from '#/domain/payments/transfers/entry/usePreparePayment';
import { usePaymentErrors } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { CardholderEligibilityDocument } from './supplementary.generated';

type Contact = { name: string; phoneNumber: PhoneNumberInput };

/** `maskedName` is that of whoever has the number at the bank: the phone book may be wrong about it. */
export type Invitee = Contact & { maskedName: string; payeeKey: string };

export function SelectContact({ onSelect }: { onSelect: (invitee: Invitee, isCustomer: boolean) => void }) {
  const t = useTranslation();
  const { status, contacts, allow, requestModal } = usePhoneBook();
  const { isLoading, track } = useLoading();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { handleError, errorPopup } = usePaymentErrors();
  const { preparePayment } = usePreparePayment(handleError);
  const [search, setSearch] = useState('');
  useHoldWayBack(isLoading);

  async function choose(contact: Contact): Promise<void> {
    const variables = { phoneNumber: contact.phoneNumber };
    const { data } = await apolloClient.query({
      query: CardholderEligibilityDocument,
      variables,
      fetchPolicy: 'no-cache',
    });
    if (!data) return openErrorAlert();
    const { eligibility, maskedName, payeeKey } = data.cardholderEligibility;
    if (eligibility === 'ELIGIBLE' || eligibility === 'NOT_A_CUSTOMER')
      onSelect({ ...contact, maskedName: maskedName ?? '', payeeKey: payeeKey ?? '' }, eligibility === 'ELIGIBLE');
    else if (eligibility === 'NEW_HOLDER') {
      // Asks whom the customer means, as before a payment.
      if (await preparePayment({ identifier: variables })) await choose(contact);
    } else {
      const description = t(`cards.supplementaryCard.contact.${eligibility}`, { name: contact.name });
      openErrorAlert({ title: t('cards.supplementaryCard.contact.another'), description });
    }
  }

  if (status === 'loading') return <CenteredLoadingWheel />;
  if (status !== 'read') {
    return (
      <InfoTemplate
        image="noPayee"
        title={t('cards.supplementaryCard.contact.title')}
        description={t('cards.supplementaryCard.contact.access')}
        btnLabel={t('cards.supplementaryCard.contact.allow')}
        onBtnPress={allow}
      >
        {requestModal}
      </InfoTemplate>
    );
  }

  const wanted = search.trim().toLowerCase();
  const found = contacts.flatMap(({ id, name, phoneNumber }) =>
    phoneNumber && `${name} ${phoneNumber.number}`.toLowerCase().includes(wanted)
      ? { id, name, phoneNumber: { countryCode: phoneNumber.countryCode, number: phoneNumber.number } }
      : [],
  );

  return (
    <View style={styles.page}>
      <Text type="H3MediumBlack" role="heading" textAlign="center" m="L">
        {t('cards.supplementaryCard.contact.title')}
      </Text>
      <View style={styles.search}>
        <SearchRow placeholder={t('common.search')} value={search} onChangeText={setSearch} />
      </View>
      <FlatList
        data={found}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          <Text type="Label1LightGrey700" role="alert" textAlign="center" m="L">
            {t('cards.supplementaryCard.contact.none')}
          </Text>
        }
        renderItem={({ item: { name, phoneNumber } }) => (
          <PressableOpacity
            viewStyle={styles.row}
            disabled={isLoading}
            onPress={() =>
              void track(() => choose({ name, phoneNumber })).catch((error: unknown) =>
                openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) }),
              )
            }
          >
            <IconInitials name={name} />
            <View style={styles.words}>
              <Text type="BodyMediumBlack" numberOfLines={1}>
                {name}
              </Text>
              <Text type="Label2LightGrey700">{formatPhoneNumber(phoneNumber.countryCode, phoneNumber.number)}</Text>
            </View>
          </PressableOpacity>
        )}
      />
      {errorAlert}
      {errorPopup}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  search: { paddingHorizontal: Spacings.L, paddingBottom: Spacings.S },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.SM,
  },
  words: { flex: 1 },
});
