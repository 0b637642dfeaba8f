import { Decimal } from 'decimal.js';
import type { Wording } from '../../content/DomainContent.ts';
import { fullNameOf } from '../../customer/customer.ts';
import { printedAmount, printedMoney } from '../../documents/printed.ts';
import type { BankDocument, Table } from '../../documents/writePdf.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { planNameOf } from '../plans.ts';
import { type Policy, policiesOf } from '../policies.ts';
import { rebateEarned } from '../premiums.ts';
import { CLAIMS_EMAIL } from './insurerLetter.ts';
import { addressLineOf, wasIssued } from './policyFacts.ts';

type Content = Omit<BankDocument, 'title'>;

const inBoth = ({ en, zh }: Wording) => `${en} ${zh}`;

const FREQUENCIES = { MONTHLY: 'a month 每月', YEARLY: 'a year 每年', ONCE: 'once 一次性' };
const REGIONS = { ASIA: 'Asia 亞洲', WORLDWIDE: 'Worldwide 全球' };

const headOf = (bank: Bank, policy: Policy): BankDocument['facts'] => [
  ['Policy number 保單編號', policy.id],
  ['Policyholder 保單持有人', fullNameOf(bank, policy.customerId)],
  ['Plan 計劃', inBoth(planNameOf(policy))],
  ['Insurer 承保公司', 'Ostrel Insurance (Hong Kong) Limited'],
];

function coverOf(policy: Policy): Content {
  if (policy.productId === 'HOME') {
    return { facts: [['Insured address 受保地址', addressLineOf(policy.details.insuredAddress)]] };
  }
  if (policy.productId !== 'TRAVEL') {
    return { facts: [['Sum insured 保額', printedMoney(policy.details.sumInsured, 'HKD')]] };
  }
  const { region, insuredPersons, addOns } = policy.details;
  const travellers: Table = {
    title: 'Insured persons 受保人',
    columns: [
      { heading: 'Name 姓名', share: 2 },
      { heading: 'Date of birth 出生日期', share: 1 },
    ],
    rows: insuredPersons.map(({ fullName, dateOfBirth }) => [fullName, dateOfBirth]),
  };
  const extras: Table = {
    title: 'Add-ons 附加保障',
    columns: [
      { heading: 'Name 名稱', share: 1 },
      { heading: 'Cover 保障', share: 2 },
    ],
    rows: addOns.map(({ name, description }) => [inBoth(name), inBoth(description)]),
  };
  return {
    facts: [['Destinations 目的地', REGIONS[region]]],
    tables: addOns.length > 0 ? [travellers, extras] : [travellers],
  };
}

function scheduleOf(bank: Bank, policy: Policy): Content {
  const { facts, tables } = coverOf(policy);
  return {
    facts: [
      ...headOf(bank, policy),
      ['Period of cover 保障期', `${policy.startDay} – ${policy.endDay}`],
      ['Premium with levy 保費連徵費', `${printedMoney(policy.premium, 'HKD')} ${FREQUENCIES[policy.frequency]}`],
      ['Renews by itself 自動續保', policy.renews ? 'Yes 是' : 'No 否'],
      ...facts,
    ],
    tables,
    notes: [
      `Read this schedule together with the policy wording. To claim without the app, also for somebody who has died, email ${CLAIMS_EMAIL}.`,
      `本承保表須與保單條款一併閱讀。如無法使用應用程式，或代已故人士索償，請電郵至 ${CLAIMS_EMAIL}。`,
    ],
  };
}

function receiptOf(bank: Bank, policy: Policy): Content {
  const paid = policy.premiums.filter(({ status }) => status === 'PAID');
  const premiums: Table = {
    title: 'Premiums received 已收保費',
    columns: [
      { heading: 'Due date 到期日', share: 1 },
      { heading: 'Amount 金額 (HKD)', share: 1, align: 'right' },
    ],
    rows: paid.map(({ day, amount }) => [day, printedAmount(amount, 'HKD')]),
    total: ['Total 總額', printedAmount(Decimal.sum(0, ...paid.map(({ amount }) => amount)), 'HKD')],
  };
  const rebate = rebateEarned(policy);
  return {
    facts: [
      ...headOf(bank, policy),
      ...(new Decimal(rebate).isZero()
        ? []
        : [['Welcome rebate paid to you 已付迎新回贈', printedMoney(rebate, 'HKD')] as const]),
    ],
    tables: [premiums],
    notes:
      policy.status === 'CANCELED_FROM_INCEPTION'
        ? [
            'The policy was cancelled as if it had never begun, and these premiums were refunded.',
            '保單由生效日起視為取消，以上保費已全數退還。',
          ]
        : ['Premiums include the levy of the Insurance Authority.', '保費已包括保險業監管局徵費。'],
  };
}

const KINDS = [
  { kind: 'schedule', name: { en: 'Policy schedule', zh: '承保表' }, contentOf: scheduleOf },
  { kind: 'receipt', name: { en: 'Premium receipt', zh: '保費收據' }, contentOf: receiptOf },
];

export const documentsOf = (bank: Bank, policy: Policy) =>
  (wasIssued(policy) ? KINDS : []).map(({ kind, name, contentOf }) => ({
    documentId: `${policy.id}/${kind}`,
    name,
    describe: (): BankDocument => ({ title: inBoth(name), ...contentOf(bank, policy) }),
  }));

/** The key is only ever compared with those of the customer's own documents. */
export function ownDocument(bank: Bank, customerId: string, key: string): BankDocument {
  const found = policiesOf(bank, customerId)
    .flatMap((policy) => documentsOf(bank, policy))
    .find(({ documentId }) => documentId === key);
  if (!found) throw forbidden('document');
  return found.describe();
}
