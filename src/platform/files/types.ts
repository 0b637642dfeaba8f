type FolderEntry = { name: string; isFile: boolean };

/** Files by their plain paths, without "file://". */
export type Files = {
  readonly cachesFolder: string;
  /** For what the system must not clear away. It moves with app updates: never store a path into it. */
  readonly documentsFolder: string;
  /** The address under which an image shows the file. */
  addressOf(path: string): string;
  /** Makes the folders on the way. Resolves with the address under which a view opens the file. */
  write(path: string, bytes: Uint8Array, type: string): Promise<string>;
  exists(path: string): Promise<boolean>;
  /** A file, or a folder with all that is in it. One that is not there is no failure. */
  remove(path: string): Promise<void>;
  move(from: string, to: string): Promise<void>;
  list(folder: string): Promise<FolderEntry[]>;
  appendToForm(form: FormData, field: string, file: { uri: string; name: string; type: string }): void;
};
