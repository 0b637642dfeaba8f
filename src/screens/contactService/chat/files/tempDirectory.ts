import { files } from '#/platform/files/files';

/** Writing a file makes it. */
export const getTempFileTransferDirectoryPath = () => `${files.cachesFolder}/com.kiv.app.conversationFileTransfer`;
