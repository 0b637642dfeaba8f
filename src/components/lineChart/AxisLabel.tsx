/*
 * Draws an axis label in one fixed text style.
 */
import { Text } from '#/designKit/text/Text';

export function AxisLabel({ text = '' }: { text?: string }) {
  return <Text type="Label2LightGrey700">{text}</Text>;
}
