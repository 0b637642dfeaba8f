/*
 * Shows the reply of one endpoint call in a drawer, as labels with their values. The method's name
 * picks a renderer, which gets the parsed JSON as unknown and digs out its records through two
 * forgiving helpers. A reply of another shape thus leads to dashes or an empty list instead of a
 * crash while drawing. The label lists decide which fields appear and in what order; other fields
 * of the reply aren't shown.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { isRecord } from '#/core/errors/isRecord';
import { Divider } from '#/designKit/divider/Divider';
import { useLastShown } from '#/designKit/modal/useLastShown';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { IadsApiTestingMethod } from './IadsApiTestingMethod';
import type { Popup } from './useEndpointTester';

const CONSENT_LABELS = [
  'consentId',
  'creationDate',
  'clientId',
  'expirationDate',
  'permissions',
  'permittedDepositMainAccountId',
  'permittedDepositSubAccountIds',
  'permittedInvestmentCashAccountId',
  'status',
  'statusUpdateDate',
  'transactionFromDate',
  'transactionToDate',
];
const ACCOUNT_LABELS = ['accountId', 'accountStatus', 'accountSubType', 'accountType', 'currency', 'productName'];
const BALANCE_LABELS = ['type', 'creditDebitIndicator', 'amount', 'currency', 'datetime'];
const TRANSACTION_LABELS = [
  'accountId',
  'accountNumber',
  'amount',
  'balance',
  'creditDebitIndicator',
  'currency',
  'currencyExchange',
  'datetime',
  'status',
  'transactionDescription',
  'transactionId',
];

/**
 * Anything but an array counts as empty, so the renderers can map over a missing list.
 */
const listIn = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
/**
 * Gives undefined for what isn't a record, which lets calls be nested: with a reply of { data:
 * null }, looking up data and then accounts ends in undefined, and listIn turns that into no rows.
 */
const fieldOf = (record: unknown, name: string) => (isRecord(record) ? record[name] : undefined);

function ConsentDetailItem({ label, value }: { label: string; value: unknown }) {
  // An array gets a line per entry, so an empty one leaves the label alone. Null and undefined
  // become a dash, while 0 and false are printed as they are.
  const lines = Array.isArray(value) ? value : [value ?? '-'];
  return (
    <View>
      <Text type="Label1BoldBlack">{label}</Text>
      {lines.map((line) => (
        <Text key={String(line)} type="Label1LightBlack">
          {String(line)}
        </Text>
      ))}
    </View>
  );
}

const Details = ({ record, labels }: { record: unknown; labels: readonly string[] }) =>
  labels.map((label) => <ConsentDetailItem key={label} label={label} value={fieldOf(record, label)} />);

type Renderer = (props: { reply: unknown }) => React.ReactNode;

const AccountConsentData: Renderer = ({ reply }) => <Details record={reply} labels={CONSENT_LABELS} />;

/**
 * Expects the reply itself to be the list of accounts, unlike the balances, which lie under
 * data.accounts.
 */
const GetAccount: Renderer = ({ reply }) =>
  listIn(reply).map((account) => (
    <View key={String(fieldOf(account, 'accountId'))} style={styles.element}>
      <Details record={account} labels={ACCOUNT_LABELS} />
    </View>
  ));

/**
 * Two levels deep: each account is headed by its id, followed by its balances, which are told
 * apart by their type.
 */
const ConsumerAccountsBalance: Renderer = ({ reply }) =>
  listIn(fieldOf(fieldOf(reply, 'data'), 'accounts')).map((account) => (
    <View key={String(fieldOf(account, 'accountId'))} style={styles.element}>
      <ConsentDetailItem label="accountId" value={fieldOf(account, 'accountId')} />
      {listIn(fieldOf(account, 'balances')).map((balance) => (
        <Details key={String(fieldOf(balance, 'type'))} record={balance} labels={BALANCE_LABELS} />
      ))}
    </View>
  ));

const ConsumerAccountTransaction: Renderer = ({ reply }) =>
  listIn(reply).map((transaction) => (
    <Fragment key={String(fieldOf(transaction, 'transactionId'))}>
      <View style={styles.element}>
        <Details record={transaction} labels={TRANSACTION_LABELS} />
      </View>
      <Divider mx="L" />
    </Fragment>
  ));

/**
 * Typed by method, so a new method without a renderer doesn't compile. Methods that differ just in
 * their filter share one, as their replies have the same shape.
 */
const RENDERERS: Record<IadsApiTestingMethod, Renderer> = {
  CREATE_CONSENT_ID: AccountConsentData,
  GET_ACCOUNT: GetAccount,
  GET_ACCOUNTS_BY_ACCOUNT_ID: GetAccount,
  GET_ACCOUNT_DETAIL_BY_STATUS: GetAccount,
  GET_CONSUMER_ACCOUNTS_BALANCE: ConsumerAccountsBalance,
  GET_CONSUMER_ACCOUNT_BALANCES_BY_ACCOUNT_ID: ConsumerAccountsBalance,
  GET_CONSUMER_ACCOUNT_TRANSACTIONS: ConsumerAccountTransaction,
  GET_CONSUMER_ACCOUNT_TRANSACTIONS_BY_ACCOUNT_ID: ConsumerAccountTransaction,
};

/** The reply of one call, field by field. */
export function IADSPopup({ popup, onClose }: { popup: Popup | undefined; onClose: () => void }) {
  // Visibility follows popup, but title and content follow what this hook hands back, so the text
  // needn't vanish at the moment popup becomes undefined.
  const shown = useLastShown(popup !== undefined, popup);
  // Capitalised because JSX would take a lower-case name for a built-in element. It is undefined
  // while there is nothing to show, which also keeps JSON.parse below from running without data.
  const Reply = shown && RENDERERS[shown.typeName];
  return (
    <ScrollViewDrawer
      isVisible={popup !== undefined}
      title={shown?.typeName}
      onDismiss={onClose}
      scrollViewProps={{ tabIndex: 0 }}
    >
      <View style={styles.reply}>
        <Text type="Label2LightGrey700">{shown?.timeStamp}</Text>
        {Reply && <Reply reply={JSON.parse(shown.modalData)} />}
      </View>
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({
  reply: { gap: Spacings.S, paddingHorizontal: Spacings.L, paddingBottom: Spacings.L },
  element: { gap: Spacings.XS, marginBottom: Spacings.M },
});
