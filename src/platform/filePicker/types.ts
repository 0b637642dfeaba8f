/** What a system picker tells of a file. It may know nothing but the address. */
export type Choice = { uri: string; name?: string | null; type?: string | null };

/** Each resolves with nothing when the customer cancels. Only the camera needs a permission. */
export type Pickers = {
  camera(): Promise<Choice | undefined>;
  photos(): Promise<Choice | undefined>;
  documents(types?: readonly string[]): Promise<Choice | undefined>;
};

/** The copies that the pickers hand over, by their addresses. */
export type PickedFiles = {
  sizeOf(uri: string): Promise<number>;
  /** In lower-case hexadecimal. */
  md5Of(uri: string): Promise<string>;
  appendToForm(form: FormData, field: string, file: { uri: string; name: string; type: string }): Promise<void>;
  remove(uri: string): Promise<void>;
};
