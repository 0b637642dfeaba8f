import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { test } from 'node:test';
import { CAST, type CastName } from '../../customer/cast.ts';
import { unbindDevice } from '../../identity/credentials.ts';
import { startTestBank, type TestBank, temporaryStateFile } from '../../testing/startTestBank.ts';

const START =
  'mutation ($input: StartChatConversationInput!) { startChatConversation(input: $input) { sid chatThreadId } }';
const PAGE = 'query ($input: ChatMessagesInput!) { chatMessages(input: $input) { nextMessageId messages { text } } }';
const LINK = 'query ($input: DownloadFileInput!) { getDownloadFilePresignedUrl(input: $input) { downloadUrl } }';
const RATE = 'mutation ($input: SubmitConversationSurveyInput!) { submitConversationCustomerSurvey(input: $input) }';
const FORM = `mutation ($input: ChatFileUploadInput!) {
  generatePresignFileUploadMetaData(input: $input) { uploadId uploadLink uploadFormParameters }
}`;

async function chatAs(testBank: TestBank, name: CastName) {
  const api = testBank.as(name);
  const { sid, chatThreadId } = (await api.read(START, { input: { topic: 'cards' } })).startChatConversation;
  const { url, ticket } = JSON.parse(Buffer.from((await api.read('{ chatToken }')).chatToken, 'base64').toString());

  async function post(name: string, fields: object) {
    const body = JSON.stringify({ ticket, sid, ...fields });
    return JSON.parse(await (await fetch(`${url}/${name}`, { method: 'POST', body })).text());
  }
  const send = async (fields: object) => (await post('send', fields)).error;

  function requestForm(fileSize: number, fileMd5 = '') {
    const file = { fileName: 'bill.pdf', fileType: 'application/pdf', fileSize, fileMd5 };
    const input = { customerId: CAST[name].id, chatThreadId, chatChannelId: sid, chatMessageId: 'm', file };
    return api.send(FORM, { input });
  }

  async function upload(content: string): Promise<string> {
    const { data } = await requestForm(content.length, createHash('md5').update(content).digest('hex'));
    const form = data.generatePresignFileUploadMetaData;
    const body = new FormData();
    for (const [key, value] of Object.entries(form.uploadFormParameters)) body.append(key, String(value));
    body.append('file', new Blob([content]));
    await fetch(form.uploadLink, { method: 'POST', body });
    return form.uploadId;
  }

  return { api, sid, chatThreadId, post, send, requestForm, upload };
}

test('a conversation, its files and its survey belong to one customer', async (t) => {
  const testBank = await startTestBank(t);
  const [ben, carmen] = [await chatAs(testBank, 'ben'), await chatAs(testBank, 'carmen')];
  const uploadId = await ben.upload('%PDF-1.7 private');
  assert.equal(await ben.send({ id: 'a', uploadId }), undefined);

  assert.equal(await carmen.send({ id: 'b', text: 'Hello', sid: ben.sid }), 'Not Found');
  assert.equal(await carmen.send({ id: 'c', uploadId }), 'Refused');
  const link = (name: CastName) => ({ conversationType: 'CHAT', uploadId, customerId: CAST[name].id });
  const attempts: [string, object][] = [
    [PAGE, { chatThreadId: ben.chatThreadId }],
    [START, { topic: 'cards', chatThreadId: ben.chatThreadId }],
    [LINK, link('ben')],
    [LINK, link('carmen')],
    [RATE, { method: 'Chat', conversationSid: ben.sid, answers: [] }],
  ];
  for (const [query, input] of attempts) assert.equal(await carmen.api.errorCode(query, { input }), 'FORBIDDEN', query);

  const { downloadUrl } = (await ben.api.read(LINK, { input: link('ben') })).getDownloadFilePresignedUrl;
  assert.equal(await (await fetch(downloadUrl)).text(), '%PDF-1.7 private');
  await testBank.practice.advanceClock({ minutes: 11 });
  assert.equal((await fetch(downloadUrl)).status, 403);
  assert.equal(await ben.send({ id: 'd', text: 'Hello' }), 'Token expired');
});

test('whoever has the former phone can’t go on with the chat that was open on it', async (t) => {
  const testBank = await startTestBank(t);
  const ben = await chatAs(testBank, 'ben');
  assert.equal(await ben.send({ id: 'a', text: 'Hello' }), undefined);
  unbindDevice(testBank.bank, CAST.ben.id, 'boundElsewhere');
  assert.equal(await ben.send({ id: 'b', text: 'It’s me' }), 'Token expired');
  assert.equal((await ben.post('watch', { cursor: 0 })).error, 'Token expired');
});

test('a message counts once, a file is judged by its content, and one conversation is open at a time', async (t) => {
  const ben = await chatAs(await startTestBank(t), 'ben');
  await ben.send({ id: 'a', text: 'Hello' });
  await ben.send({ id: 'a', text: 'Hello' });
  assert.equal(await ben.send({ id: 'b', uploadId: await ben.upload('<script>') }), 'Refused');

  const { messages } = (await ben.api.read(PAGE, { input: {} })).chatMessages;
  assert.equal(messages.filter(({ text }: { text: string }) => text === 'Hello').length, 1);
  assert.equal(await ben.api.errorCode(START, { input: { topic: 'others' } }), 'ERR_CHAT_HAS_ONGOING_CHAT');
});

test('a conversation in which nobody has written gives way to the next, and leaves nothing', async (t) => {
  const testBank = await startTestBank(t);
  const first = await chatAs(testBank, 'ben');
  const news = first.post('watch', { cursor: 1, typist: null });
  const second = await chatAs(testBank, 'ben');
  assert.equal((await news).isOpen, false);
  assert.equal(await first.send({ id: 'a', text: 'Hello' }), 'Not Found');
  assert.equal(await second.send({ id: 'a', text: 'Hello' }), undefined);
  const LIST = '{ getConversationChatList(input: { pageSize: 9 }) { conversations { channelSid } } }';
  const { conversations } = (await second.api.read(LIST)).getConversationChatList;
  assert.deepEqual(conversations, [{ channelSid: second.sid }]);
});

test('files lie beside the state, outlive a restart and go with a reset', async (t) => {
  const stateFile = temporaryStateFile(t);
  const before = await startTestBank(t, { stateFile });
  const ben = await chatAs(before, 'ben');
  const uploadId = await ben.upload(`%PDF-1.7 ${'x'.repeat(1000)}`);
  assert.equal(await ben.send({ id: 'a', uploadId }), undefined);
  await before.close();
  assert.doesNotMatch(readFileSync(stateFile, 'utf8'), /x{50}|(eHh4){10}/);

  const { as, practice } = await startTestBank(t, { stateFile });
  const input = { conversationType: 'CHAT', uploadId, customerId: CAST.ben.id };
  const { downloadUrl } = (await as('ben').read(LINK, { input })).getDownloadFilePresignedUrl;
  assert.match(await (await fetch(downloadUrl)).text(), /^%PDF-1.7 x{1000}$/);
  await practice.reset();
  assert.deepEqual(readdirSync(dirname(stateFile)), ['state.json']);
});

test('the room for files is each customer’s own, and forms that were never used give it back', async (t) => {
  const testBank = await startTestBank(t);
  const [ben, carmen] = [await chatAs(testBank, 'ben'), await chatAs(testBank, 'carmen')];
  const size = 5 * 1024 * 1024;
  const countForms = async ({ requestForm }: typeof ben) => {
    for (let count = 0; count < 50; count++) if ((await requestForm(size)).error) return count;
    return 50;
  };
  assert.ok((await ben.requestForm(-(2 ** 30))).error);
  assert.equal(await countForms(ben), 20);
  assert.equal(await countForms(carmen), 20);
  await testBank.practice.advanceClock({ minutes: 16 });
  assert.equal(await countForms(ben), 20);
});
