/*
 * Composes a form page from a scrolling column of sections and a footer laid over its bottom. The
 * footer reports its height through `onLayout`, and that height returns as bottom padding for the
 * content and as the limit for revealing a focused input. The keyboard's overlap becomes padding
 * on the outer view, which shortens the viewport and lifts the footer with it. Sections without
 * content are dropped before positions are given out for the entrance animation.
 */
import { type ComponentRef, type ReactNode, useRef } from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useGroundColors } from '#/designKit/styleThemes/ground';
import { Text, type TextProps } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import type { FontType } from '#/designKit/typography/FontType';
import { useKeyboardOverlap } from '#/platform/keyboard/useKeyboardOverlap';
import { CtaFooter, type CtaFooterProps } from './CtaFooter';
import { Entering } from './Entering';
import { useFocusedInputInView } from './useFocusedInputInView';

type OnLayout = ViewProps['onLayout'];

/**
 * The wrapper must pass `onLayout` to `renderDefaultFooter` or to a view of its own. Otherwise the
 * height is never measured and the content gets no room for the footer.
 */
export type FooterWrapperOptions = {
  renderDefaultFooter: (onLayout?: OnLayout) => ReactNode;
  footerHeight: number;
  onLayout: OnLayout;
};

export type UserInputTemplateProps = Pick<
  CtaFooterProps,
  'primaryBtn' | 'secondaryBtn' | 'tertiaryBtn' | 'topContent' | 'hasFooterShadow' | 'footerStyle'
> & {
  /** The step's inputs. They span the page and keep their own side margins. */
  children?: ReactNode;
  imageComponent?: ReactNode;
  title?: ReactNode;
  titleFontType?: FontType;
  subtitle?: ReactNode;
  subtitleFontType?: FontType;
  description?: ReactNode;
  descriptionFontType?: FontType;
  bottomComponent?: ReactNode;
  /**
   * Governs only the padding above and below the title block. Its side margins stay.
   */
  useDefaultVerticalPadding?: boolean;
  centerVertically?: boolean;
  /**
   * Lands on the viewport that holds both the scroll view and the footer.
   */
  keyboardAvoidingViewStyle?: StyleProp<ViewStyle>;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  /** A body with nothing to press takes 0, so that a keyboard can scroll it. */
  tabIndex?: 0;
  /**
   * Switches on scrolling to the focused input. The page makes room for the keyboard with or
   * without it.
   */
  keyboardAwareScrollViewEnabled?: boolean;
  /** From a `PullToRefresh` around the page. */
  refreshControl?: ScrollViewProps['refreshControl'];
  disableEnteringAnimation?: boolean;
  footerChildren?: ReactNode;
  isFooterBlurred?: boolean;
  footerContentContainerStyle?: StyleProp<ViewStyle>;
  footerChildrenContainerStyle?: StyleProp<ViewStyle>;
  footerButtonContainerStyle?: StyleProp<ViewStyle>;
  footerFallbackBackgroundColor?: string;
  /** In place of the ground's page colour. */
  backgroundColor?: string;
  /** Returns what stands in the footer's place. */
  renderFooterWrapper?: (options: FooterWrapperOptions) => ReactNode;
  testID?: string;
};

/**
 * Wraps a plain string in a centred Text with the given type and role. An element is returned as
 * it is, so it brings its own style and heading role.
 */
function TextOrElement({ children, ...text }: TextProps) {
  if (typeof children !== 'string') return children;
  // An empty string gives null, because an empty Text would still take up a gap in the title
  // block.
  return children === '' ? null : (
    <Text textAlign="center" {...text}>
      {children}
    </Text>
  );
}

/**
 * Draws the default footer, or hands a function that draws it to the caller's wrapper together
 * with the measured height.
 */
function Footer({
  page,
  footerHeight,
  onLayout,
}: {
  page: UserInputTemplateProps;
  footerHeight: number;
  onLayout: OnLayout;
}) {
  const { primaryBtn, secondaryBtn, tertiaryBtn, topContent, footerChildren, isFooterBlurred = true } = page;

  const pageColor = useGroundColors().page;

  // The fallback colour is the footer's own, then the page's override. After those, a blurred
  // footer gets undefined, so that FooterBackground derives a translucent colour, and an unblurred
  // one gets the solid ground colour.
  const renderDefaultFooter = (onFooterLayout?: OnLayout) => (
    <CtaFooter
      primaryBtn={primaryBtn}
      secondaryBtn={secondaryBtn}
      tertiaryBtn={tertiaryBtn}
      topContent={topContent}
      isBlurred={isFooterBlurred}
      hasFooterShadow={page.hasFooterShadow}
      // It takes its own room until it is measured, so that the page does not move then.
      footerStyle={[!page.renderFooterWrapper && footerHeight === 0 && styles.footerInFlow, page.footerStyle]}
      contentContainerStyle={page.footerContentContainerStyle}
      childrenContainerStyle={page.footerChildrenContainerStyle}
      buttonContainerStyle={page.footerButtonContainerStyle}
      fallbackBackgroundColor={
        page.footerFallbackBackgroundColor ?? page.backgroundColor ?? (isFooterBlurred ? undefined : pageColor)
      }
      onLayout={onFooterLayout}
    >
      {footerChildren}
    </CtaFooter>
  );

  // A wrapper decides where the footer stands, so the in-flow style for the first layout is left
  // out for it.
  return page.renderFooterWrapper
    ? page.renderFooterWrapper({ renderDefaultFooter, footerHeight, onLayout })
    : renderDefaultFooter(onLayout);
}

/**
 * Any one of these brings up a footer. A wrapper counts even without buttons, since it may draw
 * something else.
 */
const hasFooter = (page: UserInputTemplateProps) =>
  [
    page.primaryBtn,
    page.secondaryBtn,
    page.tertiaryBtn,
    page.topContent,
    page.footerChildren,
    page.renderFooterWrapper,
  ].some(Boolean);

/** One step of a form: picture, titles and inputs, over a footer that stays above the keyboard. */
export function UserInputTemplate(props: UserInputTemplateProps) {
  const {
    imageComponent,
    title,
    titleFontType = 'H2BoldBlack',
    subtitle,
    subtitleFontType = 'H3MediumBlack',
    description,
    descriptionFontType = 'BodyLightGrey700',
    children,
    bottomComponent,
    useDefaultVerticalPadding = true,
    centerVertically,
  } = props;

  const { page: pageColor } = useGroundColors();
  const backgroundColor = props.backgroundColor ?? pageColor;
  // The overlap is measured on the outer view, whose frame its own padding leaves alone. The
  // viewport inside shrinks with that padding, so measuring it would feed the result back into
  // itself.
  const pageRef = useRef<ComponentRef<typeof View>>(null);
  const keyboardOverlap = useKeyboardOverlap(pageRef);
  const footer = useComponentLayout();
  // Without a footer the content still clears the bottom safe area. With one, the height comes
  // from the layout event: a footer of 96 gives the content a bottom padding of 96 plus
  // `Spacings.S`.
  const footerHeight = hasFooter(props) ? footer.height : SAFE_AREA_BOTTOM_PADDING;
  const { viewportRef, scrollRef, scrollProps } = useFocusedInputInView(footerHeight);

  // The subtitle takes the heading role when there is no title, so the page still has a heading.
  // With all three texts empty the block is falsy and is dropped below.
  const titleBlock = (title || subtitle || description) && (
    <View style={[styles.titleBlock, useDefaultVerticalPadding && styles.titlePadding]}>
      <TextOrElement type={titleFontType} role="heading">
        {title}
      </TextOrElement>
      <TextOrElement type={subtitleFontType} role={title ? undefined : 'heading'}>
        {subtitle}
      </TextOrElement>
      <TextOrElement type={descriptionFontType}>{description}</TextOrElement>
    </View>
  );

  // Filtering comes before numbering, so a missing section leaves no pause: with only titles and a
  // body, they start at 0 and 100 ms. Body and bottom lose their stretching styles when the page
  // is centred, because these would use up the free space that centring divides. The names serve
  // as keys, so a section keeps its state when another one appears or goes.
  const sections = [
    { name: 'image', content: imageComponent, style: styles.image },
    { name: 'titles', content: titleBlock },
    { name: 'body', content: children, style: !centerVertically && styles.body },
    { name: 'bottom', content: bottomComponent, style: !centerVertically && styles.bottom },
  ].filter(({ content }) => content);

  return (
    <View
      ref={pageRef}
      style={[styles.page, { backgroundColor, paddingBottom: keyboardOverlap }]}
      testID={props.testID}
    >
      <View ref={viewportRef} collapsable={false} style={[styles.viewport, props.keyboardAvoidingViewStyle]}>
        <ScrollView
          ref={scrollRef}
          keyboardShouldPersistTaps={props.keyboardShouldPersistTaps}
          tabIndex={props.tabIndex}
          refreshControl={props.refreshControl}
          contentContainerStyle={[
            styles.content,
            centerVertically && styles.centered,
            { paddingBottom: footerHeight + Spacings.S },
          ]}
          {...(props.keyboardAwareScrollViewEnabled ? scrollProps : undefined)}
        >
          {sections.map(({ name, content, style }, position) => (
            <Entering key={name} position={position} isDisabled={props.disableEnteringAnimation} style={style}>
              {content}
            </Entering>
          ))}
        </ScrollView>
        {hasFooter(props) && <Footer page={props} footerHeight={footerHeight} onLayout={footer.onLayout} />}
      </View>
    </View>
  );
}

/**
 * `flexGrow` on the content lets a short page fill the scroll view, which gives `centered` and the
 * automatic margin of `bottom` space to work with. A longer page simply scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  viewport: { flex: 1, justifyContent: 'center' },
  content: { flexGrow: 1 },
  centered: { justifyContent: 'center' },
  image: { alignItems: 'center' },
  titleBlock: { marginHorizontal: Spacings.L, gap: Spacings.S },
  titlePadding: { paddingVertical: Spacings.M },
  body: { flexGrow: 1 },
  bottom: { marginTop: 'auto' },
  footerInFlow: { position: 'relative' },
});
