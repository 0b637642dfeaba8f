/*
 * Shows the first saved payees on the hub, with ways to open one, add one or see them all. Three
 * queries feed it: the payees decide between skeleton, error and list, while the local and
 * mainland banks are joined for the rows. The full list sits in a drawer that uses the same
 * payees, banks and `openPayee`.
 */
import './texts';
import '../payees/texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { useGetCrossBorderBanks, useGetPaymentBanks } from '#/domain/payments/payees/banks/usePaymentBanks';
import { useAddPayeeMenu } from '#/domain/payments/payees/edit/useAddPayeeMenu';
import { CONTACT_LIST_ITEM_HEIGHT } from '#/domain/payments/payees/lists/ContactListItem';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';
import { useGetSavedPayees } from '#/domain/payments/payees/usePayees';
import { ContactsListDrawer } from '../payees/lists/ContactsListDrawer';
import { PayeesListComponentV2 } from '../payees/lists/PayeesListComponentV2';

/**
 * Also sets the height of the skeleton, which is four rows high, so that what is below moves
 * little when the list arrives.
 */
const SHOWN_PAYEES = 4;

/**
 * Used by the short list and by the drawer, so a payee opens the same way from both. The entry
 * point names the hub's route.
 */
const openPayee = ({ id }: SavedPayee) =>
  NavigationService.navigateWithParams(Routes.ContactDetail, {
    contactId: id,
    entryPoint: Routes.TransferActionScreen,
  });

/**
 * The identifier types have to cover those offered to `useAddPayeeMenu` below.
 */
const addPayee = (identifierType: 'PHONE' | 'EMAIL' | 'BANK' | 'FPSID') =>
  NavigationService.navigateWithParams(Routes.AddContact, { identifierType });

export function PayeesModule() {
  const t = useTranslation();
  const { data: payees, error, refetch } = useGetSavedPayees();
  const { data: banks } = useGetPaymentBanks();
  const { data: mainlandBanks } = useGetCrossBorderBanks();
  const { addPayeeMenu, onPressAddPayee } = useAddPayeeMenu(['PHONE', 'EMAIL', 'BANK', 'FPSID'], addPayee);
  // Holds whether the drawer with all payees is open.
  const allPayees = useIsVisible();
  // Both queries must give a list even before they have an answer, as spreading undefined would
  // throw.
  const allBanks = [...banks, ...mainlandBanks];
  const title = t('payment.actionHub.payees.title');

  function renderBody() {
    // Only missing payees lead to the skeleton or the error. A failed refetch keeps the payees
    // already loaded.
    if (!payees)
      return error ? (
        <ErrorBlock imageSize="MODULE" onRetryPress={() => refetch()} />
      ) : (
        <RectangleLoadingSkeleton width="100%" height={SHOWN_PAYEES * CONTACT_LIST_ITEM_HEIGHT} borderRadius="xl" />
      );
    // The button appears only if something is left out: 4 payees fill the list without it, while 5
    // show 4 rows and a button with the count 5.
    return (
      <View testID="HubPayees">
        <PayeesListComponentV2
          payees={payees}
          banks={allBanks}
          maxCount={SHOWN_PAYEES}
          onPressPayee={openPayee}
          onPressAdd={onPressAddPayee}
        />
        {payees.length > SHOWN_PAYEES && (
          <Button
            type="tertiary"
            size="SM"
            my="XS"
            label={t('payment.actionHub.payees.seeAll', { count: payees.length })}
            onPress={allPayees.show}
          />
        )}
      </View>
    );
  }

  // The drawer and the add menu stay outside `renderBody`, so the header's add button works while
  // the payees load or after they fail. Until then the drawer gets an empty list.
  return (
    <Module
      headerTitle={title}
      headerButtons={[{ icon: 'add', 'aria-label': t('payment.payee.add'), onPress: onPressAddPayee }]}
      moduleBodyStyle={styles.body}
    >
      {renderBody()}
      <ContactsListDrawer
        drawer={allPayees}
        title={title}
        contacts={payees ?? []}
        banks={allBanks}
        onSelect={openPayee}
      />
      {addPayeeMenu}
    </Module>
  );
}

const styles = StyleSheet.create({ body: { padding: 0, overflow: 'hidden' } });
