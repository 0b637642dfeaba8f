import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { TopNavBarProps } from '#/designKit/topNavBar/types';

type Props = Pick<TopNavBarProps, 'leftComponent' | 'progress'> & {
  title?: string;
  /** Over the kit's input template, which is white. */
  isForm?: boolean;
  children: ReactNode;
};

/** A screen under a bar with a way back. */
export function CardPage({ title, leftComponent = BackButtonProps, progress, isForm, children }: Props) {
  return (
    <View style={[styles.page, isForm && styles.form]}>
      <TopNavBar isTransparent leftComponent={leftComponent} centerComponent={title} progress={progress} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  form: { backgroundColor: Colors.Primary.white },
});
