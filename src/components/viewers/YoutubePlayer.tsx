/*
 * Shows a poster that turns into an embedded video when pressed. One state drives it: idle leads
 * to playing, an error in the frame leads to failed, and a press on the failed poster mounts a new
 * frame.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { lazyScreen } from '#/core/navigation/lazyScreen';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import './texts';

/** The player's height as a share of its width. */
export const PLAYER_ASPECT_RATIO = 0.5625;
export const YOUTUBE_PLAYER_CONTAINER_OVERSCROLL_MODE = 'never';

/**
 * Exactly 11 letters, digits, underscores or hyphens. The id goes into the address unescaped, so a
 * slash, question mark or ampersand must not get through.
 */
const VIDEO_ID = /^[\w-]{11}$/;

/**
 * The frame's code is imported on demand instead of with this module.
 */
const VideoFrame = lazyScreen(async () => (await import('#/platform/video/VideoFrame')).VideoFrame);

/** A video that contacts its host only once it is tapped. Anything but a video's id shows nothing. */
export function YoutubePlayer({ videoId, title }: { videoId: string; title?: string }) {
  const t = useTranslation();
  const [state, setState] = useState<'idle' | 'playing' | 'failed'>('idle');
  // Stands after the hooks, which must run in the same order on every render, even if the id
  // changes.
  if (!VIDEO_ID.test(videoId)) return null;

  return (
    <View style={styles.player}>
      {state === 'playing' ? (
        <VideoFrame
          url={`https://www.youtube-nocookie.com/embed/${videoId}?autoplay=1&playsinline=1&rel=0`}
          title={title ?? t('components.video.title')}
          overScrollMode={YOUTUBE_PLAYER_CONTAINER_OVERSCROLL_MODE}
          onError={() => setState('failed')}
        />
      ) : (
        <Pressable role="button" onPress={() => setState('playing')} style={styles.poster}>
          <Icon name={state === 'failed' ? 'refresh' : 'videoPlay'} size={Spacings.XXL} color={Colors.Primary.white} />
          <Text type="Label1MediumWhite" textAlign="center">
            {state === 'failed' ? t('components.video.failed') : (title ?? t('components.video.play'))}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * aspectRatio is width over height, hence the inverse: a width of 320 gives a height of 180.
 * Poster and frame share this box, so a tap does not move the page.
 */
const styles = StyleSheet.create({
  player: {
    aspectRatio: 1 / PLAYER_ASPECT_RATIO,
    marginBottom: Spacings.ML,
    backgroundColor: Colors.Primary.black,
  },
  poster: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacings.S, padding: Spacings.L },
});
