import { randomUUID } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { createUploadForm, type FileInput, findUpload } from '../../base/uploads.ts';
import { writePdf } from '../../documents/writePdf.ts';
import { forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context, DueWork, HttpRoute } from '../../frame/domain.ts';
import { later, MINUTE } from '../../frame/time.ts';
import { SAMPLE_PDF, SAMPLE_PHOTO } from './samples.ts';
import { type Attachment, type Thread, threadsOf } from './threads.ts';

interface ChatDetails {
  readonly chatMessageId: string;
  readonly chatChannelId: string;
  readonly chatThreadId: string;
}

interface ChatUpload {
  readonly uploadId: string;
  readonly customerId: string;
  readonly chatDetails: ChatDetails;
  /** Null until the file has arrived and been checked. */
  status: 'FILE_READY' | 'FILE_INVALID' | null;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    chatFiles: { uploads: ChatUpload[]; links: { key: string; uploadId: string; expiresAt: string }[] };
  }
}

declare module '../../frame/events.ts' {
  interface EventPayloads {
    FileUploadCompletedEvent: {
      conversationType: 'CHAT';
      uploadId: string;
      uploadStatus: 'FILE_READY' | 'FILE_INVALID';
      fileType: string;
      filename: string;
      chatDetails: ChatDetails;
    };
  }
}

const FILES_PATH = '/chat/files/';
const LINK_LIFETIME = 10 * MINUTE;
const MAX_FILE_SIZE = 5 * 1024 * 1024;
/** Of one customer, in all conversations. */
const MAX_SPACE = 100 * 1024 * 1024;
/** Longer than the app waits. */
const LATE_CHECK = 2 * MINUTE;

/** How a file of each accepted type begins, in hexadecimal. */
const SIGNATURES = new Map([
  ['image/jpeg', 'ffd8ff'],
  ['image/jpg', 'ffd8ff'],
  ['image/png', '89504e47'],
  ['image/gif', '47494638'],
  ['application/pdf', '25504446'],
]);

const writeSamplePdf = () =>
  writePdf({
    title: 'Using your card abroad 海外用卡須知',
    facts: [
      ['Before you leave 出發前', 'Check your overseas limits 查看海外限額'],
      ['At the till 付款時', 'Pay in the local currency 選擇以當地貨幣付款'],
      ['If it is lost 如遺失', 'Lock it in the app at once 立即在應用程式內鎖卡'],
    ],
  });

/** What their files take, and those that may still arrive. */
function spaceOf(bank: Bank, customerId: string): number {
  const now = bank.clock.now().toISOString();
  const kept = bank.state.chatFiles.uploads.filter(
    (upload) => upload.customerId === customerId && upload.status !== 'FILE_INVALID',
  );
  return kept
    .map(({ uploadId }) => findUpload(bank, uploadId))
    .reduce((total, file) => total + (file && (file.receivedAt || file.expiresAt > now) ? file.fileSize : 0), 0);
}

export function createChatUpload(context: Context, thread: Thread, chatMessageId: string, file: FileInput) {
  if (!SIGNATURES.has(file.fileType)) throw invalidInput('Only pictures and PDF documents can be sent.');
  if (file.fileSize > MAX_FILE_SIZE) throw invalidInput('The file is too large.');
  if (spaceOf(context.bank, thread.customerId) + file.fileSize > MAX_SPACE) {
    throw invalidInput('There is no room for more files.');
  }
  const form = createUploadForm(context, file, { keepsBytes: true });
  context.bank.state.chatFiles.uploads.push({
    uploadId: form.uploadId,
    customerId: thread.customerId,
    chatDetails: { chatMessageId, chatChannelId: thread.sid, chatThreadId: thread.id },
    status: null,
  });
  return form;
}

const isNamed = (fileName: string, word: string) => fileName.replace(/\.\w+$/, '').toLowerCase() === word;

/** A file named "virus" is refused, one named "late" is checked late, and one named "lost" never. */
export function* dueChecks(bank: Bank): Iterable<DueWork> {
  for (const chatUpload of bank.state.chatFiles.uploads) {
    const upload = chatUpload.status ? undefined : findUpload(bank, chatUpload.uploadId);
    if (!upload?.receivedAt || isNamed(upload.fileName, 'lost')) continue;
    const { fileName, fileType } = upload;
    yield {
      at: later(new Date(upload.receivedAt), isNamed(fileName, 'late') ? LATE_CHECK : 0),
      run() {
        const isSound = upload.start?.startsWith(SIGNATURES.get(fileType) ?? '-') && !isNamed(fileName, 'virus');
        chatUpload.status = isSound ? 'FILE_READY' : 'FILE_INVALID';
        if (!isSound) bank.files.remove(upload.id);
        bank.publish(chatUpload.customerId, 'FileUploadCompletedEvent', {
          conversationType: 'CHAT',
          uploadId: upload.id,
          uploadStatus: chatUpload.status,
          fileType,
          filename: fileName,
          chatDetails: chatUpload.chatDetails,
        });
      },
    };
  }
}

/** A file that this customer uploaded, and that has passed the checks. */
export function findReadyAttachment(bank: Bank, customerId: string, uploadId: unknown): Attachment | undefined {
  const chatUpload = bank.state.chatFiles.uploads.find((candidate) => candidate.uploadId === uploadId);
  const upload = findUpload(bank, uploadId);
  if (!upload || chatUpload?.status !== 'FILE_READY' || chatUpload.customerId !== customerId) return undefined;
  return { uploadId: upload.id, uploadStatus: 'FILE_READY', fileName: upload.fileName, fileType: upload.fileType };
}

export function createDownloadLink({ bank, origin }: Context, customerId: string, uploadId: string): string {
  const messages = threadsOf(bank, customerId).flatMap((thread) => thread.messages);
  if (!messages.some(({ attachment }) => attachment?.uploadId === uploadId)) throw forbidden('file');

  const now = bank.clock.now();
  const link = { key: randomUUID(), uploadId, expiresAt: later(now, LINK_LIFETIME) };
  const { chatFiles } = bank.state;
  chatFiles.links = [...chatFiles.links.filter(({ expiresAt }) => expiresAt > now.toISOString()), link];
  return origin + FILES_PATH + link.key;
}

export async function serveAttachment(bank: Bank, uploadId: unknown): Promise<Response> {
  const serve = (bytes: Buffer, type: string) =>
    new Response(new Uint8Array(bytes), { headers: { 'content-type': type, 'x-content-type-options': 'nosniff' } });

  if (uploadId === SAMPLE_PDF.uploadId)
    return serve(Buffer.from(await writeSamplePdf(), 'base64'), SAMPLE_PDF.fileType);
  if (uploadId === SAMPLE_PHOTO.uploadId) {
    return serve(await readFile(new URL('../../content/static/landing.png', import.meta.url)), SAMPLE_PHOTO.fileType);
  }
  const upload = findUpload(bank, uploadId);
  const bytes = upload && (await bank.files.read(upload.id));
  if (!bytes) return new Response('The link is unknown or has run out.', { status: 403 });
  return serve(bytes, upload.fileType);
}

export const downloadRoute: HttpRoute = {
  method: 'GET',
  path: `${FILES_PATH}*`,
  handle(request, bank) {
    const key = new URL(request.url).pathname.slice(FILES_PATH.length);
    const now = bank.clock.now().toISOString();
    const link = bank.state.chatFiles.links.find((candidate) => candidate.key === key && candidate.expiresAt > now);
    return serveAttachment(bank, link?.uploadId);
  },
};
