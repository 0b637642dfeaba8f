import { StyleSheet } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';
import { MAX_ZOOM, PAGE_GAP, type PdfViewProps } from './types';

export const NEEDS_ZOOM_BUTTONS: boolean = false;

/** The pages of a document under each other, drawn by the system: scroll to page, pinch to zoom. */
export function PdfView({ uri, onPageChange, onError }: PdfViewProps) {
  return (
    <PdfRendererView
      source={uri}
      maxZoom={MAX_ZOOM}
      distanceBetweenPages={PAGE_GAP}
      style={styles.view}
      onPageChange={(index, pageCount) => onPageChange({ page: index + 1, pageCount })}
      onError={() => onError(new Error('The document could not be opened'))}
    />
  );
}

const styles = StyleSheet.create({ view: { flex: 1, backgroundColor: 'transparent' } });
