import { pickedFiles } from '#/platform/filePicker/pickedFiles';
import { files } from '#/platform/files/files';
import { createFastStore } from '#/platform/storage/fastStore';

// The addresses are stored, so that a copy also goes when the app was closed before the logout.
const registry = createFastStore('pickedCopies');

const readUris = (): string[] => JSON.parse(registry.get('uris') ?? '[]');
const writeUris = (uris: string[]) => registry.set('uris', JSON.stringify([...new Set(uris)]));

/**
 * The pickers leave a copy of each file with the app, and sharing leaves pictures of receipts and codes. None may
 * outlast the login. Takes a picker's address or a path.
 */
export const removeAtLogout = (uri: string) => writeUris([...readUris(), uri]);

/** What could not be removed stays registered for the next time. */
export async function removePickedCopies(): Promise<void> {
  const uris = readUris();
  await Promise.all(uris.map((uri) => (uri.startsWith('/') ? files : pickedFiles).remove(uri)));
  writeUris(readUris().filter((uri) => !uris.includes(uri)));
}
