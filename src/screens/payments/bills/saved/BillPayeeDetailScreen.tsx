import './texts';
import { StyleSheet, View } from 'react-native';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { ActionButton } from '#/components/pressableCard/ActionButton';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoadingAccountList } from '#/screens/accounts/data/LoadingAccountList';
import { DividedRows } from '#/screens/accounts/home/modules/DividedRows';
import { EmptyCardBody } from '#/screens/accounts/home/modules/EmptyCardBody';
import { ErrorCard } from '#/screens/accounts/home/modules/ErrorCard';
import { ListingCard } from '#/screens/accounts/home/modules/ListingCard';
import { COMPACT_ROW } from '#/screens/accounts/pickers/COMPACT_ROW';
import { ActivityListItem } from '#/screens/activity/rows/ActivityListItem';
import { CardsPage } from '#/screens/payments/rules/manage/CardsPage';
import { OpenedRecord } from '#/screens/payments/rules/manage/OpenedRecord';
import type { BillPayeeFragment } from '#/store/billPayment/billRecords.generated';
import { getBillPayeeKeyValues } from '../billKeyValues';
import { useEnterBillPaymentFlowValidation } from '../flow/useEnterBillPaymentFlowValidation';
import { MerchantIcon } from '../merchants/MerchantIcon';
import { useBillPayees, useChangeBillPayee } from './useBillPayees';
import { useGetBillRecord } from './useGetBillRecord';

export function BillPayeeDetailScreen({ route }: ScreenProps<'BillPayeeDetail'>) {
  const { billPayees, ...query } = useBillPayees();
  const current = billPayees?.find(({ id }) => id === route.params.billPayeeId);
  return (
    <OpenedRecord query={query} record={current}>
      {(opened) => <SavedBill billPayee={current ?? opened} />}
    </OpenedRecord>
  );
}

function SavedBill({ billPayee }: { billPayee: BillPayeeFragment }) {
  const t = useTranslation();
  const locale = useLocale();
  const history = useGetBillRecord({ billPayee });
  const { navigateToBillPaymentFlowIfPossible, modals } = useEnterBillPaymentFlowValidation();
  const { deleteBillPayee } = useChangeBillPayee(billPayee.id);
  const { askToConfirm, changeModals } = useConfirmedChange();

  const remove = () =>
    askToConfirm({
      title: t('payment.billPayment.payee.delete.title'),
      description: t('payment.billPayment.payee.delete.description'),
      send: deleteBillPayee,
      success: { title: t('payment.billPayment.payee.delete.done'), onClose: NavigationService.goBack },
    });

  return (
    <>
      <CardsPage title={t('payment.billPayment.payee.title')} onPullToRefresh={[history.refetch]}>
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
              label={t('common.edit')}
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

function PaymentHistory({ items, loading, error, refetch }: ReturnType<typeof useGetBillRecord>) {
  const t = useTranslation();
  const title = t('payment.billPayment.payee.history');

  if (error) return <ErrorCard title={title} refetch={refetch} />;
  const placeholder = loading ? (
    <LoadingAccountList count={2} {...COMPACT_ROW} />
  ) : (
    <EmptyCardBody animationType="NoActivity" description={t('payment.billPayment.payee.history.empty')} />
  );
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
