/*
 * Fills a modal with a white page that slides up. The modal hands its progress value to a render
 * function, and the page turns it into an animated style.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { KRVModal } from './KRVModal';
import { useSlideUpStyle } from './modalAnimation';
import type { KRVModalBaseProps, ModalProgress } from './types';

type Props = Pick<
  KRVModalBaseProps,
  'isVisible' | 'isUninterrupted' | 'onBackButtonPress' | 'afterDismiss' | 'aria-label'
> & {
  children: ReactNode;
};

/** A whole page that slides up over the screen. */
export function AnimatedBottomUpModal({ children, ...modal }: Props) {
  return <KRVModal {...modal}>{(progress) => <Page progress={progress}>{children}</Page>}</KRVModal>;
}

export { AnimatedBottomUpModal as AnimatedBottomUpModalV2 };

/**
 * A component of its own, because the slide hook needs the progress, which is at hand only inside
 * the render function, and a hook must not be called in such a callback.
 */
function Page({ progress, children }: { progress: ModalProgress; children: ReactNode }) {
  const slide = useSlideUpStyle(progress);
  return <Animated.View style={[styles.page, slide]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.Primary.white } });
