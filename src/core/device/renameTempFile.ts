import { removeAtLogout } from '#/core/files/pickedCopies';
import { files } from '#/platform/files/files';
import { safeFileName } from './safeFileName';

/** Renames within the folder, in place of any file of that name, until the logout. Resolves with the new path. */
export async function renameTempFile(path: string, newName: string): Promise<string> {
  const newPath = path.slice(0, path.lastIndexOf('/') + 1) + safeFileName(newName);
  removeAtLogout(newPath);
  if (newPath === path) return path;
  await files.remove(newPath);
  await files.move(path, newPath);
  return newPath;
}
