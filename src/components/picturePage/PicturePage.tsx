import type { ReactNode } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { FlowWrapper, type FlowWrapperProps } from '#/components/flowController/FlowWrapper';
import { getDefaultImageHeight } from '#/designKit/campaignTemplate/imageHeights';
import { Colors } from '#/designKit/colors/Colors';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { CtaFooter, type CtaFooterProps } from '#/designKit/userInputTemplate/CtaFooter';

type Props = Pick<FlowWrapperProps, 'leftComponent' | 'centerComponent' | 'rightComponent'> &
  Pick<CtaFooterProps, 'primaryBtn' | 'secondaryBtn'> & {
    pictureUrl: string;
    children: ReactNode;
  };

/** A page of the bank's content: a picture from the content service, and a panel with round corners that starts on it. */
export function PicturePage({
  pictureUrl,
  children,
  primaryBtn,
  secondaryBtn,
  leftComponent = BackButtonProps,
  ...bar
}: Props) {
  const styles = useStyles();
  const footer = useComponentLayout();
  const hasFooter = Boolean(primaryBtn || secondaryBtn);
  return (
    <FlowWrapper hasHeader leftComponent={leftComponent} {...bar}>
      <View style={styles.page}>
        <ScrollView
          tabIndex={0}
          contentContainerStyle={{ paddingBottom: hasFooter ? footer.height : SAFE_AREA_BOTTOM_PADDING }}
        >
          <View style={styles.frame}>
            {pictureUrl ? (
              <Image source={{ uri: pictureUrl }} resizeMode="cover" aria-hidden style={styles.picture} />
            ) : null}
          </View>
          <View style={styles.panel}>{children}</View>
        </ScrollView>
        {hasFooter && <CtaFooter primaryBtn={primaryBtn} secondaryBtn={secondaryBtn} onLayout={footer.onLayout} />}
      </View>
    </FlowWrapper>
  );
}

/** One part of such a page. */
export const PageBlock = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={{ gap: Spacings.S }}>
    {title ? (
      <Text type="H4BoldBlack" role="heading">
        {title}
      </Text>
    ) : null}
    {children}
  </View>
);

const useStyles = createDynamicStyleSheet(({ selectOnScreenHeightSize }) => ({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  frame: {
    height: getDefaultImageHeight(selectOnScreenHeightSize),
    marginBottom: -Theme.borderRadius.xxl,
    backgroundColor: Colors.Supporting.selection,
  },
  picture: { width: '100%', height: '100%' },
  panel: {
    gap: Spacings.L,
    padding: Spacings.L,
    borderRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Primary.white,
  },
}));
