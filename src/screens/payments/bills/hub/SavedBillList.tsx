import './texts';
import '../saved/texts';
import { StyleSheet, View } from 'react-native';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { EmptyCardBody } from '#/components/listingCard/EmptyCardBody';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { NameAndNumber } from '#/components/nameAndNumber/NameAndNumber';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoadingAccountList } from '#/domain/accounts/data/LoadingAccountList';
import type { BillPayeeFragment } from '#/domain/bills/billRecords.generated';
import { MerchantIcon } from '#/domain/bills/merchants/MerchantIcon';
import { getEpscoTranslation } from '#/domain/bills/merchants/merchantTerms';
import type { useBillPayees } from '#/domain/bills/saved/useBillPayees';

const addBill = () => NavigationService.navigateWithParams(Routes.AddBillPayee);

export function SavedBillList({ billPayees, hasError, refetch }: ReturnType<typeof useBillPayees>) {
  const t = useTranslation();
  const title = t('payment.billPayment.hub.saved');
  const addLabel = t('payment.billPayment.payee.add.title');

  if (hasError && !billPayees) return <ErrorCard title={title} refetch={refetch} />;
  return (
    <ListingCard
      title={title}
      headerButtons={billPayees?.length ? [{ icon: 'add', 'aria-label': addLabel, onPress: addBill }] : []}
    >
      {billPayees ? (
        <View testID="SavedBills">
          <DividedRows>
            {billPayees.map((billPayee) => (
              <SavedBillListItem key={billPayee.id} billPayee={billPayee} />
            ))}
          </DividedRows>
          {billPayees.length === 0 && (
            <EmptyCardBody
              animationType="NoPayee"
              description={t('payment.billPayment.hub.saved.empty')}
              buttonProps={{ label: addLabel, onPress: addBill }}
            />
          )}
        </View>
      ) : (
        <LoadingAccountList count={3} {...COMPACT_ROW} />
      )}
    </ListingCard>
  );
}

function SavedBillListItem({ billPayee: { id, nickname, merchant, billAccount } }: { billPayee: BillPayeeFragment }) {
  const merchantName = getEpscoTranslation(useLocale(), merchant.merchantName);
  return (
    <PressableOpacity
      viewStyle={styles.row}
      onPress={() => NavigationService.navigateWithParams(Routes.BillPayeeDetail, { billPayeeId: id })}
    >
      <MerchantIcon merchant={merchant} />
      <View style={styles.texts}>
        <Text type="Label1BoldBlack" numberOfLines={1}>
          {nickname}
        </Text>
        <NameAndNumber type="Label2LightGrey700">
          {nickname === merchantName ? billAccount : `${merchantName} · ${billAccount}`}
        </NameAndNumber>
      </View>
      <Icon name="chevronForward" size={Spacings.M} color={Colors.Supporting.grey500} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  texts: { flex: 1 },
});
