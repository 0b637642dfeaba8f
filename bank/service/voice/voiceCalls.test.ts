import assert from 'node:assert/strict';
import { test } from 'node:test';
import { CAST } from '../../customer/cast.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { CONTACT_CENTRE } from './voiceCalls.ts';

const post = (url: string, body: object) => fetch(url, { method: 'POST', body: JSON.stringify(body) });
const decode = (token: string) => JSON.parse(Buffer.from(token, 'base64url').toString());

test('a voice token places one call, in its holder’s name, which the automatic agent takes', async (t) => {
  const { as, practice } = await startTestBank(t);
  const { url, ticket } = decode((await as('ada').read('{ twilioVoiceToken { token } }')).twilioVoiceToken.token);
  const dial = (CustomerId: string) => post(`${url}/dial`, { ticket, To: CONTACT_CENTRE, CustomerId });

  assert.equal((await dial(CAST.ben.id)).status, 403);
  const { callSid, key } = JSON.parse(await (await dial(CAST.ada.id)).text());
  assert.equal((await dial(CAST.ada.id)).status, 403);

  await practice.advanceClock({ seconds: 5 });
  await post(`${url}/stay`, { key });
  const agent = `{ voiceConversation(callSid: "${callSid}") { agentName } }`;
  assert.match((await as('ada').read(agent)).voiceConversation.agentName, /practice agent/);
  assert.ok((await as('ben').send(agent)).error);
});

test('an identity case is open for its customer and its member of staff, for 15 minutes', async (t) => {
  const { as, practice } = await startTestBank(t);
  const isOpen = async (customer: 'ada' | 'ben', staff: string) =>
    (await as(customer).read(`{ videoCase(staffIdentifier: "${staff}") { isOpen } }`)).videoCase.isOpen;
  await practice.desk.openCase('ada');

  assert.deepEqual(
    [await isOpen('ada', 'mandy.lau'), await isOpen('ada', 'x'), await isOpen('ben', 'mandy.lau')],
    [true, false, false],
  );
  await practice.advanceClock({ minutes: 15 });
  assert.equal(await isOpen('ada', 'mandy.lau'), false);
});
