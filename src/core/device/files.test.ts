/*
 * Checks the file helpers by what they leave behind: the tests put files under `/caches`, call a
 * helper and then look at which paths still exist. The name helpers are checked as plain text, and
 * the upload's error handling with a request class that answers at once. As the folder is removed
 * after each test, none sees the files of another.
 */
import { removePickedCopies } from '#/core/files/pickedCopies';
import { files } from '#/platform/files/files';
import { renderHookWithApp } from '#testing/renderWithApp';
import { cleanupAllCachedPdfs } from './cachedPdfFiles';
import { createTempPdfFileFromBase64 } from './createTempPdfFileFromBase64';
import { FileUploadService } from './FileUploadService';
import { getShortenFileNameFromPath } from './fileNames';
import { findFilepath } from './findFilepath';
import { renameTempFile } from './renameTempFile';
import { safeFileName } from './safeFileName';
import { usePurgeCachedPdfFiles } from './usePurgeCachedPdfFiles';

// The helpers import this same module, so they work on the files that the tests write.
jest.mock('#/platform/files/files', () => jest.requireActual('#/platform/files/files.web'));

/**
 * One byte will do, since these tests look at names and places, not at contents.
 */
async function write(...paths: string[]) {
  for (const path of paths) await files.write(path, new Uint8Array([1]), 'application/pdf');
}

afterEach(() => files.remove('/caches'));

// The character U+202E reverses what follows on screen, so that `fdp.exe` would read as `exe.pdf`;
// it becomes an underscore. The last name is cut to 60 characters, but keeps its extension.
test.each([
  ['../../etc/passwd', 'etc_passwd'],
  ['結單 2026/01.pdf', '結單 2026_01.pdf'],
  ['invoice\u202Efdp.exe', 'invoice_fdp.exe'],
  [' .. ', 'file'],
  [`${'長'.repeat(200)}.pdf`, `${'長'.repeat(60)}.pdf`],
])('%j is stored as %j', (text, name) => expect(safeFileName(text)).toBe(name));

// The base name ends at the first dot and the extension starts after the last, so `.final`
// vanishes. `abc` is shorter than five characters, so both slices return it whole.
test.each([
  ['/a.b/statement2024march.final.pdf', 'state...march.pdf'],
  ['/a/abc.png', 'abc...abc.png'],
])('%s is shown as %s', (path, shown) => expect(getShortenFileNameFromPath(path)).toBe(shown));

// The cases are the file's present name, a name in use and a free one.
test.each(['old.png', 'taken.png', 'free.png'])(
  'renaming old.png to %s keeps the file until the logout',
  async (name) => {
    await write('/caches/old.png', '/caches/taken.png');
    expect(await renameTempFile('/caches/old.png', name)).toBe(`/caches/${name}`);
    expect(await files.exists(`/caches/${name}`)).toBe(true);
    // The file goes only if its new path is known as a picked copy, so this shows that the
    // renaming carries that over.
    await removePickedCopies();
    expect(await files.exists(`/caches/${name}`)).toBe(false);
  },
);

test('a search goes on after a folder that lacks the file, and takes no folder for it', async () => {
  // The first folder is itself called `a.pdf` and holds only another file, so the search must
  // enter it, find nothing and move on.
  await write('/caches/a.pdf/other.pdf', '/caches/second/a.pdf');
  expect(await findFilepath('/caches', 'a.pdf')).toBe('/caches/second/a.pdf');
  expect(await findFilepath('/caches', 'b.pdf')).toBeUndefined();
});

test('documents of one name do not replace each other, and none outlives the clean-up', async () => {
  await createTempPdfFileFromBase64('JVBERg==', '../Statement');
  await createTempPdfFileFromBase64('JVBERg==', '../Statement');
  // One folder for each document, as both have the same file name.
  expect(await files.list('/caches/pdf')).toHaveLength(2);
  // This one is not in the registry, so only the removal of the whole PDF folder can delete it.
  await write('/caches/pdf/of-a-former-path/Statement.pdf');

  await cleanupAllCachedPdfs();
  expect(await files.exists('/caches')).toBe(false);
});

test('a document that could be written only in part is deleted', async () => {
  // Holds the real method, so that the replacement can write the file before it fails.
  const writeAll = files.write;
  jest.spyOn(files, 'write').mockImplementationOnce(async (...file) => {
    await writeAll(...file);
    throw new Error('The disk is full');
  });
  await expect(createTempPdfFileFromBase64('JVBERg==', 'Statement')).rejects.toThrow('The disk is full');
  expect(await files.exists('/caches')).toBe(false);
});

test('a screen that closes deletes its own documents only', async () => {
  await write('/caches/mine.pdf', '/caches/other.pdf');
  const { result, unmount } = await renderHookWithApp(usePurgeCachedPdfFiles);
  // Only this path is made known to the hook, so `other.pdf` must survive the unmount.
  await result.current.addCachedPdfOnLoadComplete(3, '/caches/mine.pdf');

  await unmount();
  expect(await files.list('/caches')).toEqual([{ name: 'other.pdf', isFile: true }]);
});

// `toThrow` looks for a part of the message, so the start of the generic code is enough. The last
// row has no storage code and gets the general error.
test.each([
  [204, '', undefined],
  [302, '', undefined],
  [400, '<Error><Code>EntityTooSmall</Code></Error>', 'ERR_APP_FILE_UPLOAD_ENTITY_TOO_SMALL'],
  [403, '<Error><Code>EntityTooLarge</Code></Error>', 'ERR_APP_FILE_UPLOAD_GENERIC'],
  [0, '', 'XHR request failed with status: 0'],
])('an upload answered %i %s fails with %s', async (status, responseText, failure) => {
  // Declared inside the test so that its fields take the values of the row.
  class Request {
    status = status;
    responseText = responseText;
    onloadend = () => {};
    open() {}
    /**
     * Looks the handler up when called, since `postForm` replaces it after the construction.
     */
    send = () => this.onloadend();
  }
  Object.assign(globalThis, { XMLHttpRequest: Request });

  const upload = FileUploadService.uploadDataToS3(new FormData(), 'https://storage.example');
  await (failure ? expect(upload).rejects.toThrow(failure) : upload);
});
