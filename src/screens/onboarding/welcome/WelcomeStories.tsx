import './texts';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { CardFan } from './CardFan';
import { StoryClock } from './StoryClock';

const STORIES = [
  { name: 'everyday', card: 'kivPlusCard' },
  { name: 'savings', card: 'investCard' },
  { name: 'rewards', card: 'rewardDashboard' },
] as const;

const PROGRESS_BAR_CONTAINER_HEIGHT = 15;
const TEXT_AREA_HEIGHT = 110;

/** Three short stories that follow each other by themselves, or at a tap. With reduced motion only at a tap. */
export function WelcomeStories() {
  const t = useTranslation();
  const stage = useComponentLayout();
  const [current, setCurrent] = useState(0);

  const { name } = STORIES[current] ?? STORIES[0];
  const showNext = () => setCurrent((current + 1) % STORIES.length);
  // The cards need to know their room. So all that moves comes a frame later, and the words do not wait for it.
  const isLaidOut = stage.width > 0;

  return (
    <View style={styles.stories}>
      <View aria-hidden style={styles.bars}>
        {STORIES.map((story, index) => (
          <View key={story.name} style={styles.track}>
            {index < current && <View style={styles.fill} />}
            {index === current && isLaidOut && <StoryClock style={styles.fill} onEnd={showNext} />}
          </View>
        ))}
      </View>
      <View style={styles.texts}>
        <Text type="H1BoldWhite" role="heading">
          {t(`onboarding.welcome.${name}.title`)}
        </Text>
        <Text type="BodyLightWhite" translucent>
          {t(`onboarding.welcome.${name}.description`)}
        </Text>
      </View>
      <Pressable
        role="button"
        aria-label={t('onboarding.welcome.nextStory')}
        onLayout={stage.onLayout}
        onPress={showNext}
        style={styles.stage}
      >
        {isLaidOut && <CardFan cards={STORIES.map(({ card }) => card)} topIndex={current} maxHeight={stage.height} />}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  stories: { flexGrow: 1, paddingHorizontal: Spacings.L },
  bars: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS, height: PROGRESS_BAR_CONTAINER_HEIGHT },
  track: {
    flex: 1,
    height: 3,
    overflow: 'hidden',
    borderRadius: Theme.borderRadius.s,
    backgroundColor: colorOfOpacity(Colors.Supporting.grey300, 0.25),
  },
  fill: { flex: 1, transformOrigin: 'left', backgroundColor: colorOfOpacity(Colors.Primary.white, 0.9) },
  texts: { gap: Spacings.S, height: TEXT_AREA_HEIGHT, marginTop: Spacings.XL },
  stage: { flexGrow: 1, flexBasis: 0, alignItems: 'center', justifyContent: 'center' },
});
