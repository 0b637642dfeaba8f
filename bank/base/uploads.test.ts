/*
 * Sends uploads over HTTP as a client would: it asks for a form, lets each case rearrange or alter
 * the fields, posts them and compares the outcome. That outcome is the code in the XML answer or,
 * where there is none, the HTTP status. Every case starts from a fresh form, so none depends on
 * what an earlier one left behind.
 */
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { test } from 'node:test';
import { HOUR } from '../frame/time.ts';
import { startTestBank, type TestBank } from '../testing/startTestBank.ts';
import { createUploadForm, findUpload } from './uploads.ts';

/**
 * Pairs rather than an object, because the order of the fields is part of what is tested.
 */
type Fields = [string, string | Blob][];

// Not valid as text, so that a digest over anything but the bytes differs.
const BYTES = [0xff, 0xd8, 0x00, 0x80];
const file = (bytes = BYTES): Fields[number] => ['file', new Blob([new Uint8Array(bytes)])];

/**
 * `arrange` gets the form's fields in the order given and returns what is sent. The reversed bytes
 * are still four, so they pass the size checks and fail at the digest. Policy is the last field,
 * so `slice(0, -1)` swaps its value and leaves the order right.
 */
const CASES: [name: string, outcome: string, arrange: (fields: Fields) => Fields][] = [
  ['the announced file', '204', (fields) => [...fields, file()]],
  ['an empty file', 'EntityTooSmall', (fields) => [...fields, file([])]],
  ['a larger file', 'EntityTooLarge', (fields) => [...fields, file([...BYTES, 1])]],
  ['other bytes', 'BadDigest', (fields) => [...fields, file(BYTES.toReversed())]],
  ['the file first', 'InvalidArgument', (fields) => [file(), ...fields]],
  ['fields in another order', 'InvalidArgument', (fields) => [...fields.toReversed(), file()]],
  ['a forged policy', 'AccessDenied', (fields) => [...fields.slice(0, -1), ['Policy', 'x'], file()]],
];

const announceTo = ({ bank, url }: TestBank, fileName = 'photo.jpg', options = {}) =>
  createUploadForm(
    { bank, origin: url, session: null, requestId: null },
    {
      fileName,
      fileType: 'image/jpeg',
      fileSize: BYTES.length,
      fileMd5: createHash('md5').update(new Uint8Array(BYTES)).digest('base64'),
    },
    options,
  );

async function upload(form: ReturnType<typeof announceTo>, arrange: (fields: Fields) => Fields) {
  const body = new FormData();
  for (const [key, value] of arrange(Object.entries(form.uploadFormParameters))) body.append(key, value);
  const response = await fetch(form.uploadLink, { method: 'POST', body });
  // An accepted upload is answered without a body, so the pattern finds nothing and the status is
  // returned as '204'.
  return /<Code>(\w+)</.exec(await response.text())?.[1] ?? String(response.status);
}

test('an upload is taken only as it was announced', async (t) => {
  const setting = await startTestBank(t);
  const { bank } = setting;
  const announce = () => announceTo(setting);

  for (const [name, outcome, arrange] of CASES) {
    const form = announce();
    assert.equal(await upload(form, arrange), outcome, name);
    // The answer alone proves little: a refused file must also leave `receivedAt` null.
    assert.equal(findUpload(bank, form.uploadId)?.receivedAt !== null, outcome === '204', name);
  }

  const staleForm = announce();
  // Well past the 15 minutes that a form lasts, so even the right file is now refused.
  bank.clock.advance(HOUR);
  assert.equal(await upload(staleForm, (fields) => [...fields, file()]), 'AccessDenied');
});

test('however many forms somebody asks for, little of their files is kept with the state', async (t) => {
  const setting = await startTestBank(t);
  assert.throws(() => announceTo(setting, 'a'.repeat(20_000)), /too long/);
  for (const form of [1, 2, 3].map(() => announceTo(setting, 'selfie', { keepsText: true }))) {
    assert.equal(await upload(form, (fields) => [...fields, file()]), '204');
  }
  // All three were announced without a session, so they count as the same customer's, and each
  // text that arrives displaces the one before.
  assert.equal(setting.bank.state.uploads.filter(({ text }) => text).length, 1);
});
