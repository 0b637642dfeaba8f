/*
 * Draws five faces in a row as a radio group and stores the tapped one as a rating for the
 * question. It keeps no state of its own: the rating comes from CsSurveyContext, and a tap writes
 * there and comes back as the chosen face. Below the row stands the chosen face's name or, before
 * a choice, the names of the two ends of the scale.
 */
import { use } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET, Theme } from '#/designKit/theme/Theme';
import { CsSurveyContext } from './CsSurveyContext';
import './texts';

/** Worth 1 to 5. */
const FACES = ['emoVeryDissatisfied', 'emoDissatisfied', 'emoNeutral', 'emoSatisfied', 'emoVerySatisfied'] as const;

/**
 * A tap replaces the whole answer, so one face at most is chosen, and tapping it again stores the
 * same rating instead of clearing it.
 */
export function EmotionsRating({ questionId, label }: { questionId: string; label?: string }) {
  const t = useTranslation();
  const { currentAnswered, updateCurrentAnswered } = use(CsSurveyContext);
  const rating = currentAnswered?.rating;
  // Ratings count from 1 and the array from 0, so a rating of 4 picks FACES[3], emoSatisfied. No
  // rating leaves every face at full opacity.
  const chosen = rating ? FACES[rating - 1] : undefined;

  return (
    <View style={styles.card}>
      <View role="radiogroup" aria-label={label} style={styles.row}>
        {FACES.map((face, index) => (
          <PressableOpacity
            key={face}
            role="radio"
            aria-checked={face === chosen}
            aria-label={t(`contactService.appSurvey.emotions.${face}`)}
            onPress={() => updateCurrentAnswered({ id: questionId, rating: index + 1 })}
            viewStyle={styles.seat}
          >
            <Image
              aria-hidden
              source={getImage(face)}
              style={face === chosen ? styles.chosen : [styles.face, chosen && styles.passedOver]}
            />
          </PressableOpacity>
        ))}
      </View>
      {chosen ? (
        <Text type="Label2BoldBlack" textAlign="center">
          {t(`contactService.appSurvey.emotions.${chosen}`)}
        </Text>
      ) : (
        <View style={styles.row}>
          <Text type="Label2LightGrey700">{t('contactService.appSurvey.emotions.emoVeryDissatisfied')}</Text>
          <Text type="Label2LightGrey700">{t('contactService.appSurvey.emotions.emoVerySatisfied')}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The seat has a fixed size, so the row keeps its layout when the chosen face grows from 32 to 40;
 * the others fade only once there is a choice.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacings.S,
    paddingVertical: Spacings.L,
    paddingHorizontal: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  seat: { width: MIN_TOUCH_TARGET, height: MIN_TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
  face: { width: 32, height: 32 },
  chosen: { width: 40, height: 40 },
  passedOver: { opacity: 0.25 },
});
