import { MediaType } from '../state/ChatMessage';

const MEDIA_TYPES = new Map<string, MediaType>([
  ['image/jpeg', MediaType.IMAGE],
  ['image/jpg', MediaType.IMAGE],
  ['image/png', MediaType.IMAGE],
  ['image/gif', MediaType.IMAGE],
  ['application/pdf', MediaType.PDF],
]);

export const ACCEPTED_FILE_TYPES = [...MEDIA_TYPES.keys()];

/** Null for a file that the chat does not accept. */
export const getMediaTypeFromFileType = (fileType?: string): MediaType | null =>
  MEDIA_TYPES.get(fileType ?? '') ?? null;
