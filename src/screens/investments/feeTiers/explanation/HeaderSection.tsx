/*
 * Sets the text it is given as a left-aligned introduction.
 */
import { Text } from '#/designKit/text/Text';

export function HeaderSection({ headerContent }: { headerContent: string }) {
  return (
    <Text type="Label1LightBlack" textAlign="left">
      {headerContent}
    </Text>
  );
}
