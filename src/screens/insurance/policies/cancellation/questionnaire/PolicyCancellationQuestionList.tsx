import { StyleSheet, TextInput, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { Text } from '#/designKit/text/Text';
import { MAX_TEXT_GROWTH } from '#/designKit/text/textGrowth';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFont } from '#/designKit/typography/useFont';
import { DividedList } from '../../page/DividedList';
import { type Choice, type ChoiceWithText, type Question, WITH_TEXT } from './formatAndValidateResponse';

const MAX_LENGTH = 100;

function PolicyCancellationRadioBoxQuestion({ description, isSelected, onPress }: Choice) {
  return (
    <PressableOpacity
      testID="PolicyCancellationRadioBoxQuestion"
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      viewStyle={styles.line}
    >
      <View style={styles.reason}>
        <Text type="Label1LightBlack">{description}</Text>
      </View>
      <IconCircle icon="tick" size={Spacings.M} padding={Spacings.XS} {...(isSelected ? TICKED : UNTICKED)} />
    </PressableOpacity>
  );
}

function PolicyCancellationRadioBoxWithDescriptionQuestion(question: ChoiceWithText) {
  const font = useFont('Label2LightGrey700');
  return (
    <View testID="PolicyCancellationRadioBoxWithDescriptionQuestion">
      <PolicyCancellationRadioBoxQuestion {...question} />
      {question.isSelected && (
        <TextInput
          aria-label={question.freeTextPlaceholder}
          maxFontSizeMultiplier={MAX_TEXT_GROWTH}
          multiline
          numberOfLines={2}
          maxLength={MAX_LENGTH}
          value={question.freeText}
          onChangeText={question.onFreeTextChange}
          placeholder={question.freeTextPlaceholder}
          placeholderTextColor={Colors.Supporting.grey700}
          style={[font, styles.box, { height: 2 * (font.lineHeight + Spacings.M) }]}
        />
      )}
    </View>
  );
}

function PolicyCancellationQuestion({ question }: { question: Question }) {
  return question.discriminator === WITH_TEXT ? (
    <PolicyCancellationRadioBoxWithDescriptionQuestion {...question} />
  ) : (
    <PolicyCancellationRadioBoxQuestion {...question} />
  );
}

export function PolicyCancellationQuestionList({
  questions,
  ...group
}: {
  'aria-label': string;
  questions: readonly Question[];
}) {
  return (
    <View {...group} role="radiogroup">
      <DividedList items={questions} keyOf={({ value }) => value}>
        {(question) => <PolicyCancellationQuestion question={question} />}
      </DividedList>
    </View>
  );
}

const { white, black } = Colors.Primary;
const { selection, grey400, background } = Colors.Supporting;
const TICKED = { backgroundColor: selection, borderColor: selection, color: black };
const UNTICKED = { backgroundColor: white, borderColor: grey400, color: white };

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, paddingVertical: Spacings.XS },
  reason: { flex: 1 },
  box: {
    marginTop: Spacings.S,
    padding: Spacings.M,
    borderRadius: Spacings.S,
    backgroundColor: background,
    textAlign: 'left',
    textAlignVertical: 'top',
  },
});
