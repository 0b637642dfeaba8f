import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarouselPagination } from '#/components/carousel/CarouselPagination';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Pager } from '#/designKit/tabView/Pager';
import { Text } from '#/designKit/text/Text';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';

type Teaser = { image: ImageType; title: string; description: string };

type Props = { teasers: readonly Teaser[]; lastButton: ButtonRecord; onClose: () => void };

const TEASER_PICTURE = 320;
/** With less, the words take it all. */
const ROOM_FOR_PICTURE = 450;

/** A few pages to leaf through. The last one leads on. */
export function TeaserCarousel({ teasers, lastButton, onClose }: Props) {
  const t = useTranslation();
  const styles = useStyles();
  const { width, height } = useDimensions();
  const [index, setIndex] = useState(0);
  const isLast = index === teasers.length - 1;

  const pages = teasers.map(({ image, title, description }) => ({
    key: title,
    content: (
      <View style={[styles.teaser, { width }]}>
        {height >= ROOM_FOR_PICTURE && <Illustration imageType={image} style={styles.picture} />}
        <Text type="H2BoldBlack" role="heading" textAlign="center">
          {title}
        </Text>
        <View style={styles.description}>
          <Text type="BodyLightGrey700" textAlign="center">
            {description}
          </Text>
        </View>
      </View>
    ),
  }));

  return (
    <View style={fixed.page}>
      <TopNavBar isTransparent leftComponent={{ ...CloseButtonProps, onPress: onClose }} />
      <View style={fixed.carousel}>
        <Pager pages={pages} index={index} onIndexChange={setIndex} width={width} tabIndex={0} />
        <CarouselPagination count={teasers.length} index={index} onSelect={setIndex} />
      </View>
      <CtaFooter
        isBlurred={false}
        footerStyle={fixed.footer}
        fallbackBackgroundColor={Colors.Supporting.background}
        primaryBtn={isLast ? lastButton : { label: t('common.cta.next'), onPress: () => setIndex(index + 1) }}
      />
    </View>
  );
}

const fixed = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  carousel: { flex: 1, justifyContent: 'center', gap: Spacings.L },
  footer: { position: 'relative' },
});

const useStyles = createDynamicStyleSheet(({ getResponsiveValue, selectOnScreenSize }) => ({
  teaser: { alignItems: 'center', gap: Spacings.S, padding: Spacings.L },
  picture: { width: getResponsiveValue(TEASER_PICTURE), height: getResponsiveValue(TEASER_PICTURE, 'height') },
  description: {
    paddingHorizontal: selectOnScreenSize<number>(Spacings.XL, {
      XLARGE: Spacings.XXL,
      LARGE: Spacings.XXL,
      SMALL: Spacings.L,
    }),
  },
}));
