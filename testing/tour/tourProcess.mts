// The tour's tables read the bank's records, so they run beside it, outside Jest.
import { createPracticeClient } from '../../bank/practice/client.ts';
import { startBank } from '../../bank/server.ts';
import { answerWalletQuestions } from '../../e2e/support/answerWalletQuestions.ts';
import { readLegs } from '../../e2e/tour/legs.ts';

const legs = await readLegs();

if (process.send) {
  const { url, bank } = await startBank({ port: 0 });
  const practice = createPracticeClient(url);

  async function prepare(title: unknown) {
    const leg = legs.find((candidate) => candidate.title === title);
    if (!leg) throw new Error(`There is no leg "${title}".`);
    await practice.clearFaults();
    await practice.reset();
    answerWalletQuestions(bank);
    const phone = leg.from === 'welcome' ? undefined : await practice.bindPhone(leg.customer);
    return { phone, visits: await leg.prepare({ bank, practice, url }) };
  }

  process.on('message', async (title) => {
    process.send?.(await prepare(title).catch((error: Error) => ({ failure: error.stack })));
  });
  process.on('disconnect', () => process.exit());
  process.send({ url });
} else {
  console.log(JSON.stringify(legs));
}
