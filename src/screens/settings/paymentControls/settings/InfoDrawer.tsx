import type { ButtonRecord } from '#/designKit/button/types';
import type { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';

type Props = {
  drawer: ReturnType<typeof useIsVisible>;
  title: string;
  description: string;
  primaryBtn?: ButtonRecord;
  secondaryBtn?: ButtonRecord;
};

export function InfoDrawer({ drawer, title, description, ...buttons }: Props) {
  return (
    <ScrollViewDrawer isVisible={drawer.isVisible} title={title} onDismiss={drawer.hide} {...buttons}>
      <Text type="Label1LightBlack" px="L" mb="M">
        {description}
      </Text>
    </ScrollViewDrawer>
  );
}
