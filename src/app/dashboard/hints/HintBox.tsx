import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { InsightsBox, type InsightsBoxProps } from '#/designKit/insightsBox/InsightsBox';
import { createTextRules } from '#/designKit/markdown/createTextRules';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

const RULES = createTextRules('Label1LightBlack', 'Label1BoldBlack');
const BUTTON_GAP = 22;

type Props = Pick<InsightsBoxProps, 'type' | 'title' | 'onDismiss' | 'testID'> & {
  /** Markdown. */
  description: string;
  buttons: readonly ButtonRecord[];
};

/** The first button is what the hint is about. */
export function HintBox({ description, buttons, ...box }: Props) {
  return (
    <InsightsBox
      isVisible
      hasPointer={false}
      borderRadius={Theme.borderRadius.xl}
      containerStyle={styles.place}
      containerInnerStyle={styles.box}
      {...box}
    >
      <Markdown rules={RULES} mergeStyle={false}>
        {description}
      </Markdown>
      <View style={styles.buttons}>
        {buttons.map((button, index) => (
          <Button key={button.label} size="SM" type={index === 0 ? 'primary' : 'tertiary'} {...button} />
        ))}
      </View>
    </InsightsBox>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: Spacings.SM },
  box: { paddingHorizontal: Spacings.M },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: BUTTON_GAP,
    marginTop: Spacings.SM,
  },
});
