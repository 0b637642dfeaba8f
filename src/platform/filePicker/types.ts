/** The copies that the pickers hand over, by their addresses. */
export type PickedFiles = {
  sizeOf(uri: string): Promise<number>;
  /** In lower-case hexadecimal. */
  md5Of(uri: string): Promise<string>;
  appendToForm(form: FormData, field: string, file: { uri: string; name: string; type: string }): Promise<void>;
  remove(uri: string): Promise<void>;
};
