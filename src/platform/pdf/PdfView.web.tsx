import type { PDFPageProxy } from 'pdfjs-dist';
import { type CSSProperties, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { openPdf } from './browser/openPdf';
import { PdfPage } from './browser/PdfPage';
import { usePinch } from './browser/usePinch';
import { PAGE_GAP, type PdfViewProps } from './types';

export const NEEDS_ZOOM_BUTTONS: boolean = true;

const PAGES_DRAWN_AROUND = 2;
const SCROLLER: CSSProperties = { flex: 1, minHeight: 0, overflow: 'auto', touchAction: 'pan-x pan-y' };
const COLUMN: CSSProperties = { boxSizing: 'border-box', display: 'grid', gap: PAGE_GAP, padding: PAGE_GAP };

export function PdfView({ uri, zoom, onZoomChange, onPageChange, onError }: PdfViewProps) {
  const scroller = useRef<HTMLDivElement>(null);
  const pages = usePages(uri, onError);
  const [page, setPage] = useState(1);
  usePinch(scroller, (factor) => onZoomChange(zoom * factor));

  const reportPosition = useEffectEvent(onPageChange);
  useEffect(() => {
    if (pages.length > 0) reportPosition({ page, pageCount: pages.length });
  }, [page, pages]);

  // What is in the middle of the screen stays there when the zoom changes.
  const view = useRef({ zoom, left: 0, top: 0 });
  useLayoutEffect(() => {
    if (!scroller.current) return;
    const { clientWidth, clientHeight } = scroller.current;
    const factor = zoom / view.current.zoom;
    const left = (view.current.left + clientWidth / 2) * factor - clientWidth / 2;
    const top = (view.current.top + clientHeight / 2) * factor - clientHeight / 2;
    view.current = { zoom, left, top };
    scroller.current.scrollTo({ left, top });
  }, [zoom]);

  const handleScroll = ({ scrollLeft, scrollTop, scrollHeight, clientHeight }: HTMLElement) => {
    view.current = { zoom, left: scrollLeft, top: scrollTop };
    const shareRead = scrollTop / Math.max(1, scrollHeight - clientHeight);
    setPage(Math.max(1, Math.min(pages.length, Math.floor(shareRead * pages.length) + 1)));
  };

  return (
    <div ref={scroller} role="document" style={SCROLLER} onScroll={({ currentTarget }) => handleScroll(currentTarget)}>
      <div style={{ ...COLUMN, width: `${zoom * 100}%` }}>
        {pages.map((each) => (
          <PdfPage
            key={each.pageNumber}
            page={each}
            zoom={zoom}
            isNear={Math.abs(each.pageNumber - page) <= PAGES_DRAWN_AROUND}
            onError={onError}
          />
        ))}
      </div>
    </div>
  );
}

async function readPages(opening: ReturnType<typeof openPdf>): Promise<PDFPageProxy[]> {
  const document = await (await opening).promise;
  return Promise.all(Array.from({ length: document.numPages }, (_, index) => document.getPage(index + 1)));
}

function usePages(uri: string, onError: (error: unknown) => void): readonly PDFPageProxy[] {
  const [pages, setPages] = useState<readonly PDFPageProxy[]>([]);
  const reportError = useEffectEvent(onError);

  useEffect(() => {
    let isWanted = true;
    const opening = openPdf(uri);
    readPages(opening).then(
      (read) => isWanted && setPages(read),
      (error: unknown) => isWanted && reportError(error),
    );
    return () => {
      isWanted = false;
      setPages([]);
      // What could not be opened has been reported, and holds nothing.
      opening.then((task) => task.destroy()).catch(() => {});
    };
  }, [uri]);

  return pages;
}
