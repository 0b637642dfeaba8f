import { FileUploadService } from '#/core/device/FileUploadService';
import { pickedFiles } from '#/platform/filePicker/pickedFiles';
import { pickers } from '#/platform/filePicker/pickers';
import type { Choice } from '#/platform/filePicker/types';
import { FileSource } from './PickedFile';
import { removePickedCopies } from './pickedCopies';
import { pickFile } from './pickFile';
import { uploadFile } from './uploadFile';

jest.mock('#/platform/filePicker/pickers', () => ({ pickers: { documents: jest.fn() } }));

const mockStored = new Map<string, string>();
jest.mock('#/platform/storage/fastStore', () => ({
  createFastStore: () => ({
    get: (key: string) => mockStored.get(key) ?? null,
    set: (key: string, value: string) => mockStored.set(key, value),
  }),
}));

const RULES = { types: ['image/jpeg', 'image/heic', 'application/pdf'], maxBytes: 1000 };
const uri = 'file:///cache/100%25.PDF';

function pick(choice: Choice, size: number) {
  jest.mocked(pickers.documents).mockResolvedValue(choice);
  jest.spyOn(pickedFiles, 'sizeOf').mockResolvedValue(size);
  return pickFile(FileSource.Documents, RULES);
}

test.each([
  [{ uri }, { fileName: 'file.pdf', type: 'application/pdf' }],
  [
    { uri: 'blob:1', name: 'me.jpg', type: 'image/jpg' },
    { fileName: 'me.jpg', type: 'image/jpeg' },
  ],
  [
    { uri: 'blob:1', name: 'me.heic', type: 'image/heif' },
    { fileName: 'me.heic', type: 'image/heic' },
  ],
])('%j gets a name, a type and its size', async (choice, expected) => {
  expect(await pick(choice, 1000)).toEqual({ uri: choice.uri, fileSize: 1000, ...expected });
});

test.each([
  [{ uri }, 0, 'ERR_APP_FILE_UNREADABLE'],
  [{ uri }, 1001, 'ERR_UPLOAD_TOO_LARGE'],
  [{ uri, name: 'run.exe' }, 10, 'ERR_APP_FILE_WRONG_TYPE'],
])('%j of %d bytes is refused, and its copy still goes at the logout', async (choice, size, errorCode) => {
  const remove = jest.spyOn(pickedFiles, 'remove').mockResolvedValue();
  await expect(pick(choice, size)).rejects.toMatchObject({ errorCode });

  await removePickedCopies();
  expect(remove.mock.calls.map(([removed]) => removed)).toContain(uri);
});

test('a copy that was left when the app was closed goes in the next run', async () => {
  await pick({ uri }, 1000);
  jest.resetModules();
  const nextRun = { ...(await import('./pickedCopies')), ...(await import('#/platform/filePicker/pickedFiles')) };
  const remove = jest.spyOn(nextRun.pickedFiles, 'remove').mockResolvedValue();

  await nextRun.removePickedCopies();
  await nextRun.removePickedCopies();
  expect(remove.mock.calls.filter(([removed]) => removed === uri)).toHaveLength(1);
});

test('an upload announces the file, sends the fields before it, and fails without an address', async () => {
  const file = { uri, fileName: 'payslip.pdf', fileSize: 10, type: 'application/pdf' };
  jest.spyOn(pickedFiles, 'md5Of').mockResolvedValue('abc');
  const append = jest.spyOn(FormData.prototype, 'append').mockReturnValue();
  const post = jest.spyOn(FileUploadService, 'uploadDataToS3').mockResolvedValue();
  const requestForm = jest.fn(async () => ({
    uploadLink: 'https://store',
    uploadFormParameters: { key: 1, Policy: 2 },
  }));

  await uploadFile(file, requestForm);
  expect(requestForm).toHaveBeenCalledWith({
    fileName: 'payslip.pdf',
    fileSize: 10,
    fileType: file.type,
    fileMd5: 'abc',
  });
  expect(append.mock.calls.map(([field]) => field)).toEqual(['key', 'Policy', 'file']);

  await expect(uploadFile(file, async () => ({ uploadLink: null }))).rejects.toThrow();
  expect(post).toHaveBeenCalledTimes(1);
});
