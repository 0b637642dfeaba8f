import type { Scenario } from '../frame/domain.ts';
import { addDays, addMonths } from '../frame/time.ts';
import { accidentTerms } from './accident/accidentCover.ts';
import { HAZARDOUS_SECTORS } from './eligibility.ts';
import { enterGrace } from './lifecycle.ts';
import { type InsurerNotice, policiesOf } from './policies.ts';
import { payBack } from './premiums.ts';
import { homeTerms, seedPolicy } from './seed.ts';

const group = 'Insurance';

const decision = (name: string, description: string, outcome: 'REVIEW' | 'REJECT'): Scenario => ({
  name,
  group,
  description,
  apply(bank, { id }) {
    bank.state.insurance.nextDecisions[id] = outcome;
  },
});

const noticeSwitch = (name: string, description: string, notice: InsurerNotice): Scenario => ({
  name,
  group,
  description,
  apply({ state: { insurance } }) {
    const others = insurance.notices.filter((raised) => raised !== notice);
    insurance.notices = insurance.notices.includes(notice) ? others : [...others, notice];
  },
});

export const scenarios: readonly Scenario[] = [
  decision('application-in-review', 'The insurer reviews the next application for an hour.', 'REVIEW'),
  decision('application-refused', 'The insurer rejects the next application.', 'REJECT'),
  noticeSwitch('typhoon-alert', 'Raises or lowers the typhoon notice, for everybody.', 'typhoon-alert'),
  noticeSwitch('insurer-maintenance', 'Stops or resumes applications, for everybody.', 'ostrel-maintenance'),
  {
    name: 'premium-failed',
    group,
    description: 'The latest premium of an accident policy has failed. It is tried again tomorrow.',
    apply(bank, { id }) {
      const startDay = addMonths(addDays(bank.clock.today(), -1), -2);
      const policy =
        policiesOf(bank, id, 'PERSONAL_ACCIDENT').find(({ status }) => status === 'IN_FORCE') ??
        seedPolicy(bank, id, accidentTerms('B2', startDay, false));
      const latest = policy.premiums.findLast(({ status }) => status === 'PAID');
      if (latest) {
        if (latest.paidFrom) payBack(bank, policy, latest.amount, latest);
        Object.assign(latest, { status: 'FAILED', paidFrom: undefined, paidAt: undefined, paymentId: undefined });
      }
      enterGrace(bank, policy);
    },
  },
  {
    name: 'one-policy',
    group,
    description: 'The customer holds a home policy and no other.',
    apply(bank, { id }) {
      const { insurance } = bank.state;
      insurance.policies = insurance.policies.filter(({ customerId }) => customerId !== id);
      seedPolicy(bank, id, homeTerms(addDays(bank.clock.today(), -30), 'B'));
    },
  },
  {
    name: 'hazardous-occupation',
    group,
    description: 'The customer works in construction, which accident cover leaves out.',
    apply(_, customer) {
      const [sector] = HAZARDOUS_SECTORS;
      customer.occupation = { ...customer.occupation, status: 'EMPLOYED', sector, subtype: undefined };
    },
  },
];
