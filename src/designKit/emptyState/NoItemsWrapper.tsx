/*
 * Lays out an empty state as a centred column: the children first, then the title, the description
 * and a button, each left out when it is not given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useAnnouncement } from '#/platform/accessibility/useAnnouncement';

export type NoItemsProps = {
  title?: string;
  description?: string;
  /**
   * Spread after the defaults, so a caller's own `type`, `size` or top margin wins.
   */
  buttonProps?: ButtonProps;
  /** It answers a search or a filter, so screen readers say it while the customer is still in the field. */
  isAnswer?: boolean;
};

export function NoItemsWrapper({
  title,
  description,
  buttonProps,
  isAnswer,
  children,
}: NoItemsProps & { children?: ReactNode }) {
  // A hook has to run on every render, so the condition sits in its argument and not around the
  // call.
  useAnnouncement(isAnswer ? title : undefined);
  return (
    <View role={isAnswer ? 'alert' : undefined} style={styles.column}>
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

/**
 * `flexGrow` lets the column take the free height of its parent; without it there would be no
 * spare room to centre in.
 */
const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacings.L,
  },
});
