/*
 * Downloads a section's PDF, shows it and reports how far its pages have been seen. The outer
 * component keeps what must survive a retry, while Attempt holds one download and its file. A
 * failed download and a failed viewer both end in the same notice, whose retry raises the attempt
 * number and so mounts a new Attempt.
 */
import { useEffect, useRef, useState } from 'react';
import { PdfDocument } from '#/components/viewers/PdfDocument';
import { cleanupCachedPdf } from '#/core/device/cachedPdfFiles';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import type { PdfPosition } from '#/platform/pdf/types';
import { DocumentUnavailable } from './DocumentUnavailable';
import { downloadPdf } from './downloadPdf';

type Props = {
  fileUrl: string;
  /**
   * Called once for each opened file, when the viewer first reports a page.
   */
  addCachedPdfOnLoadComplete: (pageCount: number, path: string) => unknown;
  /** The share of the pages that has come into view. */
  onProgress?: (share: number) => void;
  onPageChange?: (position: PdfPosition) => void;
};

const logFailure = (error: unknown) => Logger.error(error, {}, { squad: Squad.FEAS, journey: Journey.SHARED });

export function VersionedDocumentSectionPdf(props: Props) {
  const [attempt, setAttempt] = useState(0);
  // Kept outside Attempt, so a retry does not lose the pages already seen.
  const furthest = useRef(0);

  // Paging back from page 4 to page 2 still reports page 4's share.
  function onProgress(share: number) {
    furthest.current = Math.max(furthest.current, share);
    props.onProgress?.(furthest.current);
  }

  return (
    <Attempt
      key={`${attempt} ${props.fileUrl}`}
      {...props}
      onProgress={onProgress}
      retry={() => setAttempt(attempt + 1)}
    />
  );
}

type AttemptProps = Props & { retry: () => void };

/**
 * The key that it is mounted with holds the attempt and the address, so its state starts empty for
 * each of them.
 */
function Attempt({ fileUrl, addCachedPdfOnLoadComplete, onProgress, onPageChange, retry }: AttemptProps) {
  // The path serves the cache and the cleanup, the url the viewer.
  const [file, setFile] = useState<{ filepath: string; url: string }>();
  const [hasFailed, setHasFailed] = useState(false);
  const isOpen = useRef(false);

  // The cleanup waits for the download's own promise, so a file that arrives after the screen has
  // closed is deleted too. Its catch is silent because the failure was already logged above.
  useEffect(() => {
    const download = downloadPdf(fileUrl, 'document');
    download.then(setFile, (error) => {
      logFailure(error);
      setHasFailed(true);
    });
    // The screen may close before the file has been opened.
    return () => void download.then(({ filepath }) => cleanupCachedPdf(filepath)).catch(() => undefined);
  }, [fileUrl]);

  // Tested before the file, because the viewer can fail when the file is already there.
  if (hasFailed) return <DocumentUnavailable onRetry={retry} />;
  if (!file) return <FullscreenLoadingWheel />;

  // Page 3 of 4 gives 0.75, and the share is 1 once page equals pageCount. The ref keeps later
  // page changes from adding the file to the cache again.
  const followPage = (position: PdfPosition) => {
    const { page, pageCount } = position;
    if (!isOpen.current) addCachedPdfOnLoadComplete(pageCount, file.filepath);
    isOpen.current = true;
    onProgress?.(page / pageCount);
    onPageChange?.(position);
  };

  const fail = (error: unknown) => {
    logFailure(error);
    setHasFailed(true);
  };

  return <PdfDocument uri={file.url} onPageChange={followPage} onError={fail} />;
}
