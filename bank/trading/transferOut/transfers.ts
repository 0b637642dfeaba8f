import { randomUUID } from 'node:crypto';
import { type Activity, amend, note, restate } from '../../activities/activities.ts';
import type { ActivityKind } from '../../activities/kinds.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import { quoted, type Wording } from '../../content/DomainContent.ts';
import { printedCount } from '../../documents/printed.ts';
import { refusals } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { StockTransferOutInput, StockTransferOutStatus } from '../../frame/schema.generated.ts';
import { HOUR, later, startOfDay } from '../../frame/time.ts';
import { cashAccountOf } from '../../investments/cash/cashAccount.ts';
import { findInstrument, searchWordsOf } from '../../investments/instruments/catalogue.ts';
import { notify } from '../../notifications/notify.ts';
import { isOwnName } from '../../payments/sameName/sameNameLimit.ts';
import { availableOf, holdingsOf, holdUnits, releaseUnits, removeUnits } from '../holdings/holdings.ts';
import { nextTradingDay } from '../market/calendar.ts';
import { quantityDigitsOf } from '../orders/orderCost.ts';
import { BROKERS } from './brokers.ts';

interface StockTransferOut {
  readonly id: string;
  readonly customerId: string;
  readonly requestId: string;
  status: StockTransferOutStatus;
  readonly settlesAt: string;
  readonly isRejected: boolean;
  readonly stocks: readonly { ric: string; quantity: string; holdId: string; activityId: string }[];
  readonly groupId: string;
  readonly brokerName: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    stockTransfersOut: StockTransferOut[];
  }
}

declare module '../../activities/kinds.ts' {
  interface ActivityKinds {
    ActivityInvestmentStockTransferOutGroup: { brokerName: string };
    ActivityInvestmentStockTransferOutItem: { transferStockItem: { ric: string; quantity: string } };
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    INVEST_TRANSFER_OUT_ENDED: { activityId: string };
  }
}

export const refusalOf = refusals({
  SHARES: ['ERR_INVEST_STO_001', 'The shares are not there any more, or an order has set them aside.'],
  DETAILS: ['ERR_INVEST_STO_002', 'The details of the broker are not valid.'],
  LOT: ['ERR_INVEST_STO_003', 'Only whole board lots can be moved.'],
  OWNER: ['ERR_INVEST_STO_004', 'The account at the other broker is in somebody else’s name.'],
});

const TRADING_DAYS = 3;

/** No broker has such an account: it sends the shares back. */
const UNKNOWN_ACCOUNT = /0000$/;

const PLAIN_TEXT = /^[\s\-+#*A-Za-z0-9\u4E00-\u9EFF]{1,256}$/;

export const transferableOf = (bank: Bank, customerId: string, market: 'HK' | 'US') =>
  holdingsOf(bank, customerId).flatMap(({ ric, available }) => {
    const instrument = findInstrument(ric);
    return instrument?.market === market && available.gt(0) ? [{ instrument, available }] : [];
  });

/** Brokers write a name in English, in Chinese or in both. */
function isInOwnName(bank: Bank, customerId: string, accountName: string): boolean {
  const names = [accountName.replace(/\p{Script=Han}/gu, ''), accountName.replace(/\P{Script=Han}/gu, '')];
  return accountName.trim() !== '' && names.every((name) => !name.trim() || isOwnName(bank, customerId, name));
}

function check(bank: Bank, customerId: string, { exchangeCountryCode, stocks, brokerDetails }: StockTransferOutInput) {
  const { brokerId, accountName, accountNumber } = brokerDetails;
  const broker = BROKERS[exchangeCountryCode].find(({ id }) => id === brokerId);
  if (!broker || ![accountName, accountNumber].every((text) => PLAIN_TEXT.test(text))) throw refusalOf('DETAILS');
  if (!isInOwnName(bank, customerId, accountName)) throw refusalOf('OWNER');
  if (stocks.length === 0 || new Set(stocks.map(({ ric }) => ric)).size < stocks.length) throw refusalOf('SHARES');
  for (const { ric, quantity } of stocks) {
    const instrument = findInstrument(ric);
    const isThere = quantity.gt(0) && availableOf(bank, customerId, ric).gte(quantity);
    if (instrument?.market !== exchangeCountryCode || !isThere) throw refusalOf('SHARES');
    if (quantity.decimalPlaces() > quantityDigitsOf(instrument)) throw refusalOf('SHARES');
    if (exchangeCountryCode === 'HK' && !quantity.mod(instrument.lotSize).isZero()) throw refusalOf('LOT');
  }
  return broker;
}

function describe({ stocks, brokerDetails: { accountNumber } }: StockTransferOutInput, broker: string): Wording {
  const listed = stocks.map(({ ric, quantity }) => ({ ...findInstrument(ric), quantity: printedCount(quantity) }));
  const en = listed.map(({ nameEn, quantity }) => `${quantity} ${nameEn}`).join(', ');
  const zh = listed.map(({ nameEn, nameZh, quantity }) => `${quantity} 股${nameZh || ` ${nameEn}`}`).join('、');
  const account = quoted(accountNumber);
  return {
    en: `Move ${en} to ${broker}, ${account.en}`,
    zh: `將 ${zh}轉至 ${broker}（${account.zh}）`,
  };
}

/** Sets the shares aside, and lists the transfer as one record with an item for each stock. */
export function transferOut(
  bank: Bank,
  customerId: string,
  requestId: string,
  input: StockTransferOutInput,
  confirm: (summary: Wording) => void,
) {
  const broker = check(bank, customerId, input);
  confirm(describe(input, broker.name));
  const from = cashAccountOf(bank, customerId).id;
  const list = (kind: ActivityKind, keywords?: string[]) =>
    note(
      bank,
      { from, to: BankAccounts.markets, unit: input.exchangeCountryCode === 'HK' ? 'HKD' : 'USD', amount: 0 },
      { ...kind, customerId, category: 'InvestStockTrading', movement: 'DEBIT', keywords },
      'PENDING',
    );

  const group = list({ __typename: 'ActivityInvestmentStockTransferOutGroup', brokerName: broker.name });
  const stocks = input.stocks.map(({ ric, quantity }) => {
    const transferStockItem = { ric, quantity: quantity.toFixed() };
    const item = list({ __typename: 'ActivityInvestmentStockTransferOutItem', transferStockItem }, searchWordsOf(ric));
    amend(bank, item, { parentId: group.id });
    const holdId = holdUnits(bank, customerId, ric, quantity);
    return { ric, quantity: quantity.toFixed(), holdId, activityId: item.id };
  });

  const arrival = nextTradingDay(input.exchangeCountryCode, bank.clock.today(), TRADING_DAYS);
  const id = randomUUID();
  bank.state.stockTransfersOut.push({
    id,
    customerId,
    requestId,
    status: 'PENDING',
    settlesAt: later(startOfDay(arrival), 17 * HOUR),
    isRejected: UNKNOWN_ACCOUNT.test(input.brokerDetails.accountNumber),
    stocks,
    groupId: group.id,
    brokerName: broker.name,
  });
  return { id };
}

function end(bank: Bank, transfer: StockTransferOut) {
  const { customerId, isRejected, stocks, groupId, brokerName } = transfer;
  transfer.status = isRejected ? 'REJECTED' : 'COMPLETED';
  for (const { ric, quantity, holdId } of stocks) {
    releaseUnits(bank, holdId);
    if (!isRejected) removeUnits(bank, customerId, ric, quantity, 'TRANSFER_OUT');
  }
  const ids = [groupId, ...stocks.map(({ activityId }) => activityId)];
  const isListed = ({ id }: Activity) => ids.includes(id);
  for (const activity of bank.state.activities.filter(isListed)) restate(bank, activity, transfer.status);
  bank.publish(customerId, 'InvestmentHoldingsUpdatedEvent', {});
  notify(bank, customerId, 'INVEST_TRANSFER_OUT_ENDED', {
    title: { en: 'Stock transfer-out', zh: '轉出股票' },
    body: isRejected
      ? {
          en: `${brokerName} didn’t accept your stocks. They’re back in your investment account.`,
          zh: `${brokerName} 未有接收你的股票，股票已退回你的投資戶口。`,
        }
      : { en: `Your stocks have arrived at ${brokerName}.`, zh: `你的股票已轉至 ${brokerName}。` },
    data: { activityId: groupId },
  });
}

export function* dueTransfersOut(bank: Bank): Iterable<DueWork> {
  for (const transfer of bank.state.stockTransfersOut) {
    if (transfer.status === 'PENDING') yield { at: transfer.settlesAt, run: () => end(bank, transfer) };
  }
}
