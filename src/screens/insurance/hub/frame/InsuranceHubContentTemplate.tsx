/*
 * Places an action area over the lower edge of the hub header, with an optional banner on top and
 * the main content below. A negative margin pulls the area up by ACTION_AREA_OFFSET. The ground
 * layer starts at that same offset, so the header's gradient stays visible behind the raised part
 * only.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { BannerNotice } from '../notices/BannerNotice';
import { ACTION_AREA_OFFSET } from './hubSizes';

export const BACKGROUND_COLOR = Colors.Supporting.background;

type Props = {
  ctaComponent: ReactNode;
  mainContentComponent: ReactNode;
  banner?: { title?: string | null; content?: string | null } | null;
  ctaComponentContainerStyle?: StyleProp<ViewStyle>;
  mainContentComponentContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * A container style from the caller replaces the default as a whole; the two are not merged.
 */
export function InsuranceHubContentTemplate({
  ctaComponent,
  mainContentComponent,
  banner,
  ctaComponentContainerStyle = styles.cta,
  mainContentComponentContainerStyle = styles.main,
}: Props) {
  // The ground has to come first, so that the banner and the buttons are painted over it.
  return (
    <>
      <View style={styles.actionArea}>
        <View style={styles.ground} />
        {banner && <BannerNotice title={banner.title ?? ''} description={banner.content ?? ''} />}
        <View style={ctaComponentContainerStyle}>{ctaComponent}</View>
      </View>
      <View style={mainContentComponentContainerStyle}>{mainContentComponent}</View>
    </>
  );
}

const styles = StyleSheet.create({
  actionArea: { marginTop: -ACTION_AREA_OFFSET },
  ground: {
    position: 'absolute',
    top: ACTION_AREA_OFFSET,
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: BACKGROUND_COLOR,
  },
  cta: { flexDirection: 'row', justifyContent: 'center' },
  main: { backgroundColor: BACKGROUND_COLOR },
});
