/*
 * Lists the saved recipients on the remittance hub, joined from two sources: recipients abroad and
 * cross-border payees. `useSavedRecipients` merges them under one status and moves newcomers to
 * the front; the hub calls it and passes the result to `SavedRecipientList`. The card shows the
 * first few until it is opened in full, and a press leads to the details of that recipient. Both
 * the header button and the empty card lead to the page for adding one.
 */
import './texts';
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { EmptyCardBody } from '#/components/listingCard/EmptyCardBody';
import { joinLists } from '#/core/graphql/joinLists';
import { PayeeType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import { useGetPayeesQuery } from '#/domain/payments/payees/payees.generated';
import { ShowMoreButton } from '../instructions/ShowMoreButton';
import { type SavedRecipient, SavedRecipientListItem } from '../recipients/SavedRecipientListItem';
import { useRemitRecipients } from '../recipients/useRemitRecipients';

const SHOWN_RECIPIENTS = 4;

function onPressRecipient({ __typename, id }: SavedRecipient) {
  const entryPoint = Routes.RemitActions;
  if (!id) return;
  // The two kinds have separate detail routes, which also name the id differently: `contactId` for
  // a payee, `id` for a recipient abroad.
  if (__typename === 'Payee') NavigationService.navigateWithParams(Routes.ContactDetail, { contactId: id, entryPoint });
  else NavigationService.navigateWithParams(Routes.RemitRecipientDetail, { id, entryPoint });
}

const addRecipient = () => NavigationService.navigateWithParams(Routes.AddRecipientPortal);

/** Those abroad and those on the mainland, who show together. */
export function useSavedRecipients() {
  // Payees of other types are dropped here, after the query has answered.
  const mainland = useQueryState(useGetPayeesQuery(), ({ payees }) =>
    payees.filter(({ payeeType }) => payeeType === PayeeType.CrossBorderPayment),
  );
  const { items, ...status } = joinLists(useRemitRecipients(), mainland);
  // The list counts as known only once both sources have settled without an error. If it were
  // recorded sooner, everyone from the slower source would pass for a newcomer and jump ahead.
  return { recipients: useNewcomersFirst(items, status.isSettled && !status.hasError), ...status };
}

/** Whoever has been saved from this page leads the list, or "Show more" would hide them. */
function useNewcomersFirst<Item extends { id: string }>(items: readonly Item[], isKnown: boolean): readonly Item[] {
  const [known, setKnown] = useState<ReadonlySet<string>>();
  // Sets state while rendering, which React allows for a component's own state: it renders again
  // at once with the new value. The check on `known` lets this happen once; without it each render
  // would store a new set and start another. The set lasts as long as the hub stays mounted.
  if (!known && isKnown) setKnown(new Set(items.map(({ id }) => id)));
  const isNew = ({ id }: Item) => known !== undefined && !known.has(id);
  // Both parts keep their order. If a to e are known and f is saved and arrives last, the result
  // is f, a, b, c, d, e, so f is among the four shown.
  return [...items.filter(isNew), ...items.filter((item) => !isNew(item))];
}

export function SavedRecipientList({ saved }: { saved: ReturnType<typeof useSavedRecipients> }) {
  const t = useTranslation();
  const { recipients, isSettled, hasError, refetch } = saved;
  const [showsAll, setShowsAll] = useState(false);

  function renderBody() {
    // With no rows a failure takes the whole body, so the empty card below appears only when both
    // sources have answered. With rows, the failure is shown beneath them.
    const failure = hasError && <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;
    if (failure && recipients.length === 0) return failure;
    if (!isSettled) return <LoadingActivityItemSkeleton />;
    return (
      <View testID="RemitRecipients">
        {recipients.length === 0 && (
          <EmptyCardBody
            animationType="NoPayee"
            description={t('remit.hub.recipients.empty')}
            buttonProps={{ label: t('remit.recipient.add'), onPress: addRecipient }}
          />
        )}
        <DividedRows>
          {recipients.slice(0, showsAll ? undefined : SHOWN_RECIPIENTS).map((recipient) => (
            <SavedRecipientListItem
              key={recipient.id}
              recipient={recipient}
              onPress={() => onPressRecipient(recipient)}
            />
          ))}
        </DividedRows>
        {failure}
        {recipients.length > SHOWN_RECIPIENTS && <ShowMoreButton isOpen={showsAll} onChange={setShowsAll} />}
      </View>
    );
  }

  return (
    <Module
      headerTitle={t('remit.hub.recipients')}
      headerButtons={[{ icon: 'add', 'aria-label': t('remit.recipient.add'), onPress: addRecipient }]}
      moduleBodyStyle={styles.body}
    >
      {renderBody()}
    </Module>
  );
}

const styles = StyleSheet.create({ body: { padding: 0, overflow: 'hidden' } });
