export const ChatErrorCodes = {
  unableToGetToken: 'ERR_CHAT_UNABLE_TO_GET_TOKEN',
  unableToConnectClient: 'ERR_CHAT_UNABLE_TO_CONNECT_CLIENT',
  unableToGetChannelSid: 'ERR_CHAT_UNABLE_TO_GET_CHANNEL_SID',
  unableToStartConversation: 'ERR_CHAT_UNABLE_TO_START_CONVERSATION',
  unableToGetActiveChatByCustomer: 'ERR_CHAT_UNABLE_TO_GET_ACTIVE_CHAT',
  chatHasBeenClosed: 'ERR_CHAT_HAS_BEEN_CLOSED',
  unableToConnectChannel: 'ERR_CHAT_UNABLE_TO_CONNECT_CHANNEL',
  unableToGetTwilioChannelMembers: 'ERR_CHAT_UNABLE_TO_GET_MEMBERS',
  unableToRetrieveMessages: 'ERR_CHAT_UNABLE_TO_RETRIEVE_MESSAGES',
  unableResumeConversation: 'ERR_CHAT_UNABLE_TO_RESUME_CONVERSATION',
  hasOnGoingChat: 'ERR_CHAT_HAS_ONGOING_CHAT',
} as const;
export type ChatErrorCodes = (typeof ChatErrorCodes)[keyof typeof ChatErrorCodes];

export const FileTransferErrorCodes = {
  unableToGeneratePresignUploadMetaData: 'ERR_UNABLE_TO_GENERATE_PRESIGN_UPLOAD_META_DATA',
  unableToGetFileDownloadPresignedUrl: 'ERR_UNABLE_TO_GET_FILE_DOWNLOAD_PRESIGNED_URL',
} as const;
