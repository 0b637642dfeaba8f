import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import { applicationsOf, findApplication, isLive, submitApplication, terminate } from '../personal/applications.ts';
import { obstaclesSince } from '../personal/eligibility.ts';
import { draftOf, KIND } from './drafts.ts';
import { linesOf, payOutConsolidation } from './lines.ts';
import { makeOffer } from './offers.ts';
import { dueSteps, remindOfDraft, requestDocuments, stageOf } from './progress.ts';
import { resolvers } from './resolvers.ts';
import { seed, seedDraft, seedLines } from './seed.ts';

const liveOf = (bank: Bank, customerId: string) =>
  applicationsOf(bank, customerId).find((application) => application.loanType === KIND && isLive(application));

function approve(bank: Bank, customerId: string) {
  if (linesOf(bank, customerId).length === 0) seedLines(bank, customerId);
  const application = liveOf(bank, customerId) ?? seedDraft(bank, customerId, '100000');
  if (application.status === 'DRAFT') submitApplication(bank, application);
  if (!application.offer) makeOffer(bank, application);
}

function moveOn(bank: Bank, customerId: string) {
  const draft = draftOf(bank, customerId);
  if (draft) return remindOfDraft(bank, draft);
  const application = liveOf(bank, customerId);
  if (!application) return;
  if (stageOf(bank, application) === 'SUBMITTED') requestDocuments(bank, application);
  else approve(bank, customerId);
}

export const consolidation: Domain = {
  name: 'consolidation',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  resolvers,
  dueWork: dueSteps,
  loanKinds: { BALANCE_CONSOLIDATION: { payOut: payOutConsolidation } },
  onLoanDocumentsAccepted: {
    BALANCE_CONSOLIDATION(bank, applicationId) {
      const application = findApplication(bank, applicationId);
      if (!application || !isLive(application) || application.offer) return;
      [application.barredBy] = obstaclesSince(bank, application);
      if (application.barredBy) terminate(bank, application, 'REJECTED_BY_CREDIT_RISK');
      else makeOffer(bank, application);
    },
  },
  scenarios: [
    {
      name: 'consolidation-next',
      group: 'Loans',
      description: 'Sends the next push of a debt consolidation: finish the draft, upload documents, see the offer.',
      apply: (bank, { id }) => moveOn(bank, id),
    },
    {
      name: 'consolidation-approved',
      group: 'Loans',
      description: 'Makes the offer of a debt consolidation. Without an application: 80,000 of 100,000 asked for.',
      apply: (bank, { id }) => approve(bank, id),
    },
    {
      name: 'consolidation-rejected',
      group: 'Loans',
      description: 'Turns the application for a debt consolidation down.',
      apply(bank, { id }) {
        const application = liveOf(bank, id);
        if (application) terminate(bank, application, 'REJECTED_BY_CREDIT_RISK');
      },
    },
  ],
};
