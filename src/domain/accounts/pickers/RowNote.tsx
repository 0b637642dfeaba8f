import { Text } from '#/designKit/text/Text';

/** The small line under the name or the amount of an account row. */
export function RowNote({ children }: { children: string }) {
  return (
    <Text type="Label2LightGrey700" numberOfLines={2}>
      {children}
    </Text>
  );
}
