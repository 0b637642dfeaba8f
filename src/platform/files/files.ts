import { Directory, File, Paths } from 'expo-file-system';
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import type { Files } from './types';

declare global {
  interface FormData {
    /** On a phone a form takes a file by its address, and reads it while it is sent. */
    append(name: string, file: { uri: string; name: string; type: string }): void;
  }
}

const uriOf = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`;
const pathOf = (folder: Directory) => decodeURIComponent(folder.uri).replace(/^file:\/\/|\/$/g, '');

export const files: Files = {
  get cachesFolder() {
    return pathOf(Paths.cache);
  },
  get documentsFolder() {
    return pathOf(Paths.document);
  },
  addressOf: (path) => (IS_ANDROID ? `file://${path}` : path),
  async write(path, bytes) {
    const file = new File(uriOf(path));
    file.create({ intermediates: true, overwrite: true });
    await file.write(bytes);
    return file.uri;
  },
  exists: async (path) => Paths.info(uriOf(path)).exists,
  async remove(path) {
    const { exists, isDirectory } = Paths.info(uriOf(path));
    if (exists) (isDirectory ? new Directory(uriOf(path)) : new File(uriOf(path))).delete();
  },
  move: async (from, to) => new File(uriOf(from)).move(new File(uriOf(to))),
  list: async (folder) =>
    new Directory(uriOf(folder)).list().map((entry) => ({ name: entry.name, isFile: entry instanceof File })),
  appendToForm: (form, field, file) => form.append(field, file),
};
