import { mainAccountOf } from '../accounts/accounts.ts';
import { CAST } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import type { Domain } from '../frame/domain.ts';
import type { BillScheduleInput } from '../frame/schema.generated.ts';
import { addDays, addMonths } from '../frame/time.ts';
import { listedBills } from './billNumbers.ts';
import { addBillRule, billRulesOf, billRulesOn, dueBillRules, removeBillRule } from './billRules.ts';
import type { BillAddress } from './merchants.ts';
import { dueBillPayments } from './payBill.ts';
import { resolvers } from './resolvers.ts';
import { saveBill } from './savedBills.ts';

const POWER = { merchantNo: '9101', billAccount: '44021187350' };
const BROADBAND = { merchantNo: '9105', billTypeCode: '01', billAccount: '80553176' };
const ESTATE = { merchantNo: '9109', billAccount: 'B2F18C' };

function seed(bank: Bank) {
  Object.assign(bank.state, { savedBills: [], confirmedBills: [], billPayments: [], billRules: [], billRequests: {} });
  const customerId = CAST.ada.id;
  saveBill(bank, customerId, { ...POWER, nickname: 'Electricity' });
  saveBill(bank, customerId, { ...BROADBAND, nickname: 'Home internet' });
  saveBill(bank, customerId, { ...ESTATE, nickname: 'Management fee' });

  const fromAccountId = mainAccountOf(bank, customerId).id;
  const inDays = (days: number) => addDays(bank.clock.today(), days);
  const plan = (address: BillAddress, amount: string, schedule: BillScheduleInput) =>
    addBillRule(bank, { ...address, customerId, fromAccountId, amount, currency: 'HKD' }, schedule);

  plan({ merchantNo: '9106', billAccount: '72093318' }, '286', { startDate: inDays(1) });
  plan(BROADBAND, '198', { startDate: inDays(6), frequency: 'MONTHLY' });
  plan(ESTATE, '1650', { startDate: inDays(9), frequency: 'MONTHLY', endDate: addMonths(inDays(9), 11) });
  plan({ merchantNo: '9107', billAccount: 'D204418' }, '50', { startDate: inDays(11), frequency: 'WEEKLY' });
  plan({ merchantNo: '9104', billAccount: '31877265' }, '164.5', { startDate: inDays(15) });
  plan({ merchantNo: '9110', billAccount: 'EP558120' }, '2400', { startDate: inDays(45), frequency: 'YEARLY' });
  plan({ merchantNo: '9103', billTypeCode: '01', billAccount: '61102938471' }, '6210', { startDate: inDays(80) });
}

export const bills: Domain = {
  name: 'bills',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  resolvers,
  closure: {
    close(bank, customerId) {
      for (const { id } of billRulesOf(bank, customerId)) removeBillRule(bank, id);
    },
  },
  dependents: billRulesOn,
  listedNames: listedBills,
  dueWork: (bank) => [...dueBillPayments(bank), ...dueBillRules(bank)],
};
