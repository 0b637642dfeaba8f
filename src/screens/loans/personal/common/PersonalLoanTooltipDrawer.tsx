import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';

type Props = {
  title: string;
  description: string;
  isVisible: boolean;
  onDismiss: () => void;
  textAlign?: 'left' | 'center' | 'right';
};

export function PersonalLoanTooltipDrawer({ description, textAlign = 'left', ...drawer }: Props) {
  return (
    <ScrollViewDrawer {...drawer}>
      <Text type="Label1LightBlack" textAlign={textAlign} mx="L" mb="L">
        {description}
      </Text>
    </ScrollViewDrawer>
  );
}
