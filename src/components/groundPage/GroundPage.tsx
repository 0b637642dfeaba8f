import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { GroundContext } from '#/designKit/styleThemes/ground';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { TopNavBarProps } from '#/designKit/topNavBar/types';

type Props = Pick<TopNavBarProps, 'leftComponent' | 'rightComponent' | 'progress'> & {
  title?: string;
  /** Off for a page that brings everything itself, as that of an outcome. */
  hasBar?: boolean;
  children: ReactNode;
};

/** A bar and a body on the grey ground that cards stand on. */
export function GroundPage({ title, leftComponent = BackButtonProps, hasBar = true, children, ...bar }: Props) {
  return (
    <View style={styles.page}>
      {hasBar && <TopNavBar isTransparent leftComponent={leftComponent} centerComponent={title} {...bar} />}
      <GroundContext value="grey">{children}</GroundContext>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.Supporting.background } });
