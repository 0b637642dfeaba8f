import { useState } from 'react';
import { FileDownloadConversationType, FileUploadStatus } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { useTypedSelector } from '#/core/state/hooks';
import type { ChatMedia } from '../state/ChatMessage';
import { CHAT_LOGGER_TAG } from '../state/chatConstants';
import { getFileDownloadPresignedUrl, type LinkPolicy } from './fileTransfer';

type Upload = Pick<ChatMedia, 'uploadId' | 'uploadStatus'>;

export function useGetFileDownloadPresignedUrl() {
  const customerId = useTypedSelector((state) => state.auth.customerId);
  const [isLoading, setIsLoading] = useState(false);
  const [hasError, setHasError] = useState(false);

  function fail(error: unknown): undefined {
    Logger.error(error, { debugMessage: 'unable to get file download presigned url ' }, CHAT_LOGGER_TAG);
    setHasError(true);
  }

  async function getDonwloadPresignedUrl({ uploadId, uploadStatus }: Upload, fetchPolicy?: LinkPolicy) {
    if (!customerId || !uploadId || uploadStatus !== FileUploadStatus.FileReady) {
      const debugMessage = `uploadStatus: ${uploadStatus}`;
      Logger.error('customerId or uploadStatus is not ready', { debugMessage }, CHAT_LOGGER_TAG);
      return undefined;
    }
    setIsLoading(true);
    setHasError(false);
    const input = { conversationType: FileDownloadConversationType.Chat, uploadId, customerId };
    const link = await getFileDownloadPresignedUrl(input, fetchPolicy).catch(fail);
    setIsLoading(false);
    return link?.downloadUrl;
  }

  return { isLoading, hasError, getDonwloadPresignedUrl };
}
