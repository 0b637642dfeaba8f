import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import './texts';
import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { PayeeType } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { TYPED } from '#/domain/payments/payees/choose/usePayeeChoice';
import { readAdHocIdentifier } from '#/domain/payments/payees/identifier/adHocIdentifier';
import { ContactListItem } from '#/domain/payments/payees/lists/ContactListItem';
import { getContactKey, sortByTitle } from '#/domain/payments/payees/lists/contactSearch';
import type { Contact } from '#/domain/payments/payees/model/contacts';
import { convertIdentifierToString } from '#/domain/payments/payees/model/identifiers';
import { usePhoneBook } from '#/domain/payments/payees/phoneBook/usePhoneBook';
import { useGetFrequentPayees } from '#/domain/payments/payees/usePayees';
import { paymentDataSelector } from '#/domain/payments/transfers/paymentsSlice';
import { useKeyboardOverlap } from '#/platform/keyboard/useKeyboardOverlap';
import { PhoneBookContactListComponent } from '../lists/PhoneBookContactListComponent';
import { AdHocInput } from './AdHocInput';
import { type ProxyStepProps, useProxyPayeeStep } from './useProxyPayeeStep';

const hasPhoneOrEmail = ({ phoneNumber, email }: Contact) => Boolean(phoneNumber || email);

export function ChoosePayeePhoneEmail(props: ProxyStepProps) {
  const t = useTranslation();
  const { searchInput } = useTypedSelector(paymentDataSelector);
  const [text, setText] = useState(searchInput ?? '');
  const { data: frequent = [], loading } = useGetFrequentPayees(PayeeType.DomesticPayment);
  // They stand above the phone book, and would push it away from a finger. A search does not wait for them.
  const isWaiting = useBriefWait(loading) && text === '';
  const phoneBook = usePhoneBook();
  const frame = useRef<ComponentRef<typeof View>>(null);
  const keyboardOverlap = useKeyboardOverlap(frame);
  const { payAdHoc, navigateToInputPaymentDetails, busyWith, modals } = useProxyPayeeStep(props, text);

  const typed = readAdHocIdentifier(text);
  const goOn = () => typed && payAdHoc(typed);

  const sections = [
    { title: t('payment.choosePayee.saved'), contacts: sortByTitle(props.payees.filter(hasPhoneOrEmail)) },
    {
      title: t('payment.choosePayee.recent'),
      contacts: frequent.filter((entry) => !entry.payeeId && hasPhoneOrEmail(entry)),
    },
    { title: t('payment.choosePayee.phoneBook'), contacts: isWaiting ? [] : phoneBook.contacts },
  ];

  const phoneBookNote = phoneBook.status === 'failed' ? 'failed' : 'notAllowed';

  return (
    <View ref={frame} style={[styles.step, { paddingBottom: keyboardOverlap }]}>
      <View style={styles.search}>
        <AdHocInput value={text} onChangeText={setText} onSubmit={goOn} isDisabled={busyWith !== undefined} />
      </View>
      <PhoneBookContactListComponent
        sections={sections}
        searchText={text}
        renderContact={(contact, matchedSubstring) => (
          <ContactListItem
            contact={contact}
            matchedSubstring={matchedSubstring}
            isLoading={busyWith === getContactKey(contact)}
            onPress={navigateToInputPaymentDetails}
          />
        )}
        emptyComponent={
          isWaiting ? undefined : (
            <Text type="Label1LightGrey700" textAlign="center" mx="L" my="M">
              {typed
                ? t('payment.choosePayee.typed', { identifier: convertIdentifierToString(typed) })
                : t('payment.choosePayee.hint')}
            </Text>
          )
        }
        footerComponent={
          <NoteCard
            isVisible={!isWaiting && !typed && phoneBook.status === phoneBookNote}
            description={t(`payment.choosePayee.phoneBook.${phoneBookNote}`)}
            primaryBtn={{ label: t('payment.choosePayee.phoneBook.show'), onPress: phoneBook.allow }}
          />
        }
      />
      {typed && (
        <View style={styles.footer}>
          <Button label={t('common.cta.continue')} isLoading={busyWith === TYPED} onPress={goOn} />
        </View>
      )}
      {phoneBook.requestModal}
      {modals}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  search: { paddingHorizontal: Spacings.L, paddingTop: Spacings.S, paddingBottom: Spacings.M },
  footer: { padding: Spacings.L },
});
