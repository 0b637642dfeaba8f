/*
 * Shows a centred picture, title and optional description for something that failed to load, with
 * a retry button if the caller gives a handler. The connection decides the wording: online, the
 * caller's texts win over the common ones; offline, the picture and both texts are the offline
 * ones whatever the caller passed. The retry button keeps its own loading state, so a running
 * retry redraws the button and not the block around it.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { getIllustrationSizeMap } from '#/designKit/styleSheet/illustrationStyles';
import { Text } from '#/designKit/text/Text';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import type { SurfaceTheme } from '#/designKit/theme/types';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useImages } from '#/designKit/theme/useImages';
import type { FontType } from '#/designKit/typography/FontType';
import { useAnnouncement } from '#/platform/accessibility/useAnnouncement';
import { useIsOnline } from '#/platform/network/useIsOnline';
import './texts';

/**
 * The keys double as the allowed image sizes, so a new size needs its two fonts here and must also
 * be one that getIllustrationSizeMap accepts.
 */
const FONTS = {
  FULL_PAGE: { title: 'H3MediumBlack', description: 'BodyLightGrey700' },
  MODULE: { title: 'H4MediumBlack', description: 'Label1LightGrey700' },
} as const;

type ErrorProps = {
  imageSize?: keyof typeof FONTS;
  customImage?: ImageType;
  /**
   * Has no effect while offline. An empty string counts as given and leaves the title blank, since
   * only null or undefined falls back to the common words.
   */
  titleWhenOnline?: string;
  descriptionWhenOnline?: string;
  hideDescription?: boolean;
  titleFont?: FontType;
  descriptionFont?: FontType;
  /** Shows the retry button, which waits for a promise that this returns. */
  onRetryPress?: () => unknown;
  /** In place of "Try again". */
  retryLabel?: string;
  buttonTheme?: SurfaceTheme;
  backgroundColor?: string;
  testID?: string;
};

type RetryButtonProps = { label?: string; onRetry: () => unknown; theme?: SurfaceTheme };

function RetryButton({ label, onRetry, theme }: RetryButtonProps) {
  const t = useTranslation();
  const [isRetrying, setIsRetrying] = useState(false);

  const retry = async () => {
    // Called without arguments, so a refetch function never receives the press event as its
    // options.
    const outcome = onRetry();
    // A handler that returns anything but a Promise, such as one that only navigates, never shows
    // the loading state.
    if (!(outcome instanceof Promise)) return;
    setIsRetrying(true);
    // A retry that fails again leaves this block standing, which says all there is to say.
    await Promise.allSettled([outcome]);
    // Reached after a failure too, because allSettled does not reject; awaiting the outcome
    // directly would skip this line and leave the button loading for good.
    setIsRetrying(false);
  };

  return (
    <Button
      label={label ?? t('common.tryAgain')}
      type="secondary"
      size="SM"
      theme={theme}
      isLoading={isRetrying}
      onPress={retry}
      mt="S"
    />
  );
}

/**
 * The font defaults read imageSize, so it must stay before them in the parameter list: MODULE
 * alone gives an H4MediumBlack title.
 */
function ErrorBlock({
  imageSize = 'FULL_PAGE',
  customImage = 'error',
  titleWhenOnline,
  descriptionWhenOnline,
  hideDescription,
  titleFont = FONTS[imageSize].title,
  descriptionFont = FONTS[imageSize].description,
  onRetryPress,
  retryLabel,
  buttonTheme,
  backgroundColor,
  testID,
}: ErrorProps) {
  const images = useImages();
  const t = useTranslation();
  const { selectOnScreenHeightSize } = useDimensions();
  const isOnline = useIsOnline();

  const title = isOnline ? (titleWhenOnline ?? t('designKit.error.title')) : t('designKit.error.offline.title');
  const description = isOnline
    ? (descriptionWhenOnline ?? t('designKit.error.description'))
    : t('designKit.error.offline.description');
  // Only the title is handed over for announcement, in the wording chosen for the present
  // connection.
  useAnnouncement(title);

  return (
    <View style={[styles.block, { backgroundColor }]} testID={testID}>
      <Image
        aria-hidden
        source={images?.getImage(isOnline ? customImage : 'offline')}
        resizeMode="contain"
        style={getIllustrationSizeMap(imageSize, selectOnScreenHeightSize)}
      />
      <View role="alert" style={styles.texts}>
        <Text type={titleFont} role={imageSize === 'FULL_PAGE' ? 'heading' : undefined} textAlign="center">
          {title}
        </Text>
        {!hideDescription && (
          <Text type={descriptionFont} textAlign="center">
            {description}
          </Text>
        )}
      </View>
      {onRetryPress && <RetryButton label={retryLabel} onRetry={onRetryPress} theme={buttonTheme} />}
    </View>
  );
}

/** Import it under another name, such as `ErrorBlock`: this one is the language's own. */
export { ErrorBlock as Error };

const styles = StyleSheet.create({
  block: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.S,
    paddingVertical: Spacings.M,
  },
  texts: { alignSelf: 'stretch', gap: Spacings.S },
});
