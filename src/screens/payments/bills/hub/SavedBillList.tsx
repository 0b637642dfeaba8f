import './texts';
import '../saved/texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoadingAccountList } from '#/screens/accounts/data/LoadingAccountList';
import { DividedRows } from '#/screens/accounts/home/modules/DividedRows';
import { EmptyCardBody } from '#/screens/accounts/home/modules/EmptyCardBody';
import { ErrorCard } from '#/screens/accounts/home/modules/ErrorCard';
import { ListingCard } from '#/screens/accounts/home/modules/ListingCard';
import { COMPACT_ROW } from '#/screens/accounts/pickers/COMPACT_ROW';
import type { BillPayeeFragment } from '#/store/billPayment/billRecords.generated';
import { MerchantIcon } from '../merchants/MerchantIcon';
import { getEpscoTranslation } from '../merchants/merchantTerms';
import type { useBillPayees } from '../saved/useBillPayees';

const addBill = () => NavigationService.navigateWithParams(Routes.AddBillPayee);

export function SavedBillList({ billPayees, hasError, refetch }: ReturnType<typeof useBillPayees>) {
  const t = useTranslation();
  const title = t('payment.billPayment.hub.saved');
  const addLabel = t('payment.billPayment.payee.add.title');

  if (hasError) return <ErrorCard title={title} refetch={refetch} />;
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
        <Text type="Label2LightGrey700" numberOfLines={1}>
          {nickname === merchantName ? billAccount : `${merchantName} · ${billAccount}`}
        </Text>
      </View>
      <Icon name="chevronForward" size={Spacings.M} color={Colors.Supporting.grey500} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  texts: { flex: 1 },
});
