import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import { FlowWrapper, type FlowWrapperProps } from '#/components/flowController/FlowWrapper';
import { getDefaultImageHeight } from '#/designKit/campaignTemplate/imageHeights';
import { Colors } from '#/designKit/colors/Colors';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';

type Props = Pick<FlowWrapperProps, 'leftComponent' | 'centerComponent' | 'rightComponent'> &
  Pick<UserInputTemplateProps, 'primaryBtn' | 'secondaryBtn'> & {
    pictureUrl: string;
    children: ReactNode;
  };

/** A page of the bank's content: a picture from the content service, and a panel that covers its lower half. */
export function PicturePage({
  pictureUrl,
  children,
  primaryBtn,
  secondaryBtn,
  leftComponent = BackButtonProps,
  ...bar
}: Props) {
  const styles = useStyles();
  return (
    <FlowWrapper hasHeader leftComponent={leftComponent} {...bar}>
      <UserInputTemplate
        disableEnteringAnimation
        useDefaultVerticalPadding={false}
        isFooterBlurred={false}
        primaryBtn={primaryBtn}
        secondaryBtn={secondaryBtn}
      >
        <View style={styles.frame}>
          {pictureUrl ? (
            <Image source={{ uri: pictureUrl }} resizeMode="cover" aria-hidden style={styles.picture} />
          ) : null}
        </View>
        <View style={styles.panel}>{children}</View>
      </UserInputTemplate>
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

const useStyles = createDynamicStyleSheet(({ selectOnScreenHeightSize }) => {
  const height = getDefaultImageHeight(selectOnScreenHeightSize);
  return {
    frame: { height, marginBottom: -height / 2, backgroundColor: Colors.Supporting.selection },
    picture: { width: '100%', height: '100%' },
    panel: {
      gap: Spacings.L,
      padding: Spacings.L,
      borderRadius: Theme.borderRadius.xxl,
      backgroundColor: Colors.Primary.white,
    },
  };
});
