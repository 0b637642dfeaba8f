/*
 * Shows the navigation bars, the progress bar and pull to refresh, with lists long enough to
 * scroll beneath them. The animated bars sit inside a controller together with the list or scroll
 * view they go with. One controller gets its scroll range as numbers, the other has a trigger
 * component placed around part of the page. Only the pull to refresh example keeps state of its
 * own.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnimatedBackgroundTopNavBar } from '#/designKit/animatedTopNavBar/AnimatedBackgroundTopNavBar';
import { AnimatedTopNavBar } from '#/designKit/animatedTopNavBar/AnimatedTopNavBar';
import { AnimatedTopNavBarAwareFlatList } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarAwareFlatList';
import { AnimatedTopNavBarAwareScrollView } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarAwareScrollView';
import { AnimatedTopNavBarController } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarController';
import { AnimatedTopNavBarTrigger } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarTrigger';
import { TopNavBarSpacer } from '#/designKit/animatedTopNavBar/TopNavBarSpacer';
import { Button } from '#/designKit/button/Button';
import { Gradients } from '#/designKit/colors/Gradients';
import { ListItem } from '#/designKit/listItem/ListItem';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { KRVProgressBar } from '#/designKit/topNavBar/KRVProgressBar';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { Specimen, useSample } from '../Specimen';

/**
 * Twelve texts, from "HKD 1,000.00" to "HKD 12,000.00". No two are alike, which lets them serve as
 * keys. The FlatList takes these texts and renders its own items.
 */
const ROWS = Array.from({ length: 12 }, (_, index) => `HKD ${index + 1},000.00`);
/**
 * The same rows as ready elements, for the two scroll views that take children instead of data.
 */
const rows = ROWS.map((row) => <ListItem key={row} title={row} />);
/**
 * A bar button that does nothing when pressed. It is spread into new objects where a bar needs it
 * hidden or disabled, so the shared one stays unchanged.
 */
const share = { icon: 'share', onPress: () => {} } as const;

/**
 * Stands in for a screen whose queries are fetched again. The first row shows how many refreshes
 * have finished, so a test can tell a completed one from a pull that did nothing.
 */
function Refreshing() {
  const [count, setCount] = useState(0);
  const [isRefetching, setIsRefetching] = useState(false);

  const refresh = async () => {
    setIsRefetching(true);
    // Keeps isRefetching true for 600 ms, long enough for the refreshing state to be seen. The
    // count goes up only after this wait.
    await new Promise((resolve) => setTimeout(resolve, 600));
    setCount(count + 1);
    setIsRefetching(false);
  };

  return (
    <PullToRefresh isRefetching={isRefetching} refetchQueries={refresh}>
      <ScrollView testID="refreshed list">
        <ListItem title={`Refreshes: ${count}`} />
        {rows}
      </ScrollView>
    </PullToRefresh>
  );
}

/**
 * The specimens have fixed heights because bars and pages fill the box they are given. The
 * progress values -0.3 and 1.4 lie outside the range from 0 to 1 on purpose, to show both ends
 * next to an ordinary 0.45. In "Floating layers" two bars share one controller, told apart by
 * their order: a transparent one for the top of the page and one with a title and shadow.
 */
export function Bars() {
  const sample = useSample();
  // Used by nearly all the bars, so they differ in their slots and not in their text. The long
  // title of the fourth bar is the exception and shows what happens when space runs out.
  const title = sample('Transfer', '轉賬');

  return (
    <>
      <Specimen name="TopNavBar" height={282}>
        <TopNavBar centerComponent={title} />
        <TopNavBar
          leftComponent={BackButtonProps}
          centerComponent={title}
          rightComponent={CloseButtonProps}
          progress={0.6}
        />
        <TopNavBar
          leftComponent={{ ...BackButtonProps, isDisabled: true }}
          centerComponent={title}
          rightComponent={{ ...share, isHidden: true }}
        />
        <TopNavBar
          leftComponent={CloseButtonProps}
          centerComponent={sample('Personal information collection statement', '個人資料收集聲明及私隱政策補充文件')}
          rightComponent={share}
        />
        <TopNavBar
          isTransparent
          centerComponent={title}
          rightComponent={<Button size="SM" type="secondary" label={sample('Skip', '略過')} />}
        />
      </Specimen>
      <Specimen name="TopNavBar, light" height={60} isDark>
        <TopNavBar
          theme="light"
          leftComponent={BackButtonProps}
          centerComponent={title}
          rightComponent={{ ...share, isDisabled: true }}
          progress={0.3}
        />
      </Specimen>
      <Specimen name="KRVProgressBar">
        {[-0.3, 0.45, 1.4].map((progress) => (
          <KRVProgressBar key={progress} progress={progress} height={8} animationDuration={400} />
        ))}
      </Specimen>
      <Specimen name="AnimatedBackgroundTopNavBar" height={200}>
        <AnimatedTopNavBarController staticTriggers={[{ start: 0, end: 20 }]}>
          <AnimatedBackgroundTopNavBar leftComponent={BackButtonProps} centerComponent={title} hasBottomShadow />
          <AnimatedTopNavBarAwareFlatList data={ROWS} renderItem={({ item }) => <ListItem title={item} />} />
        </AnimatedTopNavBarController>
      </Specimen>
      <Specimen name="Floating layers" height={260}>
        <AnimatedTopNavBarController isTopNavBarFloating>
          <AnimatedTopNavBar order={0} isTransparent theme="light" leftComponent={CloseButtonProps} />
          <AnimatedTopNavBar order={1} leftComponent={BackButtonProps} centerComponent={title} hasBottomShadow />
          <AnimatedTopNavBarAwareScrollView testID="floating page">
            <SafeLinearGradient colors={Gradients.Main.BrandDebit}>
              <TopNavBarSpacer />
              <AnimatedTopNavBarTrigger>
                <View style={styles.hero}>
                  <Text type="H1BoldWhite">HKD 42,180.25</Text>
                </View>
              </AnimatedTopNavBarTrigger>
            </SafeLinearGradient>
            {rows}
          </AnimatedTopNavBarAwareScrollView>
        </AnimatedTopNavBarController>
      </Specimen>
      <Specimen name="PullToRefresh" height={200}>
        <Refreshing />
      </Specimen>
    </>
  );
}

/**
 * The height of the part that the trigger wraps, and so of the stretch of page it covers.
 */
const styles = StyleSheet.create({ hero: { height: 80, alignItems: 'center' } });
