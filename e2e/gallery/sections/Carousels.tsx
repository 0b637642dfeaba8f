/*
 * Renders gallery specimens for the carousel and image components. One set of text cards, built
 * once per render, feeds both the paged carousel and the free-scrolling row, so the two can be
 * compared on identical content. The remaining specimens use fixed props and hold no state here.
 */
import { View } from 'react-native';
import { AutoHeightImage } from '#/components/carousel/AutoHeightImage';
import { BackgroundBlur } from '#/components/carousel/BackgroundBlur';
import { CarouselPagination } from '#/components/carousel/CarouselPagination';
import { HorizontalAutoHeightCarousel } from '#/components/carousel/HorizontalAutoHeightCarousel';
import { Card } from '#/designKit/card/Card';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { Specimen, useSample } from '../Specimen';

export function Carousels() {
  const sample = useSample();
  // The carousel gets the window width less one L spacing on each side. The scroll row and the
  // blur pair use half of this value, so a change here resizes them too.
  const width = useDimensions().width - 2 * Spacings.L;
  // The repeat counts give a short, a long and a middling page, so the page height has to change
  // between neighbours. Each count doubles as the React key, so the counts must stay distinct.
  const pages = [1, 5, 2].map((repeats) => ({
    key: String(repeats),
    content: (
      <Card disableShadow padding="M">
        <Text type="Label1LightBlack">
          {sample('Earn interest from the first dollar. ', '由第一元開始賺取利息。').repeat(repeats)}
        </Text>
      </Card>
    ),
  }));

  return (
    <>
      <Specimen name="HorizontalAutoHeightCarousel">
        <HorizontalAutoHeightCarousel pages={pages} width={width} paginationVariant="dark" />
      </Specimen>
      <Specimen name="SidewaysScrollView">
        <SidewaysScrollView tabIndex={0} contentContainerStyle={{ gap: Spacings.S }}>
          {pages.map(({ key, content }) => (
            <View key={key} style={{ width: width / 2 }}>
              {content}
            </View>
          ))}
        </SidewaysScrollView>
      </Specimen>
      <Specimen name="AutoHeightImage, unavailable">
        <AutoHeightImage
          source={{ uri: 'data:image/png;base64,' }}
          width={57}
          fallback={<Text type="Label1LightGrey700">{sample('No picture', '沒有圖片')}</Text>}
        />
      </Specimen>
      <Specimen name="BackgroundBlur, CarouselPagination" isDark>
        <View style={{ flexDirection: 'row' }}>
          <BackgroundBlur image="kivCardBlackBlue" width={width / 2} height={100} />
          <BackgroundBlur image="kivCardBlackBlue" width={width / 2} height={100} isBlurred />
        </View>
        <CarouselPagination count={4} index={1} variant="light" />
      </Specimen>
    </>
  );
}
