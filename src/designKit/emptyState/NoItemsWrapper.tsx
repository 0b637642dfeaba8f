import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export type NoItemsProps = { title?: string; description?: string; buttonProps?: ButtonProps };

export function NoItemsWrapper({ title, description, buttonProps, children }: NoItemsProps & { children?: ReactNode }) {
  return (
    <View style={styles.column}>
      {children}
      {title ? (
        <Text type="H3MediumBlack" role="heading" textAlign="center" mb="XS">
          {title}
        </Text>
      ) : null}
      {description ? (
        <Text type="BodyLightGrey700" textAlign="center">
          {description}
        </Text>
      ) : null}
      {buttonProps && <Button type="secondary" size="SM" mt="S" {...buttonProps} />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacings.L,
  },
});
