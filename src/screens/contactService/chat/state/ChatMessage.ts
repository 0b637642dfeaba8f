import type { PickedFile } from '#/core/files/PickedFile';
import type { FileUploadStatus } from '#/core/graphql/schema.generated';

export const MediaType = { IMAGE: 'Image', PDF: 'Pdf' } as const;
export type MediaType = (typeof MediaType)[keyof typeof MediaType];

export type ChatMedia = {
  mediaType: MediaType;
  fileName?: string;
  fileType?: string;
  /** The customer's own copy, of a file that was picked in this session. */
  file?: PickedFile;
  uploadId?: string;
  uploadStatus?: FileUploadStatus;
};

export type ChatMessage = {
  /** Travels with the message, so that its echo and a second send are recognised. */
  _id: string;
  createdAt: Date;
  text: string;
  user: { _id: string };
  system?: boolean;
  /** Of the system's line that opens a conversation. */
  topic?: string;
  image?: string;
  media?: ChatMedia;
  /** The customer's messages only: sending is `pending`, delivered is `sent`, and failed is neither. */
  pending?: boolean;
  sent?: boolean;
  isSentToTwilio?: boolean;
  /** Of one that was written in the newer chat, which shows all conversations in one list. */
  chatThreadId?: string;
};

export const hasFailed = ({ pending, sent }: ChatMessage) => pending === false && sent === false;
