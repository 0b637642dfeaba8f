import { StyleSheet } from 'react-native';
import { AnimatedTopNavBar } from '#/designKit/animatedTopNavBar/AnimatedTopNavBar';
import {
  AnimatedTopNavBarAwareScrollView,
  type AnimatedTopNavBarAwareScrollViewProps,
} from '#/designKit/animatedTopNavBar/AnimatedTopNavBarAwareScrollView';
import { AnimatedTopNavBarController } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarController';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';

type Props = Pick<AnimatedTopNavBarAwareScrollViewProps, 'scrollRef' | 'children'> & {
  footerHeight?: number;
  /** Comes up in a solid bar once the page's `AnimatedTopNavBarTrigger` scrolls under it. */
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
        {children}
      </AnimatedTopNavBarAwareScrollView>
    </AnimatedTopNavBarController>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.Supporting.background },
  content: { gap: Spacings.L, paddingHorizontal: Spacings.L },
});
