import { useEffect, useEffectEvent, useState } from 'react';
import { failIfSilent } from '#/core/device/unlessSilent';
import { uuid } from '#/platform/crypto/random';
import { files } from '#/platform/files/files';
import type { ChatMedia } from '../state/ChatMessage';
import { getTempFileTransferDirectoryPath } from './tempDirectory';
import { useAttachmentUri } from './useAttachmentUri';

async function download(link: string, path: string): Promise<string> {
  const response = await failIfSilent(fetch(link));
  if (!response.ok) throw new Error(`The file store answered with status ${response.status}.`);
  return files.write(path, new Uint8Array(await response.arrayBuffer()), 'application/pdf');
}

/** Keeps an attached document on the phone for as long as the caller shows it. */
export function useDownloadedPdf(media: ChatMedia) {
  const { uri: link, hasFailed, onError, retry } = useAttachmentUri(media);
  const [downloaded, setDownloaded] = useState<{ link: string; uri: string }>();
  const isOwnCopy = link === media.file?.uri;
  const reportError = useEffectEvent(onError);

  useEffect(() => {
    if (!link || isOwnCopy) return;
    let isWanted = true;
    // The name that came with the file never becomes part of a path.
    const path = `${getTempFileTransferDirectoryPath()}/${uuid()}.pdf`;
    const writing = download(link, path).then(
      (uri) => isWanted && setDownloaded({ link, uri }),
      () => isWanted && reportError(),
    );
    return () => {
      isWanted = false;
      // What cannot be removed now goes with its folder at logout.
      writing.then(() => files.remove(path)).catch(() => {});
    };
  }, [link, isOwnCopy]);

  const downloadedUri = downloaded?.link === link ? downloaded?.uri : undefined;
  return { pdfUri: isOwnCopy ? link : downloadedUri, hasFailed, retry };
}
