/*
 * Renders a section's title and Markdown in a scroll view and reports how much of it has been
 * read. Layout, content size and scroll events each update one of three measures, and each update
 * sends a newly computed share to onProgress.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Markdown } from '#/designKit/markdown/Markdown';
import type { MarkdownStyles } from '#/designKit/markdown/types';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { getReadShare, type ScrollMeasures } from './getReadShare';

type Props = {
  title?: string;
  /**
   * Null or undefined is handed to Markdown as it is.
   */
  content?: string | null;
  additionalStyle?: MarkdownStyles;
  /** How far the text has been read, from 0 to 1. It is less again when the text gets less room. */
  onProgress?: (share: number) => void;
};

export function VersionedDocumentSection({ title, content, additionalStyle, onProgress }: Props) {
  // A ref, so that scrolling causes no render here. The zeros mean not measured yet, and the share
  // stays 0 until both heights are known, in whichever order they arrive.
  const measures = useRef<ScrollMeasures>({ offset: 0, viewHeight: 0, contentHeight: 0 });

  // The offset passed in is the furthest one so far, so scrolling back takes nothing away. A
  // change of height can: with 1000 of text in a view of 600, an offset of 188 out of 376 gives
  // 0.5, but in a view of 500 it is 188 out of 476, about 0.39.
  function measure(changed: Partial<ScrollMeasures>) {
    measures.current = { ...measures.current, ...changed };
    onProgress?.(getReadShare(measures.current));
  }

  return (
    <ScrollView
      testID="VersionedDocumentSection"
      tabIndex={0}
      contentContainerStyle={styles.content}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) =>
        measure({ offset: Math.max(measures.current.offset, nativeEvent.contentOffset.y) })
      }
      onLayout={({ nativeEvent }) => measure({ viewHeight: nativeEvent.layout.height })}
      onContentSizeChange={(_width, contentHeight) => measure({ contentHeight })}
    >
      {title ? (
        <Text type="H2MediumBlack" role="heading" mb="M">
          {title}
        </Text>
      ) : null}
      <Markdown style={additionalStyle}>{content}</Markdown>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: Spacings.M, paddingHorizontal: Spacings.L, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
});
