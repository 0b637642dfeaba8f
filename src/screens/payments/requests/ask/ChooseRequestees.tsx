import '../texts';
import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconInitials } from '#/components/initials/IconInitials';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Icon } from '#/designKit/icon/Icon';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { readAdHocIdentifier } from '#/domain/payments/payees/identifier/adHocIdentifier';
import { useAddressText } from '#/domain/payments/payees/identifier/useAddressText';
import { ContactItemWithCheckbox, ContactRow } from '#/domain/payments/payees/lists/ContactListItem';
import { getContactTitle, sortByTitle } from '#/domain/payments/payees/lists/contactSearch';
import { convertToRequestee, getFrequentUsersInput, type SavedPayee } from '#/domain/payments/payees/model/contacts';
import { useGetFrequentContactsWithFilterQuery } from '#/domain/payments/payees/payees.generated';
import { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import { useFrameSize } from '#/platform/frame/useFrameSize';
import { useKeyboardOverlap } from '#/platform/keyboard/useKeyboardOverlap';
import { QrActions } from '../../codes/QrActions';
import { PhoneBookContactListComponent } from '../../payees/lists/PhoneBookContactListComponent';
import { canBeAsked } from '../canBeAsked';
import { toTypedRequestee } from './requestees';
import { SelectedTabs } from './SelectedTabs';
import { useRequesteeChoice } from './useRequesteeChoice';

const showOwnCode = () =>
  NavigationService.navigateWithParams(Routes.PaymentFlow, {
    syncStep: PaymentSteps.SET_QR_CODE,
    defaultAction: QrActions.SHOW,
  });

/** With less, the list scrolls whom the customer has chosen too, or nobody else could be. */
const ROOM_FOR_CHOSEN = 450;

export function ChooseRequestees({ payees }: { payees: readonly SavedPayee[] }) {
  const t = useTranslation();
  const getAddressText = useAddressText();
  const ownId = useTypedSelector((state) => state.auth.customerId);
  const { requestees, searchInput = '' } = useTypedSelector((state) => state.payments.requestPayment.data);
  const [text, setText] = useState(searchInput);
  const { toggle, goOn, isLoading, isAdding, errorModal } = useRequesteeChoice(() => setText(''));
  const frame = useRef<ComponentRef<typeof View>>(null);
  const keyboardOverlap = useKeyboardOverlap(frame);
  const isLow = useFrameSize().height - keyboardOverlap < ROOM_FOR_CHOSEN;
  const frequent = useGetFrequentContactsWithFilterQuery({
    variables: { input: getFrequentUsersInput({ isRequestMoneyFlow: true }) },
    notifyOnNetworkStatusChange: true,
  });
  if (!frequent.data)
    return frequent.loading ? <FullscreenLoadingWheel /> : <FullscreenError refetch={frequent.refetch} />;

  const isChosen = (key: string) => requestees.some((entry) => entry.key === key);
  const phoneNumber = readAdHocIdentifier(text)?.phoneNumber;
  const typed = phoneNumber && toTypedRequestee(phoneNumber);
  const friends = sortByTitle(payees.filter((payee) => canBeAsked(payee, ownId)));
  const sections = [
    {
      title: t('payment.chooseRequestees.frequent'),
      contacts: frequent.data.frequentUsers.filter(({ payeeId }) => !payeeId),
    },
    { title: t('payment.chooseRequestees.saved'), contacts: friends },
  ];
  const typedLabel = (key: string) =>
    isChosen(key)
      ? t('payment.chooseRequestees.remove', { name: key })
      : t('payment.chooseRequestees.add', { phone: key });

  const chosen =
    requestees.length > 0 || isAdding ? (
      <SelectedTabs requestees={requestees} isAdding={isAdding} hasCloseIcon onPress={toggle} />
    ) : undefined;

  return (
    <View ref={frame} style={[styles.step, { paddingBottom: keyboardOverlap }]}>
      <View style={styles.search}>
        <FieldGroup>
          <TextInput
            title={t('payment.chooseRequestees.search')}
            value={text}
            onChangeText={setText}
            onSubmit={() => typed && toggle(typed)}
            autoCorrect={false}
            returnKeyType="done"
          />
        </FieldGroup>
      </View>
      {!isLow && chosen}
      <PhoneBookContactListComponent
        sections={sections}
        searchText={text}
        headerComponent={isLow ? chosen : undefined}
        renderContact={(contact, matchedSubstring) => {
          const requestee = convertToRequestee(contact);
          return (
            <ContactItemWithCheckbox
              title={getContactTitle(contact)}
              description={getAddressText(contact)}
              matchedSubstring={matchedSubstring}
              iconComponent={<IconInitials name={getContactTitle(contact)} isKiv />}
              isSelected={isChosen(requestee.key)}
              onPressItem={() => toggle(requestee)}
            />
          );
        }}
        footerComponent={
          <>
            <Text type="Label1LightGrey700" textAlign="center" mx="L" my="M">
              {t('payment.chooseRequestees.hint')}
            </Text>
            <ContactRow
              icon={<Icon name="qrCode" size={Spacings.XL} color={Colors.Primary.brand} />}
              title={t('payment.chooseRequestees.qrCode')}
              description={t('payment.chooseRequestees.qrCode.description')}
              trailing={<Icon name="chevronForward" size={Spacings.ML} color={Colors.Supporting.grey700} />}
              onPress={showOwnCode}
            />
          </>
        }
      />
      <View style={styles.footer}>
        {typed ? (
          <Button label={typedLabel(typed.key)} isLoading={isLoading} onPress={() => toggle(typed)} />
        ) : (
          <Button
            label={t('common.cta.continue')}
            isLoading={isLoading}
            isDisabled={requestees.length === 0}
            onPress={() => goOn(text)}
          />
        )}
      </View>
      {errorModal}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  search: { marginHorizontal: Spacings.L, marginVertical: Spacings.SM },
  footer: { padding: Spacings.L },
});
