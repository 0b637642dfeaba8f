import './texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { PermissionCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useShownAmount } from '#/domain/accounts/data/useShownAmount';
import { toBankLocale } from '../bankLocale';
import { ConsentSection } from '../blocks/ConsentSection';
import { LoadingComponent } from '../blocks/LoadingComponent';
import type { ConsumerAccountConsentFragment } from '../consents.generated';
import { useLinkedAccountsQuery } from '../dataSharing.generated';

const SHOWN_TRANSACTIONS = 5;

type Figure = { amount: number; currency: string; creditDebitIndicator: string };

/** What the other bank shows, as far as the consent goes. None of it is cached. */
export function useLinkedAccounts(consent: ConsumerAccountConsentFragment | undefined) {
  const { bankId = '', permissions = [] } = consent ?? {};
  const variables = {
    bankId,
    locale: toBankLocale(useLocale()),
    withBalances: permissions.includes(PermissionCode.ReadAccountBalance),
    withTransactions: permissions.includes(PermissionCode.ReadAccountTransaction),
  };
  return useQueryState(
    useLinkedAccountsQuery({ variables, fetchPolicy: 'no-cache', skip: !consent }),
    (answer) => answer,
  );
}

export function LinkedAccounts({ data, isLoading, refetch }: ReturnType<typeof useLinkedAccounts>) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const showAmount = useShownAmount();

  if (isLoading) return <LoadingComponent />;
  if (!data) return <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;

  const write = (figure?: Figure) =>
    figure && showAmount(figure.creditDebitIndicator === 'Debit' ? -figure.amount : figure.amount, figure.currency);
  const balanceOf = (accountId: string) =>
    data.consumerAccountsBalance?.data.accounts.find((held) => held.accountId === accountId)?.balances[0];
  const transactions = data.consumerAccountTransactions?.slice(0, SHOWN_TRANSACTIONS) ?? [];
  return (
    <>
      <ConsentSection title={t('settings.securitySettings.informationSharingDetails.accounts')}>
        {data.getConsumerAccounts.map(({ accountId, accountNumber, productName }) => (
          <Row
            key={accountId}
            title={productName}
            note={t('settings.securitySettings.informationSharingDetails.ending', { last4: accountNumber.slice(-4) })}
            amount={write(balanceOf(accountId))}
          />
        ))}
      </ConsentSection>
      {transactions.length > 0 && (
        <ConsentSection title={t('settings.securitySettings.informationSharingDetails.transactions')}>
          {transactions.map((one) => (
            <Row
              key={one.transactionId}
              title={one.transactionDescription}
              note={dates.getLocalisedFormat('dayMonthYear', one.datetime)}
              amount={write(one)}
            />
          ))}
        </ConsentSection>
      )}
    </>
  );
}

function Row({ title, note, amount }: { title: string; note: string; amount?: string }) {
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text type="Label1MediumBlack">{title}</Text>
        <Text type="Label2LightGrey700">{note}</Text>
      </View>
      {amount ? (
        <Text type="Label1BoldBlack" hasTabularFigures>
          {amount}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, paddingVertical: Spacings.S },
  words: { flex: 1 },
});
