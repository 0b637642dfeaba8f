/*
 * Lays a title and a versioned document over a decorative picture. The content alone gives the
 * view its height, because the picture is positioned absolutely and takes no room. Sizes follow
 * the screen width, and the caller's styles come last so that they can override them.
 */
import type { ReactNode } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import { Colors } from '#/designKit/colors/Colors';
import type { MarkdownStyles } from '#/designKit/markdown/types';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BulletListLoadingSkeleton } from '../../../documents/loadingSkeletons';
import { VersionedDocumentContent } from '../../../documents/VersionedDocumentContent';

/**
 * Keeps the text readable on narrow screens, where a share of the width would be too little.
 */
const MIN_CONTENT_WIDTH = 220;

/**
 * The marker has the same line height as the text, so that bullets line up with their first line.
 */
const MARKDOWN: MarkdownStyles = {
  body: { color: Colors.Supporting.grey700, fontSize: 14, lineHeight: 20 },
  listMarker: { color: Colors.Supporting.grey700, marginHorizontal: Spacings.XS, lineHeight: 20 },
  paragraph: { marginVertical: 0 },
};

type Props = {
  imageSource: ImageType;
  sectionId: string;
  numSkeletonSections?: number;
  contentStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  title?: ReactNode;
};

/** A few bullet points over a picture in the lower right corner. */
export function IntroBulletsView({
  imageSource,
  sectionId,
  numSkeletonSections = 2,
  contentStyle,
  imageStyle,
  title,
}: Props) {
  // At a factor of 0.64, a width of 320 gives 204.8, so the minimum of 220 applies; at 0.7, a
  // width of 375 gives 262.5, which stands. The minimum height leaves room for the picture even
  // when the text is short.
  const { width, selectOnScreenSize } = useDimensions();
  const size = {
    width: Math.max(MIN_CONTENT_WIDTH, width * selectOnScreenSize(0.7, { MEDIUM: 0.68, SMALL: 0.64 })),
    minHeight: width * selectOnScreenSize(0.52, { MEDIUM: 0.54, SMALL: 0.56 }),
  };

  return (
    <View>
      <Image source={getImage(imageSource)} style={[styles.picture, imageStyle]} resizeMode="contain" aria-hidden />
      <View style={[styles.content, size, contentStyle]}>
        {title && <View style={styles.title}>{title}</View>}
        <VersionedDocumentContent
          sectionId={sectionId}
          customMarkdownStyles={MARKDOWN}
          numLoadingSkeletonSections={1}
          LoadingSkeleton={() => <BulletListLoadingSkeleton numSections={numSkeletonSections} />}
        />
      </View>
    </View>
  );
}

/**
 * The picture fills the view unless imageStyle narrows it. It is rendered before the content, so
 * the text is drawn on top.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', right: 0, bottom: 0, width: '100%', height: '100%' },
  content: { paddingHorizontal: Spacings.L, paddingBottom: Spacings.ML },
  title: { marginBottom: Spacings.M },
});
