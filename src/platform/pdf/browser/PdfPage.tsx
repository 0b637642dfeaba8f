import type { PDFPageProxy } from 'pdfjs-dist';
import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { getFrameSize } from '#/platform/frame/useFrameSize';

/** Browsers on phones refuse canvases that are much wider. */
const MAX_CANVAS_WIDTH = 2800;

const PAPER: CSSProperties = { display: 'block', width: '100%', background: 'white' };

type TextContent = Awaited<ReturnType<PDFPageProxy['getTextContent']>>;

/** Chunk by chunk: Safari can't loop over a stream, as the library's own function does. */
async function readText(page: PDFPageProxy): Promise<string> {
  const reader: ReadableStreamDefaultReader<TextContent> = page.streamTextContent().getReader();
  const texts: string[] = [];
  for (let { value } = await reader.read(); value; { value } = await reader.read()) {
    texts.push(...value.items.map((item) => ('str' in item ? item.str : '')));
  }
  return texts.join(' ');
}

type Props = {
  page: PDFPageProxy;
  zoom: number;
  /** Only pages near the screen hold their pixels. */
  isNear: boolean;
  onError: (error: unknown) => void;
};

export function PdfPage({ page, zoom, isNear, onError }: Props) {
  const ref = useRef<HTMLCanvasElement>(null);
  const [text, setText] = useState('');
  const reportError = useEffectEvent(onError);
  const { width, height } = page.getViewport({ scale: 1 });
  // A pinch passes through many zooms; drawing at the next whole one is sharp for all of them.
  const sharpness = Math.ceil(zoom);

  useEffect(() => {
    const canvas = ref.current;
    if (!canvas) return;
    if (!isNear) {
      canvas.width = 0;
      return;
    }

    const pixels = Math.min(getFrameSize().width * sharpness * window.devicePixelRatio, MAX_CANVAS_WIDTH);
    const viewport = page.getViewport({ scale: pixels / width });
    // The old pixels stay on screen until the new ones are ready.
    const draft = Object.assign(document.createElement('canvas'), { width: viewport.width, height: viewport.height });
    const drawing = page.render({ canvas: draft, viewport });
    let isWanted = true;

    drawing.promise.then(
      () => {
        if (!isWanted) return;
        Object.assign(canvas, { width: draft.width, height: draft.height });
        canvas.getContext('2d')?.drawImage(draft, 0, 0);
      },
      (error: unknown) => isWanted && reportError(error),
    );
    return () => {
      isWanted = false;
      drawing.cancel();
    };
  }, [page, width, sharpness, isNear]);

  useEffect(() => {
    readText(page).then(setText, () => setText(''));
  }, [page]);

  // What stands inside a canvas is what screen readers read.
  return (
    <canvas ref={ref} style={{ ...PAPER, aspectRatio: width / height }}>
      {text}
    </canvas>
  );
}
