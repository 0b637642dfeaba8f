/*
 * Puts a heading above a card and the given content inside it, such as the account rows of the
 * consent form.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';

export function ConsentSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <Text type="H4BoldBlack" role="heading" mb="S">
        {title}
      </Text>
      <Card disableShadow px="M" py="S">
        {children}
      </Card>
    </View>
  );
}
