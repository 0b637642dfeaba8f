/*
 * Draws one story as a white card, with the illustration on top, the title and description
 * scrolling below it and the buttons fixed at the bottom. Two touch areas without a look of their
 * own lie over the illustration and call the parent's callbacks for turning. The bare import of
 * the texts runs their definition, so that the keys used here are there.
 */
import './texts';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { KivStory } from '#/domain/content/stories/KivStory';
import { StoryIllustration } from './StoryIllustration';

type Props = {
  story: KivStory;
  /**
   * Made once by the list view and shared by its cards, so that one link popup serves them all.
   */
  launcher: ReturnType<typeof useLaunchUrl>;
  /**
   * Left out for the first story, as onNext is for the last; without its callback a touch area
   * isn't drawn.
   */
  onPrevious?: () => void;
  onNext?: () => void;
};

/** A touch on either side of the picture turns to the story there, as a swipe does. */
export function KivStoryCard({ story, launcher, onPrevious, onNext }: Props) {
  const t = useTranslation();
  const { contentTitle, contentDescription, buttons } = story.detail;

  return (
    <View style={styles.card}>
      <View>
        <StoryIllustration story={story} />
        {onPrevious && (
          <Pressable
            role="button"
            aria-label={t('stories.previous')}
            onPress={onPrevious}
            style={[styles.turn, styles.previous]}
          />
        )}
        {onNext && (
          <Pressable role="button" aria-label={t('stories.next')} onPress={onNext} style={[styles.turn, styles.next]} />
        )}
      </View>
      <ScrollView tabIndex={0} style={styles.fill} contentContainerStyle={styles.texts}>
        <Text type="H3BoldBlack" role="heading">
          {contentTitle}
        </Text>
        <Text type="BodyLightGrey700">{contentDescription}</Text>
      </ScrollView>
      {buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map((button, position) => {
            // The position tells apart the buttons of one story, and the story's id those of
            // different stories.
            const key = `${story.id}-${position}`;
            // A button that brings its own render draws itself and doesn't touch the launcher.
            if ('render' in button) return <View key={key}>{button.render()}</View>;
            // Defaults are worked out from left to right and only when needed: link must stand
            // before onPress, whose default reads it, and a button with its own onPress never asks
            // the launcher for a handler.
            const { label, link = '', onPress = launcher.onPressCta(link) } = button;
            return <Button key={key} label={label} onPress={onPress} />;
          })}
        </View>
      )}
    </View>
  );
}

/**
 * The two touch areas meet without a gap or an overlap: on a picture 300 points wide, 105 turn
 * back and 195 turn forward.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginHorizontal: Spacings.XL,
    overflow: 'hidden',
    borderRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Primary.white,
  },
  fill: { flex: 1 },
  texts: { gap: Spacings.S, paddingHorizontal: Spacings.L, paddingTop: Spacings.M },
  buttons: { paddingHorizontal: Spacings.L, paddingTop: Spacings.S, paddingBottom: Spacings.M },
  turn: { position: 'absolute', top: 0, bottom: 0 },
  previous: { left: 0, width: '35%' },
  next: { right: 0, width: '65%' },
});
