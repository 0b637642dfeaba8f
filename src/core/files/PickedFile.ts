/** A file that the customer has chosen. `uri` shows it in an image too, until the logout. */
export type PickedFile = { uri: string; fileName: string; fileSize: number; type: string };

export const FileSource = { Camera: 'camera', Photos: 'photos', Documents: 'documents' } as const;
export type FileSource = (typeof FileSource)[keyof typeof FileSource];

export type FileRules = {
  /** MIME types. Without them any file is taken. */
  types?: readonly string[];
  maxBytes?: number;
  /** The code to raise for a larger file, where a feature has words of its own. */
  tooLargeCode?: string;
};
