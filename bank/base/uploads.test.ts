import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { test } from 'node:test';
import { HOUR } from '../frame/time.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { createUploadForm, findUpload } from './uploads.ts';

type Fields = [string, string | Blob][];

// Not valid as text, so that a digest over anything but the bytes differs.
const BYTES = [0xff, 0xd8, 0x00, 0x80];
const file = (bytes = BYTES): Fields[number] => ['file', new Blob([new Uint8Array(bytes)])];

const CASES: [name: string, outcome: string, arrange: (fields: Fields) => Fields][] = [
  ['the announced file', '204', (fields) => [...fields, file()]],
  ['an empty file', 'EntityTooSmall', (fields) => [...fields, file([])]],
  ['a larger file', 'EntityTooLarge', (fields) => [...fields, file([...BYTES, 1])]],
  ['other bytes', 'BadDigest', (fields) => [...fields, file(BYTES.toReversed())]],
  ['the file first', 'InvalidArgument', (fields) => [file(), ...fields]],
  ['fields in another order', 'InvalidArgument', (fields) => [...fields.toReversed(), file()]],
  ['a forged policy', 'AccessDenied', (fields) => [...fields.slice(0, -1), ['Policy', 'x'], file()]],
];

test('an upload is taken only as it was announced', async (t) => {
  const { bank, url } = await startTestBank(t);
  const announce = () =>
    createUploadForm(
      { bank, origin: url, session: null, requestId: null },
      {
        fileName: 'photo.jpg',
        fileType: 'image/jpeg',
        fileSize: BYTES.length,
        fileMd5: createHash('md5').update(new Uint8Array(BYTES)).digest('base64'),
      },
    );

  async function upload(form: ReturnType<typeof announce>, arrange: (fields: Fields) => Fields) {
    const body = new FormData();
    for (const [key, value] of arrange(Object.entries(form.uploadFormParameters))) body.append(key, value);
    const response = await fetch(form.uploadLink, { method: 'POST', body });
    return /<Code>(\w+)</.exec(await response.text())?.[1] ?? String(response.status);
  }

  for (const [name, outcome, arrange] of CASES) {
    const form = announce();
    assert.equal(await upload(form, arrange), outcome, name);
    assert.equal(findUpload(bank, form.uploadId)?.receivedAt !== null, outcome === '204', name);
  }

  const staleForm = announce();
  bank.clock.advance(HOUR);
  assert.equal(await upload(staleForm, (fields) => [...fields, file()]), 'AccessDenied');
});
