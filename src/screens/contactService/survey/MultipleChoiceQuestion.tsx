/*
 * Lists a question's choices as a radio group and stores the tapped one. The selection is read
 * from CsSurveyContext and written back there, so the row's background, its tick and its checked
 * state all follow the one stored choiceId.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocale } from '#/core/texts/useLocale';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { CsSurveyContext } from './CsSurveyContext';
import type { SurveyQuestionFragment } from './survey.generated';
import { getDescriptionFromChoiceTranslation } from './translations';

/**
 * Despite the name, one choice at most is held: each tap stores a new answer with a single
 * choiceId in place of the previous one. Tapping the chosen row again keeps it chosen.
 */
export function MultipleChoiceQuestion({ question, label }: { question: SurveyQuestionFragment; label?: string }) {
  const locale = useLocale();
  const { currentAnswered, updateCurrentAnswered } = use(CsSurveyContext);

  return (
    <View role="radiogroup" aria-label={label} style={styles.list}>
      {question.choices.map(({ id: choiceId, translations }) => {
        // Without an answer this compares undefined with an id, so no row is marked.
        const isChosen = currentAnswered?.choiceId === choiceId;
        return (
          <PressableOpacity
            key={choiceId}
            role="radio"
            aria-checked={isChosen}
            onPress={() => updateCurrentAnswered({ id: question.id, choiceId })}
            viewStyle={[styles.choice, isChosen && styles.chosen]}
          >
            <View style={styles.text}>
              <Text type="BodyMediumBlack">{getDescriptionFromChoiceTranslation(locale, translations)}</Text>
            </View>
            {isChosen && <Icon name="tickCircle" size={Spacings.L} color={Colors.Primary.brand} />}
          </PressableOpacity>
        );
      })}
    </View>
  );
}

/**
 * The chosen style comes after the choice style in the array, so its background wins. The text
 * takes the spare width, which keeps the tick at the end of the row.
 */
const styles = StyleSheet.create({
  list: { gap: Spacings.S },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Primary.white,
  },
  chosen: { backgroundColor: Colors.Supporting.selection },
  text: { flex: 1 },
});
