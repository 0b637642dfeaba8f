import { type ComponentRef, type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { KRVModal } from '#/designKit/modal/KRVModal';
import { BubbleContent, type BubbleContentProps } from './BubbleContent';
import type { Size } from './placeBubble';
import { SpotlightLayer } from './SpotlightLayer';

interface TooltipProps extends Pick<BubbleContentProps, 'title' | 'description' | 'primaryButton' | 'tertiaryButton'> {
  isVisible: boolean;
  /** Of the bubble. */
  backgroundColor?: string;
  /** Of the highlighted area. */
  borderRadius?: number;
  highlightedAreaFixedSize?: Size;
  /** How far the highlighted area reaches beyond the children. */
  highlightAreaOffset?: number;
  modalOffsetX?: number;
  /** Puts the bubble below the children. */
  bottomModal?: boolean;
  /** For a tooltip without a tertiary button. */
  onDismiss?: () => void;
  children: ReactNode;
}

/** Lights up its children and explains them. Back, or a tap beside the bubble, is as the tertiary button. */
export function Tooltip({
  isVisible,
  backgroundColor,
  borderRadius,
  highlightedAreaFixedSize,
  highlightAreaOffset,
  modalOffsetX,
  bottomModal,
  onDismiss,
  children,
  ...content
}: TooltipProps) {
  const anchor = useRef<ComponentRef<typeof View>>(null);
  const dismiss = onDismiss ?? content.tertiaryButton?.onPress;

  return (
    <>
      <View ref={anchor} collapsable={false}>
        {children}
      </View>
      <KRVModal
        isVisible={isVisible}
        isBackdropClear
        aria-label={content.title}
        onBackButtonPress={dismiss}
        onBackgroundPress={dismiss}
      >
        {(progress) => (
          <SpotlightLayer
            progress={progress}
            getAnchor={() => anchor.current}
            fixedSize={highlightedAreaFixedSize}
            padding={highlightAreaOffset}
            prefersBelow={bottomModal}
            offsetX={modalOffsetX}
            borderRadius={borderRadius}
            backgroundColor={backgroundColor}
          >
            <BubbleContent {...content} />
          </SpotlightLayer>
        )}
      </KRVModal>
    </>
  );
}
