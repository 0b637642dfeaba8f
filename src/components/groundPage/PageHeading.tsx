/*
 * Sets a title, announced as a heading, above an optional description; an empty description leaves
 * no text and no margin.
 */
import { View } from 'react-native';
import { Text } from '#/designKit/text/Text';

export function PageHeading({ title, description }: { title: string; description?: string }) {
  return (
    <View>
      <Text type="H2MediumBlack" role="heading">
        {title}
      </Text>
      {description ? (
        <Text type="Label1LightGrey700" mt="XS">
          {description}
        </Text>
      ) : null}
    </View>
  );
}
