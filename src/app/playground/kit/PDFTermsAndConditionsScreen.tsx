/*
 * Displays a PDF and lets the footer button follow how far the reader has paged. The viewer
 * reports each page change, the screen keeps it as a fraction, and the button draws that fraction
 * and unlocks at the end. The bare import defines the text that holds the document link.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { VersionedDocumentSectionPdf } from '#/components/legalDocument/VersionedDocumentSectionPdf';
import { config } from '#/core/config/config';
import { addCachedPdfFilepath } from '#/core/device/cachedPdfFiles';
import { useTranslation } from '#/core/texts/useTranslation';
import { KRVProgressButton } from '#/designKit/loadingOverlay/KRVProgressButton';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';

export function PDFTermsAndConditionsScreen() {
  const t = useTranslation();
  // Page divided by page count: page 3 of 12 gives 0.25, and 12 of 12 gives exactly 1, which
  // enables the button. Paging back lowers it and disables the button again.
  const [progress, setProgress] = useState(0);

  return (
    <GroundPage title="PDF Terms and Conditions">
      <View style={styles.document}>
        <VersionedDocumentSectionPdf
          // The content service may name a document anywhere.
          fileUrl={new URL(t('common.dev.playground.pdf.link'), config.contentUrl).href}
          addCachedPdfOnLoadComplete={(_, path) => addCachedPdfFilepath(path)}
          onPageChange={({ page, pageCount }) => setProgress(page / pageCount)}
        />
      </View>
      <View style={styles.footer}>
        <KRVProgressButton
          buttonProps={{ label: 'Test', isDisabled: progress !== 1 }}
          progress={progress}
          animationDuration={1000}
        />
      </View>
    </GroundPage>
  );
}

const styles = StyleSheet.create({
  document: { flex: 1 },
  footer: { padding: Spacings.L, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
});
