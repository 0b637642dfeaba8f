/*
 * Draws one step of a tour as a bubble in a modal, with a spotlight layer around it. The caller
 * owns both the step and the visibility; they are turned here into an anchor, a footnote and an
 * announcement. Leaving is reported through onCancel, by the close button and the back button
 * alike.
 */
import { BubbleContent, type BubbleContentProps } from '#/components/spotlight/BubbleContent';
import { SpotlightLayer } from '#/components/spotlight/SpotlightLayer';
import type { TooltipKey } from '#/core/state/TooltipKey';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { KRVModal } from '#/designKit/modal/KRVModal';
import { Spacings } from '#/designKit/theme/Spacings';
import { useAnnouncement } from '#/platform/accessibility/useAnnouncement';
import type { TourAnchors } from './useTooltipV2';

interface TooltipParam extends Pick<BubbleContentProps, 'title' | 'description' | 'primaryButton' | 'tertiaryButton'> {
  /** From 1. */
  step: number;
  /**
   * Printed after the step, as in 2/3. Nothing here keeps step within it.
   */
  maxSteps: number;
  /**
   * Makes getAnchor return null, even if the step has a view.
   */
  isCentered?: boolean;
}

interface TooltipV2Props {
  isVisible: boolean;
  toolTipRef: TourAnchors;
  tooltipType: TooltipKey;
  tooltipParam: TooltipParam;
  gradient?: GradientColors;
  onCancel: () => void;
}

/** The bubble of a tour. A tour shows once only, so a stray tap beside the bubble does not end it. */
export function TooltipV2({
  isVisible,
  toolTipRef,
  tooltipType,
  tooltipParam: { step, maxSteps, isCentered, ...content },
  gradient,
  onCancel,
}: TooltipV2Props) {
  // The first step is read as its dialog opens.
  useAnnouncement(isVisible && step > 1 ? [content.title, content.description].join('. ') : undefined);

  // The anchor is looked up when the layer asks for it, since views fill the ref without causing a
  // render; step 2 reads index 1. The key gives another tour a fresh layer, while the steps of one
  // tour share theirs.
  return (
    <KRVModal isVisible={isVisible} isBackdropClear aria-label={content.title} onBackButtonPress={onCancel}>
      {(progress) => (
        <SpotlightLayer
          key={tooltipType}
          progress={progress}
          step={step}
          getAnchor={() => (isCentered ? null : toolTipRef.current[step - 1])}
          gradient={gradient}
        >
          <BubbleContent
            {...content}
            footnote={`${step}/${maxSteps}`}
            titleAccessory={
              <IconButton
                icon="close"
                size={16}
                padding={Spacings.XS}
                color={Colors.Supporting.grey700}
                onPress={onCancel}
              />
            }
          />
        </SpotlightLayer>
      )}
    </KRVModal>
  );
}
