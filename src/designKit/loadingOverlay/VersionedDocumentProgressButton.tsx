/*
 * Pins a progress button to the bottom of its parent, with optional elements above and below it.
 * It takes the layout props for itself and passes the rest on to the button as one record.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { Theme } from '#/designKit/theme/Theme';
import { DEFAULT_PROGRESS_ANIMATION_DURATION, KRVProgressButton, type OmittedButtonProps } from './KRVProgressButton';

/** A PDF advances a page at a time, so its fill takes longer. */
const PDF_ANIMATION_DURATION = 1000;

/**
 * Whatever the component does not pick out by name ends up in `buttonProps`, so a new prop for the
 * footer has to be destructured there too.
 */
type Props = OmittedButtonProps & {
  /**
   * The button limits it to between 0 and 1 and reads NaN as 0, so 1.2 shows a full button.
   */
  progress: number;
  isPdfDocument?: boolean;
  elementBeforeProgressButton?: ReactNode;
  elementAfterProgressButton?: ReactNode;
  /**
   * Reports the size of the whole footer, including its paddings and the elements around the
   * button.
   */
  onLayout?: ViewProps['onLayout'];
};

/** The footer of a legal document. It lies over the page, which leaves room for it by `onLayout`. */
export function VersionedDocumentProgressButton({
  progress,
  isPdfDocument = false,
  elementBeforeProgressButton,
  elementAfterProgressButton,
  onLayout,
  ...buttonProps
}: Props) {
  const styles = useStyles();

  return (
    <View style={styles.footer} onLayout={onLayout}>
      {elementBeforeProgressButton}
      <KRVProgressButton
        buttonProps={buttonProps}
        progress={progress}
        animationDuration={isPdfDocument ? PDF_ANIMATION_DURATION : DEFAULT_PROGRESS_ANIMATION_DURATION}
      />
      {elementAfterProgressButton}
    </View>
  );
}

/**
 * Being absolute, the footer takes no room in the page's flow. The gap applies between the
 * elements that are present, so a missing one leaves no blank.
 */
const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => ({
  footer: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    gap: Spacings.SM,
    paddingTop: getResponsiveValue(Spacings.M, 'height'),
    paddingHorizontal: Theme.getScreenSidePadding(getResponsiveValue),
    paddingBottom: SAFE_AREA_BOTTOM_PADDING,
    backgroundColor: Colors.Primary.white,
  },
}));
