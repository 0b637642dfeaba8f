import { files } from '#/platform/files/files';

/** The first file of that name in the folder or below it, depth first. */
export async function findFilepath(folder: string, name: string): Promise<string | undefined> {
  for (const entry of await files.list(folder)) {
    const path = `${folder}/${entry.name}`;
    if (entry.isFile && entry.name === name) return path;
    const found = entry.isFile ? undefined : await findFilepath(path, name);
    if (found) return found;
  }
  return undefined;
}
