import { uuid } from '#/platform/crypto/random';
import { files } from '#/platform/files/files';

export type Avatar = { avatarId: string; path: string };
export type PickedImage = { uri: string };

export const GOAL_AVATAR_FOLDER_PATH = `${files.documentsFolder}/goalAvatars`;

/** A photo chosen on this phone. It wins over the one that the bank holds. */
const OWN_PREFIX = 'own-';

/** Ids also come from server events, and must never lead out of the folder. */
function folderOf(accountId: string): string {
  if (!/^[\w-]+$/.test(accountId)) throw new Error('This is no account id.');
  return `${GOAL_AVATAR_FOLDER_PATH}/${accountId}`;
}

/** Another photo gets another name, or an image on screen would keep the old one. */
const idOfBankPhoto = (address: string) => `bank-${address.replace(/\W+/g, '-').slice(-100)}`;
const removalMarkOf = (address: string) => `removed-${idOfBankPhoto(address)}`;

async function listNames(folder: string): Promise<string[]> {
  return (await files.exists(folder)) ? (await files.list(folder)).map(({ name }) => name) : [];
}

async function savePhoto(address: string, path: string): Promise<void> {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`The photo could not be read (${response.status}).`);
  await files.write(path, new Uint8Array(await response.arrayBuffer()), 'image/jpeg');
}

const downloads = new Map<string, Promise<void>>();

/** A goal may stand on several screens at once; they share one download. */
function downloadOnce(address: string, path: string): Promise<void> {
  const download = downloads.get(path) ?? savePhoto(address, path).finally(() => downloads.delete(path));
  downloads.set(path, download);
  return download;
}

/** `avatar` is the address of the photo that the bank holds; it is fetched once and then kept on the phone. */
export async function getAvatar(accountId: string, avatar?: string | null): Promise<Avatar | undefined> {
  const folder = folderOf(accountId);
  const names = await listNames(folder);

  const own = names.find((name) => name.startsWith(OWN_PREFIX));
  if (own) return { avatarId: own, path: `${folder}/${own}` };
  if (!avatar || names.includes(removalMarkOf(avatar))) return undefined;

  const avatarId = idOfBankPhoto(avatar);
  const path = `${folder}/${avatarId}`;
  if (!names.includes(avatarId)) await downloadOnce(avatar, path);
  return { avatarId, path };
}

export async function postAvatar(accountId: string, image: PickedImage): Promise<{ avatarId: string }> {
  const folder = folderOf(accountId);
  const previous = await listNames(folder);
  const avatarId = OWN_PREFIX + uuid();

  await savePhoto(image.uri, `${folder}/${avatarId}`);
  await Promise.all(previous.map((name) => files.remove(`${folder}/${name}`)));
  return { avatarId };
}

/** Leaves a mark, so that the bank's photo does not come back in place of the removed one. */
export async function deleteAvatar(accountId: string, avatar?: string | null): Promise<void> {
  await deleteAvatarLocally(accountId);
  if (avatar) await files.write(`${folderOf(accountId)}/${removalMarkOf(avatar)}`, new Uint8Array(), 'text/plain');
}

export async function deleteAvatarLocally(accountId: string): Promise<void> {
  await files.remove(folderOf(accountId));
}

export function deleteGoalAvatarsFolder(): Promise<void> {
  return files.remove(GOAL_AVATAR_FOLDER_PATH);
}
