import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';
import { useFont } from '#/designKit/typography/useFont';
import { type StepIcon, StepWrapper } from './StepWrapper';

export interface StepProps {
  icon?: StepIcon;
  title: string;
  /** Markdown. */
  content?: string;
  /** Follows a plain title within its line. */
  extraTitleComponent?: ReactNode;
  isTitleMarkdown?: boolean;
  isLastItem?: boolean;
  children?: ReactNode;
}

export function Step({
  icon,
  title,
  content,
  extraTitleComponent,
  isTitleMarkdown = false,
  isLastItem = false,
  children,
}: StepProps) {
  return (
    <StepWrapper icon={icon} lastItem={isLastItem}>
      <View style={styles.column}>
        {isTitleMarkdown ? (
          <StepMarkdown font="Label1LightBlack">{title}</StepMarkdown>
        ) : (
          <Text type="Label1BoldBlack">
            {title}
            {extraTitleComponent}
          </Text>
        )}
        {content ? <StepMarkdown font="Label1LightGrey700">{content}</StepMarkdown> : null}
        {children}
      </View>
    </StepWrapper>
  );
}

function StepMarkdown({ font, children }: { font: FontType; children: string }) {
  const body = useFont(font);
  const strong = useFont('Label1BoldBlack');
  return <Markdown style={{ body, strong, paragraph: styles.paragraph }}>{children}</Markdown>;
}

const styles = StyleSheet.create({
  column: { gap: Spacings.S },
  paragraph: { marginTop: 0, marginBottom: 0 },
});
