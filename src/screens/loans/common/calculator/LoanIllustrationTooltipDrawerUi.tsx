import { StyleSheet, View } from 'react-native';
import { Markdown } from '#/designKit/markdown/Markdown';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { useFont } from '#/designKit/typography/useFont';

type Props = { isVisible: boolean; onDismiss: () => void; title: string; description: string };

/** The description is markdown. */
export function LoanIllustrationTooltipDrawerUi({ description, ...drawer }: Props) {
  const body = { ...useFont('Label1LightBlack'), lineHeight: 24 };
  const strong = { ...useFont('Label1BoldBlack'), lineHeight: 24 };
  return (
    <ScrollViewDrawer {...drawer}>
      <View style={styles.content}>
        <Markdown mergeStyle={false} style={{ body, strong, paragraph: styles.paragraph }}>
          {description}
        </Markdown>
      </View>
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: 25 }, paragraph: { marginBottom: 12 } });
