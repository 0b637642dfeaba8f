import { StyleSheet, View } from 'react-native';
import { AnimatedTopNavBar } from '#/designKit/animatedTopNavBar/AnimatedTopNavBar';
import {
  AnimatedTopNavBarAwareScrollView,
  type AnimatedTopNavBarAwareScrollViewProps,
} from '#/designKit/animatedTopNavBar/AnimatedTopNavBarAwareScrollView';
import { AnimatedTopNavBarController } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarController';
import { AnimatedTopNavBarTrigger } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarTrigger';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';

type Props = Pick<AnimatedTopNavBarAwareScrollViewProps, 'scrollRef' | 'children'> & {
  footerHeight?: number;
  /** Comes up in a solid bar as soon as the page scrolls under it. */
  title?: string;
};

/** The frame of a product page. It gives its children side margins; a carousel reaches over them by itself. */
export function ProductDetailsLayout({ children, footerHeight = 0, scrollRef, title }: Props) {
  const paddingTop = Theme.useNavBarHeight();
  return (
    <AnimatedTopNavBarController isTopNavBarFloating>
      <AnimatedTopNavBar order={0} isTransparent leftComponent={BackButtonProps} animatedItems={['left']} />
      {title ? (
        <AnimatedTopNavBar order={1} centerComponent={title} leftComponent={BackButtonProps} hasBottomShadow />
      ) : null}
      <AnimatedTopNavBarAwareScrollView
        scrollRef={scrollRef}
        style={styles.page}
        contentContainerStyle={[styles.content, { paddingTop, paddingBottom: footerHeight + Spacings.L }]}
      >
        <View style={[styles.fade, { top: paddingTop }]}>
          <AnimatedTopNavBarTrigger>
            <View style={styles.fadeDistance} />
          </AnimatedTopNavBarTrigger>
        </View>
        {children}
      </AnimatedTopNavBarAwareScrollView>
    </AnimatedTopNavBarController>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.Supporting.background },
  // A fade over the whole head would leave the title half drawn across its text.
  fade: { position: 'absolute', left: 0, right: 0 },
  fadeDistance: { height: Spacings.XL },
  content: { gap: Spacings.L, paddingHorizontal: Spacings.L },
});
