import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = {
  /** Keeps them off the sides of the screen, where the page itself leaves no margin. */
  isInset?: boolean;
  children: ReactNode;
};

/** The fields of a form, one under the other. */
export const FieldGroup = ({ isInset, children }: Props) => (
  <View style={[styles.fields, isInset && styles.inset]}>{children}</View>
);

const styles = StyleSheet.create({ fields: { gap: Spacings.S }, inset: { marginHorizontal: Spacings.L } });
