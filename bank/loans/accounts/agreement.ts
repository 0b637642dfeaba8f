import { Decimal } from 'decimal.js';
import type { Customer } from '../../customer/customer.ts';
import { holderFact, printedAmount, printedMoney } from '../../documents/printed.ts';
import type { BankDocument, Table } from '../../documents/writePdf.ts';
import { dayOf } from '../../frame/time.ts';
import { costOfRepayingEarly } from '../pricing/costOfRepayingEarly.ts';
import type { Pricing } from '../pricing/priceLoan.ts';
import type { ScheduledInstalment } from '../pricing/schedule.ts';
import type { Loan } from './loans.ts';

const percent = (rate: string) => `${Decimal.mul(rate, 100)}%`;
const figure = (heading: string) => ({ heading, share: 3, align: 'right' }) as const;

export const referenceNumberOf = ({ id }: Pick<Loan, 'id'>) => `LN${id.slice(0, 8).toUpperCase()}`;

export const pricingFacts = (principal: Decimal.Value, pricing: Pricing): BankDocument['facts'] => [
  ['Loan amount 貸款額', printedMoney(principal, 'HKD')],
  ['Instalments 還款期數', String(pricing.tenor)],
  ['Monthly flat rate 每月平息', percent(pricing.interestRate)],
  ['APR 實際年利率', percent(pricing.apr)],
  ['One-time fee 一次性手續費', printedMoney(pricing.initialFee, 'HKD')],
  ['Total repayment 總還款額', printedMoney(pricing.totalRepaymentAmount, 'HKD')],
];

export const scheduleTable = (instalments: readonly (ScheduledInstalment & { dueAt: string })[]): Table => ({
  title: 'Repayment schedule 還款表',
  columns: [
    { heading: 'No. 期', share: 2 },
    { heading: 'Date 日期', share: 3 },
    figure('Principal 本金'),
    figure('Cost 息費'),
    figure('Total 還款額'),
    figure('Left 餘下本金'),
  ],
  rows: instalments.map(({ number, dueAt, principal, interest, fee, total, remainingPrincipal }) => [
    String(number),
    dayOf(dueAt),
    ...[principal, Decimal.add(interest, fee), total, remainingPrincipal].map((value) => printedAmount(value, 'HKD')),
  ]),
});

export function agreementOf(customer: Customer, loan: Loan): BankDocument {
  const cost = costOfRepayingEarly(loan.kind);
  return {
    title: 'Loan confirmation 貸款確認書',
    facts: [
      holderFact(customer),
      ['Reference number 參考編號', referenceNumberOf(loan)],
      ...pricingFacts(loan.principal, loan.pricing),
    ],
    tables: [scheduleTable(loan.instalments)],
    notes: [`To repay early, you pay ${cost.en}.`, `如提早還款，你須繳付${cost.zh}。`],
  };
}
