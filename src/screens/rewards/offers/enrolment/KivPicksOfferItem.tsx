/*
 * Supplies and draws the promotional items of the enrolment intro. The hook builds a list of items
 * from editable texts, one for each position, and the component draws an item as a picture, a
 * title and a description. Every part is optional, so an item with only a title still displays
 * properly.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { AutoHeightImage } from '#/components/carousel/AutoHeightImage';
import { Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { createTextRules } from '#/designKit/markdown/createTextRules';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { PICTURE_RATIO } from '../kivPicks/PICTURE_RATIO';

type OfferItem = { imageUrl: string; title: string; description: string };

/**
 * Each number forms the keys of one item: 2 reads "offer2.image.url", "offer2.title" and
 * "offer2.description" under the enrolment prefix. The list has an entry for each number even if
 * editors filled in none of its texts.
 */
const POSITIONS = [1, 2, 3];

/** What editors say about KivPicks. A text that they leave out is empty. */
export function useKivPicksOfferItems(): OfferItem[] {
  const translate = useDynamicTranslation();
  const read = (key: string) =>
    translate(`cards.kivPicks.enrolment.${key}`, {
      fallback: '',
      logNamespace: 'KivPicksEnrolmentIntro',
      squad: Squad.CARDS,
      journey: Journey.KIV_PICKS_ENROLMENT,
    });
  return POSITIONS.map((position) => ({
    imageUrl: read(`offer${position}.image.url`),
    title: read(`offer${position}.title`),
    description: read(`offer${position}.description`),
  }));
}

/** The whole title as one text, its strong run in blue. */
const titleMarkdownRules = createTextRules('H1BoldBlack', 'H1BoldBlue', {
  textAlign: 'center',
});

/**
 * Parts without content become null through a ternary. With "&&" an empty string itself would be
 * rendered, and React Native accepts strings only inside a Text.
 */
export function KivPicksOfferItem({ title, description, imageUrl }: OfferItem) {
  const { width } = useDimensions();
  return (
    <View style={styles.column}>
      {imageUrl ? <AutoHeightImage source={{ uri: imageUrl }} width={width} usualRatio={PICTURE_RATIO} /> : null}
      <View style={styles.texts}>
        {title ? (
          <View role="heading">
            <Markdown rules={titleMarkdownRules} mergeStyle={false}>
              {title}
            </Markdown>
          </View>
        ) : null}
        {description ? (
          <Text type="H4LightBlack" textAlign="center" mt="XS">
            {description}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Only the texts are inset, so the picture can use the full width.
 */
const styles = StyleSheet.create({
  column: { gap: Spacings.M },
  texts: { paddingHorizontal: Spacings.XXL },
});
