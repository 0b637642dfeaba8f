import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { KRVDrawerProps } from '#/designKit/drawer/KRVDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { ScrollViewDrawer } from './ScrollViewDrawer';

/** The padding under the last line need not be scrolled through. */
const END_TOLERANCE = Spacings.M;
const UNMEASURED = { offset: 0, viewHeight: 0, contentHeight: 0 };

type Props = Pick<KRVDrawerProps, 'isVisible' | 'title' | 'onDismiss' | 'children'> & {
  onConfirm: () => void;
  agreeLabel: string;
  /** The button's label until the text has been scrolled through. */
  scrollToContinueLabel: string;
  agreeButtonTestID?: string;
};

/** A legal text that can be agreed to only once its end has been on screen, at each opening anew. */
export function ScrollToAgreeDrawer({
  onConfirm,
  agreeLabel,
  scrollToContinueLabel,
  agreeButtonTestID,
  ...drawer
}: Props) {
  const measures = useRef(UNMEASURED);
  const [hasSeenEnd, setHasSeenEnd] = useState(false);

  const measure = (change: Partial<typeof UNMEASURED>) => {
    const previous = measures.current;
    measures.current = { ...previous, ...change };
    const { offset, viewHeight, contentHeight } = measures.current;
    const isAtEnd = viewHeight > 0 && contentHeight > 0 && offset + viewHeight >= contentHeight - END_TOLERANCE;
    // A text that arrives late replaces a placeholder whose end was in view.
    if (isAtEnd || contentHeight > previous.contentHeight) setHasSeenEnd(isAtEnd);
  };

  const forget = () => {
    measures.current = UNMEASURED;
    setHasSeenEnd(false);
  };

  return (
    <ScrollViewDrawer
      {...drawer}
      afterDismiss={forget}
      contentContainerStyle={styles.content}
      primaryBtn={{
        label: hasSeenEnd ? agreeLabel : scrollToContinueLabel,
        isDisabled: !hasSeenEnd,
        onPress: onConfirm,
        testID: agreeButtonTestID,
      }}
      scrollViewProps={{
        tabIndex: 0,
        onLayout: ({ nativeEvent }) => measure({ viewHeight: nativeEvent.layout.height }),
        onContentSizeChange: (_, contentHeight) => measure({ contentHeight }),
        onScroll: ({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y }),
      }}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: Spacings.L } });
