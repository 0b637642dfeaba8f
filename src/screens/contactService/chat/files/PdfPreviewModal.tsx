import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PdfDocument } from '#/components/viewers/PdfDocument';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import type { ChatMedia } from '../state/ChatMessage';
import { PreviewModal, type PreviewModalProps } from './PreviewModal';
import { useDownloadedPdf } from './useDownloadedPdf';

type PagesProps = { pdfUri?: string; isError?: boolean; onRetry?: () => unknown; onLoad?: (pageCount: number) => void };

const Centred = ({ children }: { children: ReactNode }) => <View style={styles.centred}>{children}</View>;

function PdfPages({ pdfUri, isError, onRetry, onLoad }: PagesProps) {
  const [unreadableUri, setUnreadableUri] = useState<string>();

  if (isError || (pdfUri && pdfUri === unreadableUri)) {
    return (
      <Centred>
        <ErrorBlock imageSize="MODULE" onRetryPress={onRetry} />
      </Centred>
    );
  }
  return pdfUri ? (
    <PdfDocument
      uri={pdfUri}
      onError={() => setUnreadableUri(pdfUri)}
      onPageChange={({ pageCount }) => onLoad?.(pageCount)}
    />
  ) : (
    <Centred>
      <LoadingWheel />
    </Centred>
  );
}

export function PdfPreviewModal({ pdfUri, isError, ...modal }: PreviewModalProps & Omit<PagesProps, 'onLoad'>) {
  const [pageCount, setPageCount] = useState(0);

  return (
    <PreviewModal {...modal} theme="light" hasBottomShadow={pageCount > 1}>
      <PdfPages pdfUri={pdfUri} isError={isError} onLoad={setPageCount} />
    </PreviewModal>
  );
}

function AttachedPages({ media }: { media: ChatMedia }) {
  const { pdfUri, hasFailed, retry } = useDownloadedPdf(media);
  return <PdfPages pdfUri={pdfUri} isError={hasFailed} onRetry={retry} />;
}

/** The document is fetched when the overlay opens, and deleted when it closes. */
export function MessagePdfOverlay({ media, ...modal }: { isVisible: boolean; onClose: () => void; media: ChatMedia }) {
  return (
    <PreviewModal {...modal} theme="light" title={media.fileName ?? ''}>
      <AttachedPages media={media} />
    </PreviewModal>
  );
}

const styles = StyleSheet.create({
  centred: { flex: 1, justifyContent: 'center', backgroundColor: Colors.Supporting.background },
});
