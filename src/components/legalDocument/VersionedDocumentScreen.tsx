/*
 * Shows one section of a legal document as Markdown or as a PDF, and can hold back an agree button
 * until the section has been read to its end. The section and its version come from
 * useVersionedDocumentSection, and a PDF address on the section decides which of the two viewers
 * is used. The viewer reports a share from 0 to 1 through onProgress; the screen stores it with
 * the edition it belongs to, and the button opens at 1. Pressing the button passes on the version
 * that was on screen. Without a section there is a loading wheel, or a notice with a retry.
 */
import './texts';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import type { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { VersionedDocumentProgressButton } from '#/designKit/loadingOverlay/VersionedDocumentProgressButton';
import type { MarkdownStyles } from '#/designKit/markdown/types';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { IconButton } from '#/designKit/topNavBar/types';
import { DocumentUnavailable } from './DocumentUnavailable';
import { useVersionedDocumentSection } from './useVersionedDocument';
import { useVersionedDocumentSectionPdf } from './useVersionedDocumentSectionPdf';
import { VersionedDocumentSection } from './VersionedDocumentSection';
import { VersionedDocumentSectionPdf } from './VersionedDocumentSectionPdf';

/**
 * With hasProgressButton the screen asks for agreement; without it no reading is tracked and the
 * other button props have no effect.
 */
export type VersionedDocumentScreenProps = {
  versionedDocumentType: VersionedDocumentTypes;
  /** The section to show. */
  documentId: string;
  /** Stands in the top bar, in place of the document's. */
  title?: string;
  /**
   * Counts only when no title is given, because title wins over the document's own.
   */
  showNavbarTitle?: boolean;
  /**
   * Applies to a Markdown text; a PDF is shown without the section's title.
   */
  showSectionTitle?: boolean;
  hasTopBar?: boolean;
  /** Without it the bar has a back arrow. */
  hasCloseButton?: boolean;
  /**
   * Replaces the whole left button, so hasCloseButton then has no effect. Its own onPress is used
   * unless onClosePress is given.
   */
  closeButtonProps?: IconButton;
  onClosePress?: () => void;
  /**
   * Puts a menu button on the right of the top bar, where it takes the place of a PDF's share
   * button.
   */
  toggleMoreMenu?: () => void;
  modalComponent?: ReactNode;
  hasProgressButton?: boolean;
  /**
   * Shown only once the text has been read; until then the button asks the customer to read on.
   */
  progressButtonLabel?: string;
  /** Beside reading to the end, the customer has something else to do first. */
  isProgressButtonDisabled?: boolean;
  isProgressButtonLoading?: boolean;
  /** When false, the button follows a short text instead of standing at the bottom. */
  progressButtonForceBottomPosition?: boolean;
  elementBeforeProgressButton?: ReactNode;
  /** The customer has read to the end and agreed to this version. */
  onNextPress?: (version: string) => void;
  additionalStyle?: MarkdownStyles;
  /**
   * Defaults to the bottom edge without a progress button and to no edge with one.
   */
  pdfSafeAreaViewEdges?: readonly Edge[];
};

/** One section of a legal document, to read or to agree to. */
export function VersionedDocumentScreen({
  versionedDocumentType,
  documentId,
  title,
  showNavbarTitle = true,
  showSectionTitle = true,
  hasTopBar = true,
  hasCloseButton,
  closeButtonProps = hasCloseButton ? CloseButtonProps : BackButtonProps,
  onClosePress = closeButtonProps.onPress,
  toggleMoreMenu,
  modalComponent,
  hasProgressButton,
  progressButtonLabel,
  isProgressButtonDisabled = false,
  isProgressButtonLoading,
  progressButtonForceBottomPosition = true,
  elementBeforeProgressButton,
  onNextPress,
  additionalStyle,
  pdfSafeAreaViewEdges = hasProgressButton ? [] : ['bottom'],
}: VersionedDocumentScreenProps) {
  const t = useTranslation();
  // What remains in found is the section as delivered, which may still be turned down below for
  // having no text.
  const { documentTitle, version, isLoading, refetch, ...found } = useVersionedDocumentSection(
    versionedDocumentType,
    documentId,
  );
  // Called with an undefined section too, since hooks must run on each render; pdfUrl is then an
  // empty string.
  const pdf = useVersionedDocumentSectionPdf(found.section);
  // Nobody can agree to a text that is not there.
  const isMissing = hasProgressButton && !pdf.pdfUrl && !found.section?.content?.trim();
  // Dropping the section here leads to the notice with a retry, and takes the agree button away
  // with it. A screen without a progress button still shows a section whose text is blank.
  const section = isMissing ? undefined : found.section;
  // The height that the button reports becomes the padding under the text. That leaves the text
  // less room, so it is laid out and measured again, and a text that seemed to fit may turn out to
  // have more to read.
  const footer = useComponentLayout();

  // What has been read of one text says nothing about another section, or a newer version.
  const edition = `${documentId} ${version}`;
  // The share is stored with its edition, so a change of section or version counts as unread in
  // the very same render, with no effect to reset it. If version 7 was read to 1 and version 8
  // arrives, the editions differ and progress is 0. The same edition is the key of the view below,
  // which makes the viewer start afresh with its own measures.
  const [reading, setReading] = useState({ edition, share: 0 });
  const progress = reading.edition === edition ? reading.share : 0;
  // Scroll events repeat the same share, above all at the end of the text. Returning the earlier
  // object then lets React skip the update.
  const onProgress = hasProgressButton
    ? (share: number) =>
        setReading((earlier) => (earlier.edition === edition && earlier.share === share ? earlier : { edition, share }))
    : undefined;

  // Stays undefined without toggleMoreMenu, so that the share button of a PDF can take the right
  // side.
  const moreButton: IconButton | undefined = toggleMoreMenu && { icon: 'moreHz', onPress: toggleMoreMenu };
  // A PDF fills the screen whatever the prop says; only a Markdown text can shrink to its own
  // height.
  const fillsScreen = progressButtonForceBottomPosition || pdf.pdfUrl !== '';

  return (
    <View style={styles.screen}>
      {hasTopBar && (
        <TopNavBar
          leftComponent={{ ...closeButtonProps, onPress: onClosePress }}
          centerComponent={title ?? (showNavbarTitle ? documentTitle : undefined)}
          rightComponent={moreButton ?? (pdf.pdfUrl ? pdf.shareButtonProps : undefined)}
        />
      )}
      {!section && (isLoading ? <FullscreenLoadingWheel /> : <DocumentUnavailable onRetry={refetch} />)}
      {section && version !== undefined && (
        <View key={edition} style={[fillsScreen ? styles.fill : styles.fit, { paddingBottom: footer.height }]}>
          {pdf.pdfUrl ? (
            <SafeAreaView edges={pdfSafeAreaViewEdges} style={styles.pdf}>
              <VersionedDocumentSectionPdf
                fileUrl={pdf.pdfUrl}
                addCachedPdfOnLoadComplete={pdf.addCachedPdfOnLoadComplete}
                onProgress={onProgress}
              />
            </SafeAreaView>
          ) : (
            <VersionedDocumentSection
              title={showSectionTitle ? section.title : undefined}
              content={section.content}
              additionalStyle={additionalStyle}
              onProgress={onProgress}
            />
          )}
          {hasProgressButton && (
            <VersionedDocumentProgressButton
              label={
                progress < 1
                  ? t('common.termsDocument.readOn')
                  : (progressButtonLabel ?? t('common.termsDocument.agree'))
              }
              progress={progress}
              isDisabled={progress < 1 || isProgressButtonDisabled}
              isLoading={isProgressButtonLoading}
              isPdfDocument={pdf.pdfUrl !== ''}
              elementBeforeProgressButton={elementBeforeProgressButton}
              onLayout={footer.onLayout}
              onPress={() => onNextPress?.(version)}
            />
          )}
        </View>
      )}
      {modalComponent}
      {pdf.jsxRequestPermissionModal}
    </View>
  );
}

/**
 * With fit the view is as high as its content and shrinks when that is more than the screen, so
 * the text scrolls; with fill it takes the whole height.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  fill: { flex: 1 },
  fit: { flexShrink: 1 },
  pdf: { flex: 1, backgroundColor: Colors.Supporting.background },
});
