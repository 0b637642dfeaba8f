/*
 * Fetches one section of the investment documents by its id and renders it as Markdown. Until
 * there is something to show, the caller's choice of skeleton stands in, and a section that is
 * missing or has no content gives way to a notice with a retry.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { DocumentUnavailable } from '#/components/legalDocument/DocumentUnavailable';
import { useVersionedDocumentSection } from '#/components/legalDocument/useVersionedDocument';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { Markdown } from '#/designKit/markdown/Markdown';
import type { MarkdownStyles } from '#/designKit/markdown/types';
import { Spacings } from '#/designKit/theme/Spacings';
import { bulletListMarkdownStyles } from './bulletListMarkdownStyles';
import { ArticleSectionLoadingSkeletonSection } from './loadingSkeletons';

type Props = {
  /** One of `InvestmentsContenfulSectionIds`. */
  sectionId: string;
  /**
   * Merged per key and not in depth: passing `listItem` replaces the default `listItem` whole,
   * including its bottom margin.
   */
  customMarkdownStyles?: MarkdownStyles;
  numLoadingSkeletonSections?: number;
  /**
   * Rendered without props, so a component given here has to manage with its own defaults.
   */
  LoadingSkeleton?: ComponentType;
};

/** One section of the investment documents, in the flow of a page or drawer. */
export function VersionedDocumentContent({
  sectionId,
  customMarkdownStyles,
  numLoadingSkeletonSections = 3,
  LoadingSkeleton = ArticleSectionLoadingSkeletonSection,
}: Props) {
  const { section, isLoading, refetch } = useVersionedDocumentSection(VersionedDocumentTypes.Investments, sectionId);
  // Skeletons show only while there is no section yet, so a reload leaves text already on screen
  // in place. With the default of 3, `places` is `[0, 1, 2]`, and these numbers serve as keys.
  if (isLoading && !section) {
    const places = Array.from({ length: numLoadingSkeletonSections }, (_, place) => place);
    return (
      <View style={styles.sections}>
        {places.map((place) => (
          <LoadingSkeleton key={place} />
        ))}
      </View>
    );
  }
  // Reached when loading is over or a section is there, so a request that ended without a section
  // lands here too.
  if (!section?.content) return <DocumentUnavailable onRetry={refetch} />;
  return <Markdown style={{ ...bulletListMarkdownStyles, ...customMarkdownStyles }}>{section.content}</Markdown>;
}

const styles = StyleSheet.create({ sections: { gap: Spacings.M } });
