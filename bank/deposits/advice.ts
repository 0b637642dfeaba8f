/*
 * Turns a time deposit and its holder into the bilingual advice document, as a title, label and
 * value pairs, and notes. It only formats figures already on the deposit and calculates no
 * interest itself.
 */
import { Decimal } from 'decimal.js';
import type { Customer } from '../customer/customer.ts';
import { holderFact, printedAmount, printedMoney } from '../documents/printed.ts';
import type { BankDocument } from '../documents/writePdf.ts';
import type { RenewalStrategy, TimeDeposit } from './timeDeposits.ts';

/**
 * Keyed by the whole RenewalStrategy type, so a new strategy doesn't compile until it has its
 * wording here.
 */
const AT_MATURITY: Record<RenewalStrategy, string> = {
  NO_RENEWAL: 'Paid to the main account 存入主要戶口',
  RENEW_PRINCIPAL: 'Principal renews 本金續期',
  RENEW_PRINCIPAL_WITH_INTERESTS: 'Principal and interest renew 本息續期',
};

/**
 * An id that begins '3fa85f64-' gives 'TD3FA85F64'.
 */
export const referenceNumberOf = ({ id }: Pick<TimeDeposit, 'id'>) => `TD${id.slice(0, 8).toUpperCase()}`;

/**
 * The rate is held as a fraction and multiplied as a Decimal: 0.07 prints as 7%, where plain
 * numbers would give 7.000000000000001. The miles row is left out when there is no reward.
 */
export function adviceOf(customer: Customer, deposit: TimeDeposit): BankDocument {
  const { currencyCode, tenor, zephyrReward } = deposit;
  const reward: BankDocument['facts'] = zephyrReward ? [['Miles 里數', printedAmount(zephyrReward, 'ZEPHYR')]] : [];
  return {
    title: 'Time deposit advice 定期存款通知書',
    facts: [
      holderFact(customer),
      ['Reference number 參考編號', referenceNumberOf(deposit)],
      ['Principal 本金', printedMoney(deposit.principalAmount, currencyCode)],
      ['Term 存款期', deposit.tenorUnit === 'DAY' ? `${tenor}-day ${tenor} 日` : `${tenor}-month ${tenor} 個月`],
      ['Start date 起息日', deposit.startDay],
      ['Maturity date 到期日', deposit.maturityDay],
      ['Interest rate p.a. 年利率', `${Decimal.mul(deposit.interestRate, 100)}%`],
      ['Interest 利息', printedMoney(deposit.interestAmount, currencyCode)],
      ...reward,
      ['At maturity 到期指示', AT_MATURITY[deposit.renewalStrategy]],
    ],
    notes: [
      'If you close this deposit early, you earn nothing on it and pay a fee.',
      '如提早結束此存款，你不會獲得任何回報，並須繳付費用。',
    ],
  };
}
