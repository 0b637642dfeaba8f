/*
 * Loads the frequent contacts for the payments hub and looks after paying and removing them. The
 * list is narrowed to domestic payees and drawn by `FrequentContacts`, with a skeleton or an error
 * block until there is data. Paying is left to the parent through `onPay`, and `isPaying` reports
 * back when it is over. Removal is done here, and the parent is told the name.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { PayeeType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getContactTitle } from '#/domain/payments/payees/lists/contactSearch';
import type { FrequentPayee } from '#/domain/payments/payees/model/contacts';
import { useDeleteFrequentPayee } from '#/domain/payments/payees/usePayeeMutations';
import { useGetFrequentPayees } from '#/domain/payments/payees/usePayees';
import { FrequentContacts } from './FrequentContacts';
import { useIsLate } from './useIsHubComplete';

type Props = {
  isHubComplete: boolean;
  isPaying: boolean;
  onPay: (contact: FrequentPayee) => void;
  onRemoved: (name: string) => void;
};

/**
 * Shared by the skeleton and the empty text, so the module keeps about the same height when the
 * answer turns out to be empty.
 */
const HEIGHT = 114;

/** Nothing for a customer who has paid nobody yet, unless its place has been seen: what is below stays where it is. */
export function FrequentContactsModule({ isHubComplete, isPaying, onPay, onRemoved }: Props) {
  const t = useTranslation();
  const { data, error, refetch } = useGetFrequentPayees();
  // Uses `data` and not the filtered list, so an empty answer also counts as an answer.
  const isLate = useIsLate(data !== undefined, isHubComplete);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { deleteFrequentPayee } = useDeleteFrequentPayee((failure) =>
    openErrorAlert({ errorCodeToTranslate: toAppError(failure).errorCode }),
  );
  // Removing and paying are tracked apart, as they can overlap. The removal wins the wheel then,
  // through `removingId ?? paidId`.
  const [removingId, setRemovingId] = useState<string>();
  const [paidId, setPaidId] = useState<string>();

  // Stays undefined until there is data. The code below relies on this to tell "not known" from
  // "none".
  const contacts = data?.filter(({ payeeType }) => payeeType === PayeeType.DomesticPayment);

  function pay(contact: FrequentPayee) {
    // The contact is remembered only if the payment is really passed on, so an ignored press
    // doesn't move the wheel.
    if (isPaying) return;
    setPaidId(contact.frequentPayeeId);
    onPay(contact);
  }

  async function remove(contact: FrequentPayee) {
    // One removal at a time, as `removingId` has room for one contact.
    if (removingId) return;
    setRemovingId(contact.frequentPayeeId);
    const isRemoved = await deleteFrequentPayee(contact.frequentPayeeId);
    setRemovingId(undefined);
    // The name comes from the contact that was pressed, so it is still at hand after the list has
    // lost it.
    if (isRemoved) onRemoved(getContactTitle(contact));
  }

  // Takes the wheel away once the parent is done, whatever the outcome. React allows a component
  // to set its own state while rendering, and this can't loop, because `paidId` is empty the next
  // time.
  if (paidId && !isPaying) setPaidId(undefined);

  function renderBody() {
    // Reached only when the module is late, as an empty list otherwise hides it.
    if (contacts?.length === 0)
      return (
        <View style={styles.empty}>
          <Text type="Label1LightGrey700" textAlign="center">
            {t('payment.actionHub.frequent.empty')}
          </Text>
        </View>
      );
    // Comes before the error, so a failed refetch leaves contacts that are already there on the
    // screen.
    if (contacts)
      return <FrequentContacts contacts={contacts} busyId={removingId ?? paidId} onPress={pay} onRemove={remove} />;
    return error ? (
      <ErrorBlock imageSize="MODULE" onRetryPress={() => refetch()} />
    ) : (
      <RectangleLoadingSkeleton width="100%" height={HEIGHT} borderRadius="xl" />
    );
  }

  // An unknown list has the length undefined, which is not 0, so loading and errors are shown.
  // With 0 contacts the module appears only if it is late. The alert stands outside this condition
  // and is rendered even when the module is hidden.
  return (
    <>
      {(contacts?.length !== 0 || isLate) && (
        <Module headerTitle={t('payment.actionHub.frequent.title')} moduleBodyStyle={styles.body}>
          {renderBody()}
        </Module>
      )}
      {errorAlert}
    </>
  );
}

const styles = StyleSheet.create({
  body: { padding: 0, overflow: 'hidden' },
  empty: { minHeight: HEIGHT, justifyContent: 'center', paddingHorizontal: Spacings.L },
});
