import { pickedFiles } from '#/platform/filePicker/pickedFiles';

const copies = new Set<string>();

/** The pickers leave a copy of each file with the app. A customer's documents must not outlast the login there. */
export const removeAtLogout = (uri: string) => void copies.add(uri);

export async function removePickedCopies(): Promise<void> {
  const uris = [...copies];
  copies.clear();
  await Promise.all(uris.map(pickedFiles.remove));
}
