/*
 * Walks the customer through the slides for one paper, one slide at a time, with a position at the
 * top and a button at the foot. The paper is turned into a list of slides on each render, and an
 * index held in state picks the one on show. The stage measures its own height and hands it down,
 * so that the slide can tell whether it needs to scroll. Closing is left to the caller: the cross
 * and the last slide's button both call onClose, and nothing here hides itself.
 */
import './texts';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Directions } from '#/components/flowController/Directions';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { StepSlide } from '../../account/StepSlide';
import { documentSubTypeToSlides, type Slide } from './documentSubTypeToSlides';
import { EditAddressBox } from './editBoxes';
import type { Paper } from './Paper';

/**
 * Side of the square that the picture is fitted into. With resizeMode "contain" a picture of
 * another shape keeps its ratio and leaves part of the square empty.
 */
const PICTURE_SIZE = 220;

/**
 * Scrolls only if the content is taller than the stage: content of 620 in a stage of 500 scrolls,
 * content of 480 or exactly 500 stays put.
 */
function RequirementSlide({ item, containerHeight }: { item: Slide; containerHeight: number }) {
  const [contentHeight, setContentHeight] = useState(0);
  return (
    <ScrollView
      scrollEnabled={contentHeight > containerHeight}
      onContentSizeChange={(_, height) => setContentHeight(height)}
      contentContainerStyle={styles.slide}
    >
      <Image aria-hidden source={getImage(item.image)} resizeMode="contain" style={styles.picture} />
      {item.imageBottomElement ? <View style={styles.pictureFoot}>{item.imageBottomElement}</View> : null}
      <Text type="H3MediumBlack" role="heading" textAlign="center">
        {item.title}
      </Text>
      <Text type="Label1LightGrey700" textAlign="center">
        {item.description}
      </Text>
      <EditAddressBox isVisible={item.isEditAddressVisible} />
    </ScrollView>
  );
}

/**
 * Exported so that the modal can take the same props and add its own isVisible.
 */
export type SlidesProps = Paper & { onClose: () => void };

/**
 * The rest props are the paper itself. The index lives in this component, so it goes back to the
 * first slide only when the component is unmounted.
 */
export function DocumentRequirementSlides({ onClose, ...paper }: SlidesProps) {
  const t = useTranslation();
  const [index, setIndex] = useState(0);
  const [height, setHeight] = useState(0);
  // The list has at least one slide by its type, which is why slides[0] can stand in if the index
  // has no slide.
  const slides = documentSubTypeToSlides(paper, t);
  // With three slides, index 2 is the last, since 2 >= 2. A single slide is the last from the
  // start, so its button closes at once.
  const isLast = index >= slides.length - 1;

  // The index is the key of StepSlide, so a step mounts a new slide, with its measured content
  // height back at 0.
  return (
    <>
      <TopNavBar
        isTransparent
        leftComponent={index > 0 && { icon: 'chevronBack', onPress: () => setIndex(index - 1) }}
        centerComponent={t('lending.documentUpload.requirementSlides.position', {
          current: index + 1,
          total: slides.length,
        })}
        rightComponent={{ icon: 'close', onPress: onClose }}
      />
      <View style={styles.stage} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <StepSlide key={index} direction={Directions.LEFT}>
          <RequirementSlide item={slides[index] ?? slides[0]} containerHeight={height} />
        </StepSlide>
      </View>
      <CtaFooter
        footerStyle={styles.footer}
        fallbackBackgroundColor={Colors.Supporting.background}
        primaryBtn={
          isLast
            ? { label: t('common.cta.gotIt'), onPress: onClose }
            : { label: t('common.cta.next'), onPress: () => setIndex(index + 1) }
        }
      />
    </>
  );
}

/**
 * The negative top margin of pictureFoot draws the element up over the lower part of the picture.
 * The stage clips whatever reaches past its edges.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, overflow: 'hidden' },
  slide: { gap: Spacings.SM, padding: Spacings.L },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, alignSelf: 'center' },
  pictureFoot: { marginTop: -Spacings.XXL, marginBottom: Spacings.SM },
  footer: { position: 'relative' },
});
