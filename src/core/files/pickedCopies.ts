import { pickedFiles } from '#/platform/filePicker/pickedFiles';
import { createFastStore } from '#/platform/storage/fastStore';

// The addresses are stored, so that a copy also goes when the app was closed before the logout.
const registry = createFastStore('pickedCopies');

const readUris = (): string[] => JSON.parse(registry.get('uris') ?? '[]');
const writeUris = (uris: string[]) => registry.set('uris', JSON.stringify([...new Set(uris)]));

/** The pickers leave a copy of each file with the app. A customer's documents must not outlast the login there. */
export const removeAtLogout = (uri: string) => writeUris([...readUris(), uri]);

/** What could not be removed stays registered for the next time. */
export async function removePickedCopies(): Promise<void> {
  const uris = readUris();
  await Promise.all(uris.map(pickedFiles.remove));
  writeUris(readUris().filter((uri) => !uris.includes(uri)));
}
