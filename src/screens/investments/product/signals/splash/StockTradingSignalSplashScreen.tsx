/*
 * Shows the introduction as a pager of slides with dots and one button below. A single index
 * drives the pager, the dots and the button, and swiping, tapping a dot or pressing the button all
 * change it. The button moves forward until the last slide, where it records the dismissal and
 * leaves the screen.
 */
import '../../texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CarouselPagination } from '#/components/carousel/CarouselPagination';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pager } from '#/designKit/tabView/Pager';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { SLIDES } from './sampleQuote';
import { BACKGROUND_COLOR } from './slideStyles';
import { IntroSlide, TipsSlide } from './slides';
import { WhatSlide } from './WhatSlide';

/**
 * Looked up by slide name, so each entry of SLIDES needs a component here.
 */
const CONTENTS = { INTRO: IntroSlide, WHAT: WhatSlide, TIPS: TipsSlide };

export function StockTradingSignalSplashScreen({ route }: ScreenProps<'StockTradingSignalSplash'>) {
  const { startingSlide, onDismiss } = route.params;
  const t = useTranslation();
  const { width } = useDimensions();
  // A starting slide that is not in the list gives -1, which is raised to 0 so that the first
  // slide opens. The value is read only on the first render; later changes to the route parameter
  // do not move the pager.
  const [index, setIndex] = useState(Math.max(SLIDES.indexOf(startingSlide), 0));
  const isLast = index === SLIDES.length - 1;

  // Runs only from the button on the last slide. The close icon just goes back, without calling
  // onDismiss or storing the mark.
  function finish() {
    // After a restart the caller's action is gone, and the mark must be left all the same.
    if (typeof onDismiss === 'function') onDismiss();
    else void setItem(AsyncStorageKeys.INVESTMENTS_TRADING_SIGNAL_INTRO_DISMISSED, true);
    // Does not wait for the storage write, which goes on after the screen has been left.
    NavigationService.goBack();
  }

  // The pager and the content of each slide get the same window width, so one page fills the
  // screen. Each slide scrolls by itself, which keeps long texts reachable while the dots and the
  // button stay put.
  return (
    <View style={styles.screen}>
      <TopNavBar isTransparent rightComponent={{ icon: 'close', onPress: NavigationService.goBack }} />
      <Pager
        width={width}
        index={index}
        onIndexChange={setIndex}
        tabIndex={0}
        pages={SLIDES.map((slide) => {
          // JSX treats a lower-case tag as a built-in element, so the component needs a
          // capitalised name.
          const Content = CONTENTS[slide];
          return {
            key: slide,
            content: (
              <ScrollView contentContainerStyle={[styles.slide, { width }]}>
                <Text type="H2MediumBlack" textAlign="center" role="heading">
                  {t(`investments.tradingSignal.splash.${slide}.title`)}
                </Text>
                <Content />
              </ScrollView>
            ),
          };
        })}
      />
      <CarouselPagination count={SLIDES.length} index={index} variant="dark" onSelect={setIndex} />
      <CtaFooter
        footerStyle={styles.footer}
        fallbackBackgroundColor={BACKGROUND_COLOR}
        primaryBtn={{
          label: t(isLast ? 'investments.tradingSignal.splash.done' : 'common.cta.next'),
          // With three slides the button goes from 0 to 1 to 2 and then finishes, so the index
          // cannot run past the end from here.
          onPress: () => (isLast ? finish() : setIndex(index + 1)),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: BACKGROUND_COLOR },
  slide: { gap: Spacings.L, padding: Spacings.L },
  footer: { position: 'relative' },
});
