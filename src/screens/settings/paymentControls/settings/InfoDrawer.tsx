import type { ButtonRecord } from '#/designKit/button/types';
import type { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';

type Props = { drawer: ReturnType<typeof useIsVisible>; title: string; description: string; primaryBtn?: ButtonRecord };

export function InfoDrawer({ drawer, title, description, primaryBtn }: Props) {
  return (
    <ScrollViewDrawer isVisible={drawer.isVisible} title={title} onDismiss={drawer.hide} primaryBtn={primaryBtn}>
      <Text type="Label1LightBlack" px="L" mb="M">
        {description}
      </Text>
    </ScrollViewDrawer>
  );
}
