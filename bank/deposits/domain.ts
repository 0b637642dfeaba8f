/*
 * Gathers what deposits contribute to the bank, from schema and resolvers to seed data, published
 * content, due work and default texts, into one Domain object.
 */
import { setting } from '../content/texts.ts';
import type { Domain } from '../frame/domain.ts';
import { content } from './content.ts';
import { dueEnrolments } from './ramplet.ts';
import { resolvers } from './resolvers.ts';
import { seed } from './seed.ts';
import { dueTimeDeposits } from './timeDeposits.ts';

export const deposits: Domain = {
  name: 'deposits',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  resolvers,
  content,
  // Time deposits and enrolments are listed together, deposits first. Work missing from this list
  // wouldn't be reported as due by this domain.
  dueWork: (bank) => [...dueTimeDeposits(bank), ...dueEnrolments(bank)],
  texts: {
    'accounts.timeDeposit.openingV2.init.denomination': setting('HKD'),
    'accounts.timeDeposit.openingV2.init.rewardType': setting('CASH'),
    'accounts.timeDeposit.openingV2.init.tenor': setting('3|MONTH'),
    'accounts.timeDeposit.openingV2.depositAmount.initPrincipal': setting('10000'),
    'accounts.timeDeposit.tenor.countUnit.day': { en: '{count}-day', zh: '{count} 日' },
    'accounts.timeDeposit.tenor.countUnit.month': { en: '{count}-month', zh: '{count} 個月' },
  },
};
