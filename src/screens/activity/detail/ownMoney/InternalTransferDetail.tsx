/*
 * Shows a transfer between the customer's own accounts, with both account names in the title and
 * again in the rows. The names come from one lookup, which also handles missing names and closed
 * accounts. InternalTransferDetail adds its own fields to the common activity data and hands the
 * result to ActivityView. When a saving rule is attached and the money went to a sub-account, an
 * extra button leads to editing that rule.
 */
import '#/domain/activities/records/texts';
import '#/domain/activities/detail/texts';
import { StyleSheet, View } from 'react-native';
import { SavingRuleStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { convertStringToBackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import type { ActivityButton, ActivityData } from '#/domain/activities/detail/ActivityData';
import { getUnsignedAmount, useCommonActivityData } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import { useDepositTransactionStatusDescription } from '#/domain/activities/detail/statusDescriptions';
import type { ActivityOf } from '#/domain/activities/records/ActivityRecord';
import type { ActivityAccount } from '#/domain/activities/records/accountNames';
import { isClosedSubAccount, useInvestmentOrAccountName } from '#/domain/activities/records/accountNames';

type Transfer = ActivityOf<'ActivityInternalTransferTransaction'>;

/**
 * A missing name becomes the "not applicable" text, so callers can rely on getting a string to
 * show. A closed sub-account keeps its name and has the closed notice added to it.
 */
function useAccountName(currencyCode: string, account: ActivityAccount): string {
  const t = useTranslation();
  const name = useInvestmentOrAccountName(currencyCode, account);
  if (!name) return t('common.notApplicable');
  return isClosedSubAccount(account)
    ? t('common.withDetail', { name, detail: t('transactions.activityList.accountClosed') })
    : name;
}

/**
 * A closed account is greyed and struck through, and useAccountName also says so in words, so the
 * meaning does not rest on the styling alone.
 */
function AccountName({ currencyCode, account }: { currencyCode: string; account: ActivityAccount }) {
  const isClosed = isClosedSubAccount(account);
  return (
    <View style={styles.name}>
      <Text
        type={isClosed ? 'Label2BoldGrey700' : 'Label2BoldBlack'}
        textDecorationLine={isClosed ? 'line-through' : undefined}
        textAlign="center"
      >
        {useAccountName(currencyCode, account)}
      </Text>
    </View>
  );
}

/**
 * Takes just the three fields it needs, so it can be drawn without a whole transfer record. The
 * heading role lets screen readers treat the two names and the arrow as one title.
 */
export function TransferTitle({
  currencyCode,
  fromAccount,
  toAccount,
}: Pick<Transfer, 'currencyCode' | 'fromAccount' | 'toAccount'>) {
  return (
    <View role="heading" style={styles.title}>
      <AccountName currencyCode={currencyCode} account={fromAccount} />
      <Icon name="arrow" size={16} />
      <AccountName currencyCode={currencyCode} account={toAccount} />
    </View>
  );
}

function useButtons({ savingRule, toAccount: destination, currencyCode }: Transfer): ActivityButton[] {
  const t = useTranslation();
  // Has to run before the early return below, because React needs the same hooks in the same order
  // on every render.
  const accountName = useInvestmentOrAccountName(currencyCode, destination);
  // The type check also narrows the destination, which gives the handler below access to its
  // pattern, avatar and id.
  if (!savingRule || destination?.__typename !== 'SubAccount') return [];

  // The rule supplies the target id and the values to edit, while the destination account supplies
  // its name and looks.
  const onPress = () =>
    NavigationService.navigateWithParams(Routes.RecurringSweep, {
      toAccountId: savingRule.toAccountId,
      defaultRecurringSweep: savingRule,
      accountName,
      accountPattern: convertStringToBackgroundPatternType(destination.backgroundPattern),
      avatarProps: { avatar: destination.avatar, accountId: destination.id },
    });
  // A rule that is not active still shows its button, but disabled, so the customer sees that a
  // rule exists without being able to open it from here.
  const isDisabled = savingRule.status !== SavingRuleStatus.Active;
  return [{ label: t('transactions.activityDetail.cta.editRule'), icon: 'edit', isDisabled, onPress }];
}

export function InternalTransferDetail({ data }: { data: Transfer }) {
  const t = useTranslation();
  const { currencyCode, fromAccount, toAccount, isBySavingRule } = data;
  // The common data is spread first so that the fields after it win. Hooks are called inside this
  // literal, which works because none of them sits behind a condition. The method row looks at
  // isBySavingRule and the button at savingRule, so one can appear without the other.
  const activityData: ActivityData = {
    ...useCommonActivityData(data),
    headerTitle: <TransferTitle currencyCode={currencyCode} fromAccount={fromAccount} toAccount={toAccount} />,
    amountComponentProps: getUnsignedAmount(data),
    statusDescription: useDepositTransactionStatusDescription(data.status, data.errorCodes),
    infoRows: [
      [
        { label: t('payment.field.from'), value: useAccountName(currencyCode, fromAccount) },
        { label: t('payment.field.to'), value: useAccountName(currencyCode, toAccount) },
        {
          label: t('transactions.activityDetail.fields.method'),
          value: isBySavingRule ? t('transactions.activityDetail.fields.savingRule') : undefined,
        },
      ],
    ],
  };
  return <ActivityView activityData={activityData} buttons={useButtons(data)} />;
}

/**
 * Names may shrink when space is short, so two long ones wrap within the row rather than pushing
 * the arrow or each other out of it.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  name: { flexShrink: 1 },
});
