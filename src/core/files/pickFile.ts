import { fixFileType } from '#/core/device/fileNames';
import { AppError } from '#/core/errors/AppError';
import { DocumentUploadErrorCodes } from '#/core/errors/codes/DocumentUploadErrors';
import { pickedFiles } from '#/platform/filePicker/pickedFiles';
import { pickers } from '#/platform/filePicker/pickers';
import type { Choice } from '#/platform/filePicker/types';
import { FileErrorCodes } from './FileErrors';
import type { FileRules, FileSource, PickedFile } from './PickedFile';
import { removeAtLogout } from './pickedCopies';

const TYPES = new Map([
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['png', 'image/png'],
  ['heic', 'image/heic'],
  ['heif', 'image/heic'],
  ['pdf', 'application/pdf'],
]);

/** Computers know the photos of an iPhone by either type. */
const toKnownType = (type: string) => (type === 'image/heif' ? 'image/heic' : fixFileType(type));

const extensionOf = (name: string) => /\.(\w+)$/.exec(name)?.[1]?.toLowerCase() ?? '';

/** Settles what the picker left open. The size is read from the file, since a picker may give that of the original. */
async function describe({ uri, name, type: givenType }: Choice): Promise<PickedFile> {
  const type = toKnownType(givenType || TYPES.get(extensionOf(name || uri)) || 'application/octet-stream');
  const [extension] = [...TYPES].find(([, known]) => known === type) ?? [];
  const fileName = name || (extension ? `file.${extension}` : 'file');
  return { uri, fileName, type, fileSize: await pickedFiles.sizeOf(uri) };
}

function check({ type, fileSize }: PickedFile, { types, maxBytes = Infinity, tooLargeCode }: FileRules) {
  if (fileSize === 0) throw new AppError(FileErrorCodes.unreadable);
  if (types && !types.includes(type)) throw new AppError(FileErrorCodes.wrongType);
  if (fileSize > maxBytes) throw new AppError(tooLargeCode ?? DocumentUploadErrorCodes.commonTooLargeFileUpload);
}

/** Nothing when the customer cancels. A file against the rules raises an `AppError` that has an alert. */
export async function pickFile(source: FileSource, rules: FileRules = {}): Promise<PickedFile | undefined> {
  const choice = await pickers[source](rules.types);
  if (!choice) return undefined;
  removeAtLogout(choice.uri);
  const file = await describe(choice);
  check(file, rules);
  return file;
}
