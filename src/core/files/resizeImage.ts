import { AppError } from '#/core/errors/AppError';
import { DocumentUploadErrorCodes } from '#/core/errors/codes/DocumentUploadErrors';
import { pickedFiles } from '#/platform/filePicker/pickedFiles';
import { saveAsJpeg } from '#/platform/filePicker/saveAsJpeg';
import { FileErrorCodes } from './FileErrors';
import type { PickedFile } from './PickedFile';
import { removeAtLogout } from './pickedCopies';

const SIDES = [2048, 1280, 900, 640, 400, 200];
const QUALITY = 0.7;

/** The picture as a JPEG of at most `maxKilobytes`, as large as that allows. */
export async function resizeImage(
  image: { uri: string; fileName?: string },
  maxKilobytes: number,
): Promise<PickedFile> {
  const fileName = `${image.fileName?.replace(/\.\w+$/, '') || 'photo'}.jpg`;
  for (const side of SIDES) {
    const uri = await saveAsJpeg(image.uri, side, QUALITY).catch((error: unknown) => {
      throw new AppError(FileErrorCodes.unreadable, { additionalData: { error } });
    });
    removeAtLogout(uri);
    const fileSize = await pickedFiles.sizeOf(uri);
    if (fileSize <= maxKilobytes * 1024) return { uri, fileName, fileSize, type: 'image/jpeg' };
  }
  throw new AppError(DocumentUploadErrorCodes.commonTooLargeFileUpload);
}
