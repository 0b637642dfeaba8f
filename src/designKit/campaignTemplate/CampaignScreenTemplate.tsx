/*
 * Lays out a scrolling page whose picture changes height with the scroll offset. The scroll
 * handler writes the offset to a shared value, and `CampaignHeader` reads it to set its height, so
 * scrolling needs no React render. The header is positioned over the scroll view rather than
 * inside it, and the content makes room for it with top padding. At the other end, the footer
 * reports its layout and its height becomes the bottom padding.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { Markdown } from '#/designKit/markdown/Markdown';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { CtaFooter, type CtaFooterProps } from '#/designKit/userInputTemplate/CtaFooter';
import { CampaignHeader, type CampaignImage } from './campaignHeaderWithImage';
import { getDefaultImageHeight } from './imageHeights';
import { markdownRules } from './markdownRules';
import { OverflowScrollTopBar, type OverflowScrollTopBarProps } from './OverflowScrollTopBar';

/**
 * The bar's own `title` is left out because the page's title scrolls with the text.
 */
type Props = CampaignImage &
  Omit<OverflowScrollTopBarProps, 'title'> &
  Pick<CtaFooterProps, 'primaryBtn' | 'secondaryBtn'> & {
    title: string;
    markdown?: string;
    /** Further sections, under the text. They keep their own side margins. */
    children?: ReactNode;
  };

/**
 * A campaign or promotion page: a large picture under a floating bar, and the page as a card laid over it.
 * Nothing uses it yet.
 */
export function CampaignScreenTemplate({
  image,
  imageStyle,
  headerChildren,
  title,
  markdown,
  children,
  primaryBtn,
  secondaryBtn,
  onPressBack = CloseButtonProps.onPress,
  ...topBar
}: Props) {
  // `onPressBack` has a default, so the back button is shown even when the caller gives no
  // handler, unlike the share and menu buttons.
  const styles = useStyles();
  const footer = useComponentLayout();
  // A shared value rather than state: it changes with each scroll event, and state would render
  // the whole page each time.
  const scrollValue = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => scrollValue.set(event.contentOffset.y));
  // Decides both whether the footer is drawn and which bottom padding applies, so the two cannot
  // disagree.
  const hasFooter = Boolean(primaryBtn || secondaryBtn);

  // Drawing order counts here: the header follows the scroll view so that text passes beneath it,
  // and the bar, though first, stays on top through its `zIndex`.
  return (
    <View style={styles.page}>
      <OverflowScrollTopBar {...topBar} onPressBack={onPressBack} />
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={[styles.card, { paddingBottom: hasFooter ? footer.height : Theme.bottomSpace }]}
      >
        <View style={styles.texts}>
          <Text type="H2BoldBlack" role="heading">
            {title}
          </Text>
          {markdown ? (
            <Markdown rules={markdownRules} mergeStyle={false}>
              {markdown}
            </Markdown>
          ) : null}
        </View>
        {children}
      </Animated.ScrollView>
      <CampaignHeader image={image} imageStyle={imageStyle} headerChildren={headerChildren} scrollValue={scrollValue} />
      {hasFooter && <CtaFooter primaryBtn={primaryBtn} secondaryBtn={secondaryBtn} onLayout={footer.onLayout} />}
    </View>
  );
}

/**
 * The padding must equal the picture's height at rest, or the title would start under the picture
 * or below a gap. On a large screen both are 220. Pulled down by 230, the text starts at 450,
 * where the stretched picture ends; scrolled up by 80 it starts at 140, just below the picture's
 * 136.
 */
const useStyles = createDynamicStyleSheet(({ selectOnScreenHeightSize }) => ({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  card: { flexGrow: 1, paddingTop: getDefaultImageHeight(selectOnScreenHeightSize) },
  texts: { gap: Spacings.S, paddingHorizontal: Spacings.L, paddingBottom: Spacings.M },
}));
