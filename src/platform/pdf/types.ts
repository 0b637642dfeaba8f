export type PdfPosition = {
  /** From 1. */
  page: number;
  pageCount: number;
};

export type PdfViewProps = {
  /** The address of a PDF file on the device. */
  uri: string;
  /** Only a browser is told its zoom, and reports a pinch: the phones' views keep both to themselves. */
  zoom: number;
  onZoomChange: (zoom: number) => void;
  /** Called once the document is open, and whenever another page is scrolled into view. */
  onPageChange: (position: PdfPosition) => void;
  onError: (error: unknown) => void;
};

export const MIN_ZOOM = 1;
export const MAX_ZOOM = 4;
export const PAGE_GAP = 12;
