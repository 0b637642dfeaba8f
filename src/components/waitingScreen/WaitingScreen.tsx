import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { NAV_BAR_HEIGHT, Theme } from '#/designKit/theme/Theme';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';
import { HourglassAnimation } from './HourglassAnimation';

type Props = { title?: string; loopAnimation?: boolean; children?: ReactNode };

/** A whole screen for something that takes the bank a moment. */
export function WaitingScreen({ title, loopAnimation, children }: Props) {
  useStatusBar('dark-content');
  const paddingTop = Theme.useStatusBarHeight();

  return (
    <View style={[styles.screen, { paddingTop }]}>
      <View style={styles.bar}>
        {title ? (
          <Text type="H3MediumBlack" textAlign="center" numberOfLines={1} adjustsFontSizeToFit>
            {title}
          </Text>
        ) : null}
      </View>
      <View style={styles.animation}>
        <HourglassAnimation isLoop={loopAnimation} />
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  bar: { height: NAV_BAR_HEIGHT, justifyContent: 'center', paddingHorizontal: Spacings.L },
  animation: { flex: 2, justifyContent: 'flex-end' },
  content: { flex: 3, paddingTop: Spacings.L, paddingHorizontal: Spacings.L },
});
