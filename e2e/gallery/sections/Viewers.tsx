/*
 * Shows the PDF and video viewers as gallery specimens, the PDF once with its data at hand and
 * once failing until refetched.
 */
import { useState } from 'react';
import { PDFViewer } from '#/components/viewers/PDFViewer';
import { YoutubePlayer } from '#/components/viewers/YoutubePlayer';
import { Specimen } from '../Specimen';
import { samplePdf } from '../samplePdf';

const ADVICE = samplePdf(['Time deposit advice', 'Interest', 'Terms', 'Contact us']);

export function Viewers() {
  // One flag drives both props of the second viewer: false gives an error and no data, and refetch
  // swaps them together, so the error and the PDF are never passed at once.
  const [isFetched, setIsFetched] = useState(false);

  return (
    <>
      <Specimen name="PDF" height={640}>
        <PDFViewer title="TD-204817" pdfBase64={ADVICE} shareFileName="Wing/Chan_TD-204817" />
      </Specimen>
      <Specimen name="PDF that was not fetched" height={560}>
        <PDFViewer
          isCloseButton
          hasError={!isFetched}
          pdfBase64={isFetched ? ADVICE : undefined}
          shareFileName="advice"
          refetch={() => setIsFetched(true)}
        />
      </Specimen>
      <Specimen name="Video">
        <YoutubePlayer videoId="KivSample01" />
      </Specimen>
    </>
  );
}
