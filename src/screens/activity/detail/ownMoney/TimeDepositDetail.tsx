/*
 * Shows one movement of a time deposit, such as the first top-up, a withdrawal or a payment of
 * interest. The transaction type picks the title, and the direction of the money decides whether
 * the common amount or an unsigned one is shown. A movement without child activities lists its two
 * sides as rows. One with children leaves those rows out and names the deposits in a footer card
 * instead, where each entry leads to its own activity detail.
 */
import { ListingCard } from '#/components/listingCard/ListingCard';
import '#/domain/activities/detail/texts';
import '#/domain/activities/records/texts';
import { StyleSheet, View } from 'react-native';
import { AmountWithDenomination } from '#/components/amount/AmountWithDenomination';
import { ActivityMovement, TimeDepositTransactionType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Divider } from '#/designKit/divider/Divider';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { ActivityData } from '#/domain/activities/detail/ActivityData';
import { getUnsignedAmount, useCommonActivityData } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import type { RecordProps } from '#/domain/activities/records/ActivityRecord';
import { useDepositAccountName } from '#/domain/activities/records/accountNames';
import type { ChildFragment } from '#/domain/activities/records/kinds.generated';
import {
  useGetTimeDepositProductLabel,
  useTimeDepositProductLabel,
} from '#/domain/deposits/useTimeDepositProductLabel';

type Props = RecordProps<'ActivityTimeDepositTransaction'>;

function useHeaderTitle(
  { timeDepositTransactionType }: Props['data'],
  source: string | undefined,
  deposit: string | undefined,
  productLabel: string | null,
) {
  const t = useTranslation();
  // An unknown product leaves its place in the title empty, whereas an unknown account is replaced
  // by the "not applicable" text.
  const product = productLabel ?? '';
  const none = t('common.notApplicable');

  switch (timeDepositTransactionType) {
    case TimeDepositTransactionType.InitialTopUp:
    case TimeDepositTransactionType.InitialTopUpWithUpfrontInterests:
      // The target is the deposit's own name, taken from timeDeposit and not from the record's
      // toAccount.
      return t('transactions.activityDetail.timeDeposit.headerTitle.initialTopUp', {
        from: source ?? none,
        to: deposit ?? none,
      });
    case TimeDepositTransactionType.MaturityWithdrawal:
      return t('transactions.activityDetail.timeDeposit.headerTitle.maturityWithdrawal', { product });
    case TimeDepositTransactionType.EarlyWithdrawal:
    case TimeDepositTransactionType.EarlyWithdrawalWithUpfrontInterests:
      return t('transactions.activityDetail.timeDeposit.headerTitle.earlyWithdrawal', { product });
    case TimeDepositTransactionType.MaturityAccountInterest:
    case TimeDepositTransactionType.MaturityCustomerInterest:
      return t('transactions.activityDetail.timeDeposit.headerTitle.interest');
    case TimeDepositTransactionType.UpfrontAccountInterest:
      return t('transactions.activityDetail.timeDeposit.headerTitle.upfrontAccountInterest');
    // Types without a title of their own end up here and give undefined.
    default:
      return undefined;
  }
}

export function TimeDepositDetail({ data }: Props) {
  const t = useTranslation();
  const { currencyCode, timeDeposit, movement } = data;
  const common = useCommonActivityData(data);
  const from = useDepositAccountName(currencyCode, data.fromAccount);
  const to = useDepositAccountName(currencyCode, data.toAccount);
  const deposit = useDepositAccountName(currencyCode, timeDeposit);
  // A credit keeps the amount as the common data presents it. For other movements the amount is
  // replaced by an unsigned one, as the money stays with the customer.
  const isEarning = movement === ActivityMovement.Credit;
  // Fields after the spread replace the common ones. With children the rows are empty, because the
  // footer already lists where the money went. Otherwise the source falls back to the deposit's
  // name, so a record that has no name for its fromAccount still says where the money came from.
  const activityData: ActivityData = {
    ...common,
    headerTitle: useHeaderTitle(data, from, deposit, useTimeDepositProductLabel(timeDeposit)),
    amountComponentProps: isEarning ? common.amountComponentProps : getUnsignedAmount(data),
    infoRows:
      data.childActivities.length > 0
        ? []
        : [
            [
              { label: t('payment.field.from'), value: from ?? deposit },
              { label: t('payment.field.to'), value: to },
            ],
          ],
  };

  // The footer is always mounted and decides for itself whether to draw anything, so no condition
  // is needed here.
  return (
    <ActivityView activityData={activityData}>
      <CustomerInterestFooter data={data} />
    </ActivityView>
  );
}

/** The deposits that one payment of interest covers. */
function CustomerInterestFooter({ data: { childActivities } }: Props) {
  const t = useTranslation();
  const getProductLabel = useGetTimeDepositProductLabel();
  // Comes after the hooks above so that their order stays the same whether or not there are
  // children.
  if (childActivities.length === 0) return null;

  // A name needs both the tenor and its unit, since a number such as 3 means nothing without one.
  // If either is missing, or the tenor is 0, the entry reads "not applicable" but can still be
  // opened.
  const nameOf = ({ tenor, tenorUnit }: ChildFragment) =>
    tenor && tenorUnit
      ? t('accounts.timeDeposit.name', { product: getProductLabel({ tenor, tenorUnit }) ?? '' })
      : t('common.notApplicable');

  // Each entry pushes the same detail route with the child's id, so the child's screen goes on top
  // of this one. The amounts carry a plus sign because each is interest received.
  return (
    <ListingCard title={t('transactions.activityDetail.fields.to')}>
      <NonScrollableList
        style={styles.list}
        data={childActivities}
        keyExtractor={({ item }) => item.id}
        rowSeparator={<Divider my="M" />}
        renderItem={({ item }) => (
          <PressableOpacity
            viewStyle={styles.row}
            onPress={() => NavigationService.push(Routes.ActivityDetail, { activityId: item.id })}
          >
            <View style={styles.name}>
              <Text type="Label1MediumBlack">{nameOf(item)}</Text>
            </View>
            <AmountWithDenomination
              amount={item.amount}
              denomination={item.currencyCode}
              fontSize="s"
              signType="plus"
              showColor
            />
          </PressableOpacity>
        )}
      />
    </ListingCard>
  );
}

/**
 * The name takes the width that is left, which lines the amounts up at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  list: { padding: Spacings.M },
  name: { flex: 1 },
});
