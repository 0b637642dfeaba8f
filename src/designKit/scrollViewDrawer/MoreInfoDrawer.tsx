import { Text } from '#/designKit/text/Text';
import { ScrollViewDrawer } from './ScrollViewDrawer';

type Props = { title: string; infoText: string; isVisible: boolean; onDismiss: () => void };

export function MoreInfoDrawer({ infoText, ...drawer }: Props) {
  return (
    <ScrollViewDrawer {...drawer} scrollViewProps={{ tabIndex: 0 }}>
      <Text type="BodyLightBlack" mx="L">
        {infoText}
      </Text>
    </ScrollViewDrawer>
  );
}
