/*
 * Visits all hubs, changes a credit limit, an offer and a card behind the page's back, and visits
 * them again. Staleness is judged only after the second round, so answers may be renewed as late
 * as when their page opens.
 */
import { expect } from '@playwright/test';
import { changeCreditLimit, ownCreditAccount } from '../../bank/credit/creditAccounts.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { HUBS, visit } from '../bench/hubs.ts';
import { journey } from '../support/phone.ts';
import { watchAnswers } from '../support/staleAnswers.ts';

journey(
  'a limit, a card and an offer change, and each page that opens afterwards is right',
  { customer: 'ada', pushes: true },
  async ({ page, bank, practice }) => {
    const findStale = await watchAnswers(page);
    for (const hub of HUBS) await visit(page, hub);

    const line = ownCreditAccount(bank, CAST.ada.id);
    changeCreditLimit(bank, line, Number(line.creditLimit) - 1000);
    await practice.scenario('ada', 'loan-offered');
    await practice.scenario('ada', 'card-renewed');

    for (const hub of HUBS) await visit(page, hub);
    await expect.poll(findStale).toEqual([]);
  },
);
