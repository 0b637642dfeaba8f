import { StyleSheet, View } from 'react-native';
import { formatMessage } from '#/core/texts/formatMessage';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { Spacings } from '#/designKit/theme/Spacings';
import { NumberedIcon, type NumberedIconProps } from './NumberedIcon';
import { Step, type StepProps } from './Step';
import { StepsTitle } from './StepsTitle';

export type StepItem = Pick<StepProps, 'icon' | 'title' | 'content' | 'children'>;

interface StepsProps {
  title?: string;
  titleGradient?: GradientColors;
  items: readonly StepItem[];
  stringsToInterpolate?: Record<string, string>;
  ordered?: boolean;
  isTitleMarkdown?: boolean;
  theme?: NumberedIconProps['theme'];
}

export function Steps({
  title,
  titleGradient,
  items,
  stringsToInterpolate = {},
  ordered,
  isTitleMarkdown,
  theme,
}: StepsProps) {
  return (
    <View style={styles.list}>
      <StepsTitle text={title} gradient={titleGradient} />
      <NonScrollableList
        data={items}
        keyExtractor={({ item, index }) => `${index}-${item.title}`}
        renderItem={({ item, index }) => (
          <Step
            icon={ordered ? <NumberedIcon index={index} theme={theme} /> : item.icon}
            title={formatMessage(item.title, stringsToInterpolate)}
            content={item.content && formatMessage(item.content, stringsToInterpolate)}
            isTitleMarkdown={isTitleMarkdown}
            isLastItem={index === items.length - 1}
          >
            {item.children}
          </Step>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: Spacings.M } });
