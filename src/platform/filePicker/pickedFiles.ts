import { File } from 'expo-file-system';
import type { PickedFiles } from './types';

/** The system's pickers say when they are closed, and its camera needs a permission. */
export const HAS_SYSTEM_PICKERS = true;

export const pickedFiles: PickedFiles = {
  sizeOf: async (uri) => new File(uri).size,
  md5Of: (uri) => new File(uri).digest('MD5'),
  appendToForm: async (form, field, file) => form.append(field, file),
  async remove(uri) {
    const file = new File(uri);
    if (file.exists) file.delete();
  },
};
