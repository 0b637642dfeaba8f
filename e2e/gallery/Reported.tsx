import { Text } from '#/designKit/text/Text';

/** What an input has told its owner, for eyes and tests. */
export function Reported({ value }: { value: unknown }) {
  return (
    <Text type="Label3LightGrey700" textAlign="center" testID="reported">
      {JSON.stringify(value) ?? 'nothing'}
    </Text>
  );
}
