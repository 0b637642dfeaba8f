/*
 * Shows one saved bill with its details, its actions and the payments made to it. The outer
 * component looks the bill up by id, and the inner one joins it with a history query of its own.
 * Paying goes through the payment flow's entry check, editing opens another screen, and deleting
 * asks for confirmation first. Pulling down refreshes both the bill and its history.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { CardsPage } from '#/components/cardPage/CardsPage';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { EmptyCardBody } from '#/components/listingCard/EmptyCardBody';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { ActionButton } from '#/components/pressableCard/ActionButton';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoadingAccountList } from '#/domain/accounts/data/LoadingAccountList';
import { ActivityListItem } from '#/domain/activities/rows/ActivityListItem';
import type { BillPayeeFragment } from '#/domain/bills/billRecords.generated';
import { MerchantIcon } from '#/domain/bills/merchants/MerchantIcon';
import { useBillPayees, useChangeBillPayee } from '#/domain/bills/saved/useBillPayees';
import { OpenedRecord } from '../../rules/OpenedRecord';
import { getBillPayeeKeyValues } from '../billKeyValues';
import { useEnterBillPaymentFlowValidation } from '../flow/useEnterBillPaymentFlowValidation';
import { useGetBillRecord } from './useGetBillRecord';

export function BillPayeeDetailScreen({ route }: ScreenProps<'BillPayeeDetail'>) {
  // The route carries just an id, and the name and merchant come from the list. When the list
  // changes, for instance after a rename, the page shows the new values without new route params.
  const { billPayees, ...query } = useBillPayees();
  return (
    <OpenedRecord query={query} record={billPayees?.find(({ id }) => id === route.params.billPayeeId)}>
      {(billPayee) => <SavedBill billPayee={billPayee} refetch={query.refetch} />}
    </OpenedRecord>
  );
}

/**
 * `refetch` is handed down because the query for the bills lives in the parent, while the pull to
 * refresh is wired up here.
 */
function SavedBill({ billPayee, refetch }: { billPayee: BillPayeeFragment; refetch: () => unknown }) {
  const t = useTranslation();
  const locale = useLocale();
  // Loads apart from the bill, so the details and buttons are usable while the history is still on
  // its way, or when it has failed.
  const history = useGetBillRecord({ billPayee });
  // The hook's `modals` have to be rendered below, or whatever the entry check wants to show would
  // never appear.
  const { navigateToBillPaymentFlowIfPossible, modals } = useEnterBillPaymentFlowValidation();
  // The hook is bound to this bill's id, which is why `deleteBillPayee` can be passed as `send`
  // without arguments.
  const { deleteBillPayee } = useChangeBillPayee(billPayee.id);
  const { askToConfirm, changeModals } = useConfirmedChange();

  // Nothing is deleted by the press itself: `send` is handed over for the confirmation to call.
  // Closing the success message leaves the page, as its bill is gone by then.
  const remove = () =>
    askToConfirm({
      title: t('payment.billPayment.payee.delete.title'),
      cancelLabel: t('common.cta.keep'),
      description: t('payment.billPayment.payee.delete.description'),
      send: deleteBillPayee,
      success: { title: t('payment.billPayment.payee.delete.done'), onClose: NavigationService.goBack },
    });

  // `slice(1)` drops the first of the rows from getBillPayeeKeyValues, as the nickname already
  // stands in the header. The cut goes by position, so a change in the order of those rows would
  // hide a different one. Both modal sets sit outside CardsPage and so don't scroll with its
  // cards.
  return (
    <>
      <CardsPage title={t('payment.billPayment.payee.title')} onPullToRefresh={[refetch, history.refetch]}>
        <Card disableShadow>
          <View style={styles.header}>
            <MerchantIcon merchant={billPayee.merchant} size="LG" />
            <Text type="H2MediumBlack" role="heading" textAlign="center">
              {billPayee.nickname}
            </Text>
          </View>
          <KeyValueItems keyValues={getBillPayeeKeyValues(t, locale, billPayee).slice(1)} />
          <Divider mx="M" mt="S" />
          <View style={styles.actions}>
            <ActionButton
              icon="bankTransfer"
              label={t('payment.billPayment.payee.pay')}
              onPress={() => navigateToBillPaymentFlowIfPossible({ billPayee }, 'FROM_SAVED_BILL')}
            />
            <ActionButton
              icon="edit"
              theme="outlined"
              label={t('common.cta.edit')}
              onPress={() => NavigationService.navigateWithParams(Routes.EditBillPayee, { billPayeeId: billPayee.id })}
            />
            <ActionButton
              icon="trash"
              theme="outlined"
              label={t('payment.billPayment.payee.delete')}
              onPress={remove}
            />
          </View>
        </Card>
        <PaymentHistory {...history} />
      </CardsPage>
      {modals}
      {changeModals}
    </>
  );
}

/**
 * Takes the result of useGetBillRecord as it is, spread into props, so the hook's return type is
 * also this component's contract.
 */
function PaymentHistory({ items, loading, error, refetch }: ReturnType<typeof useGetBillRecord>) {
  const t = useTranslation();
  const title = t('payment.billPayment.payee.history');

  // Payments already loaded win over an error: with three rows on screen and a failed refresh, the
  // rows stay. The error card appears just when there is nothing else to show.
  if (error && items.length === 0) return <ErrorCard title={title} refetch={refetch} />;
  // Reached with no error, or with rows to show. Loading is checked before emptiness, so a first
  // load shows two placeholder rows and doesn't claim that there are no payments.
  const placeholder = loading ? (
    <LoadingAccountList count={2} {...COMPACT_ROW} />
  ) : (
    <EmptyCardBody animationType="NoActivity" description={t('payment.billPayment.payee.history.empty')} />
  );
  // A refresh with rows present keeps them, since the placeholder, loading or empty, is used for
  // zero items alone.
  return (
    <ListingCard title={title}>
      {items.length === 0 ? (
        placeholder
      ) : (
        <DividedRows>
          {items.map((activity) => (
            <ActivityListItem key={activity.id} activity={activity} />
          ))}
        </DividedRows>
      )}
    </ListingCard>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Spacings.S, padding: Spacings.M, paddingTop: Spacings.L },
  actions: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: Spacings.M },
});
