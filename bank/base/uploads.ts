/*
 * Takes in files in two steps. First `createUploadForm` records what is announced and hands out
 * the fields to send; then `receive` finds that record by its key and accepts the file only if
 * fields, size and digest all agree with it. The records in the bank's state link the two steps. A
 * record stays as it was until the last check has passed, so after a refusal the same form can be
 * used again while it lasts.
 */
import { createHash, randomUUID } from 'node:crypto';
import { invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, HttpRoute } from '../frame/domain.ts';
import { later, MINUTE } from '../frame/time.ts';

export interface FileInput {
  fileName: string;
  fileType: string;
  fileSize: number;
  fileMd5: string;
}

/** The bank checks what arrives and remembers that it did; the bytes are kept only on request. */
interface Upload extends FileInput {
  readonly id: string;
  /**
   * Null when the form was asked for without a session.
   */
  readonly customerId: string | null;
  /**
   * Random for each form and expected back unchanged, so the upload's id alone isn't enough to
   * send a file.
   */
  readonly policy: string;
  readonly expiresAt: string;
  receivedAt: string | null;
  /** For the few small files that the bank has to read. */
  readonly keepsText: boolean;
  /**
   * `receive` clears it from the customer's other uploads when it stores a new one.
   */
  text?: string;
  /** For the files that are downloaded again. */
  readonly keepsBytes: boolean;
  /** How such a file begins, in hexadecimal. */
  start?: string;
}

declare module '../frame/domain.ts' {
  interface BankState {
    uploads: Upload[];
  }
}

const UPLOAD_PATH = '/uploads';
const FORM_LIFETIME = 15 * MINUTE;
/**
 * In bytes, 20,971,520. A file of exactly that size is still allowed.
 */
const MAX_FILE_SIZE = 20 * 1024 * 1024;
/** Of a file's name, type and digest. They are kept, and anybody may ask for a form. */
const MAX_TEXT_LENGTH = 255;

/**
 * Used both to hand out the form and to check it. The order of the properties matters, since
 * `receive` compares the names as a sequence.
 */
const fieldsOf = (upload: Upload) => ({
  key: upload.id,
  'Content-Type': upload.fileType,
  'Content-MD5': upload.fileMd5,
  Policy: upload.policy,
});

/** Answers with an `UploadForm`. */
export function createUploadForm(
  { bank, session, origin }: Context,
  file: FileInput,
  { keepsText = false, keepsBytes = false } = {},
) {
  if (file.fileSize > MAX_FILE_SIZE) throw invalidInput('The file is too large.');
  if ([file.fileName, file.fileType, file.fileMd5].some((text) => text.length > MAX_TEXT_LENGTH)) {
    throw invalidInput('The file’s name is too long.');
  }
  if (file.fileSize < 0) throw invalidInput('No file is smaller than nothing.');
  const upload: Upload = {
    ...file,
    id: randomUUID(),
    customerId: session?.customerId ?? null,
    policy: randomUUID(),
    expiresAt: later(bank.clock.now(), FORM_LIFETIME),
    receivedAt: null,
    keepsText,
    keepsBytes,
  };
  bank.state.uploads.push(upload);

  const fields = fieldsOf(upload);
  // The same fields go out twice, as an object and as a list of pairs, both in the order in which
  // they must be sent.
  return {
    uploadId: upload.id,
    documentUploadId: upload.id,
    uploadLink: origin + UPLOAD_PATH,
    uploadFormParameters: fields,
    formData: Object.entries(fields).map(([key, value]) => ({ key, value })),
  };
}

/**
 * The id may come straight from a form field, which can be missing or even a file. Nothing is
 * found then, and nothing thrown.
 */
export const findUpload = (bank: Bank, id: unknown) => bank.state.uploads.find((upload) => upload.id === id);

/**
 * Code and message go into the XML as they are, so they must not contain `<` or `&`.
 */
function refuse(code: string, message: string, status = 400): Response {
  const error = `<Error><Code>${code}</Code><Message>${message}</Message></Error>`;
  return new Response(`<?xml version="1.0" encoding="UTF-8"?>${error}`, {
    status,
    headers: { 'content-type': 'application/xml' },
  });
}

async function receive(request: Request, bank: Bank): Promise<Response> {
  // A body that can't be parsed rejects the promise. As null it leads to a proper refusal instead
  // of an uncaught error.
  const form = await request.formData().catch(() => null);
  if (!form) return refuse('MalformedPOSTRequest', 'The body is not a form.');

  // As ISO text, because `expiresAt` is compared with it as a string. A form is still good at the
  // very moment it expires, and refused from the next millisecond.
  const now = bank.clock.now().toISOString();
  const upload = findUpload(bank, form.get('key'));
  if (!upload || upload.expiresAt < now) {
    return refuse('AccessDenied', 'The form is unknown or has run out.', 403);
  }
  const fields = fieldsOf(upload);
  const file = form.get('file');
  // The names must read `key,Content-Type,Content-MD5,Policy,file`. Since `keys()` gives one name
  // per entry, this also turns away missing, extra and repeated fields.
  const isInOrder = [...form.keys()].join() === [...Object.keys(fields), 'file'].join();
  if (!isInOrder || !(file instanceof Blob)) {
    return refuse('InvalidArgument', 'Send the fields in the order given, and the file last.');
  }
  if (Object.entries(fields).some(([name, value]) => form.get(name) !== value)) {
    return refuse('AccessDenied', 'A field differs from the form.', 403);
  }
  // Zero needs its own test: if 0 was announced, an empty file isn't smaller than that and would
  // otherwise get through.
  if (file.size === 0 || file.size < upload.fileSize) {
    return refuse('EntityTooSmall', 'The file is empty or smaller than announced.');
  }
  if (file.size > upload.fileSize) {
    return refuse('EntityTooLarge', 'The file is larger than announced.');
  }
  const md5 = createHash('md5')
    .update(await file.bytes())
    .digest();
  // The digest may have been announced in either spelling, 24 characters of base64 or 32 of
  // lower-case hexadecimal.
  if (![md5.toString('base64'), md5.toString('hex')].includes(upload.fileMd5)) {
    return refuse('BadDigest', 'The file does not match its MD5.');
  }

  // Sent again, it may have been judged and removed meanwhile.
  if (upload.keepsBytes && !upload.receivedAt) {
    const bytes = Buffer.from(await file.bytes());
    // Awaited before `receivedAt` is set, so if the write fails the upload doesn't count as
    // received.
    await bank.files.write(upload.id, bytes);
    // The first eight bytes at most: ff d8 00 80 becomes `ffd80080`, and a longer file gives 16
    // digits.
    upload.start = bytes.toString('hex', 0, 8);
  }
  upload.receivedAt = now;
  if (upload.keepsText) {
    // Read before the loop, so that no other request can come between clearing the old texts and
    // storing the new one. The loop clears this upload's text too, which is why it is set
    // afterwards.
    const text = await file.text();
    // Only the customer's last one is still to be read.
    for (const earlier of bank.state.uploads) if (earlier.customerId === upload.customerId) earlier.text = undefined;
    upload.text = text;
  }
  return new Response(null, { status: 204 });
}

export const uploadRoute: HttpRoute = { method: 'POST', path: UPLOAD_PATH, handle: receive };
