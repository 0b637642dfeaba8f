/*
 * Renders whole-screen templates inside fixed-height specimens, so that scrolling, footers and
 * headers can be seen without opening a real screen. One set of list rows, one title and one
 * primary button are shared among them, which leaves the template itself as the main difference.
 * The handlers do nothing, so back, share and retry buttons can be pressed without leaving the
 * page. Static parts are built once when the module loads, while translated ones are built during
 * render.
 */
import { Image, StyleSheet, TextInput } from 'react-native';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { BackgroundHeader } from '#/components/featureScreenTemplate/BackgroundHeader';
import { FeatureScreenTemplate } from '#/components/featureScreenTemplate/FeatureScreenTemplate';
import { TopNavScrollView } from '#/components/featureScreenTemplate/TopNavScrollView';
import { AnimatedBackgroundTopNavBar } from '#/designKit/animatedTopNavBar/AnimatedBackgroundTopNavBar';
import { CampaignScreenTemplate } from '#/designKit/campaignTemplate/CampaignScreenTemplate';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { InsightsBubble } from '#/designKit/insightsBox/InsightsBubble';
import { ListItem } from '#/designKit/listItem/ListItem';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { Specimen, useSample } from '../Specimen';

/**
 * Named after the prop so that button objects can use the shorthand { label, onPress }. It also
 * serves as refetch for FullscreenError, where a retry therefore changes nothing.
 */
const onPress = () => {};
/**
 * Twelve rows from 'HKD 1,000.00' to 'HKD 12,000.00', filler that gives the templates something to
 * scroll. The title doubles as the key, so the texts must stay distinct. The same elements are
 * used in four templates, which works because a React element is only a description and each place
 * mounts its own copies. They are made outside the component, so hooks such as useSample can't be
 * used for their text.
 */
const rows = Array.from({ length: 12 }, (_, index) => `HKD ${index + 1},000.00`).map((row) => (
  <ListItem key={row} title={row} />
));

export function Templates() {
  const sample = useSample();
  // Appears in three places: as the heading of the first template, as the text over the background
  // picture, and as the centre title that shrinks on scroll. A longer wording therefore affects
  // all three layouts.
  const title = sample('Set up this phone', '設定這部手機');
  const description = sample('It takes about a minute. Have your ID card ready.', '只需約一分鐘，請準備好你的身份證。');
  // The confirming button of both UserInputTemplate specimens and of the campaign page.
  const primaryBtn = { label: sample('Continue', '繼續'), onPress };

  // In the long form the note field follows the twelve rows, so it lies at the end of the scrolled
  // content, where an open keyboard would be likely to cover it; this is the case
  // keyboardAwareScrollViewEnabled is switched on for. Its aria-label stays 'Note' in both
  // languages, while the placeholder is translated, so a lookup by label works in either. The
  // gradient behind FeatureScreenTemplate uses absoluteFill, which takes it out of the layout and
  // stretches it over its parent, so it adds no height of its own.
  return (
    <>
      <Specimen name="UserInputTemplate" height={640}>
        <TopNavBar leftComponent={BackButtonProps} progress={0.25} />
        <UserInputTemplate
          imageComponent={<Image source={getImage('newDevice')} style={styles.picture} />}
          title={title}
          description={description}
          bottomComponent={
            <InsightsBox
              isVisible
              hasPointer={false}
              description={sample('Your old phone will be logged out.', '你的舊手機將會被登出。')}
            />
          }
          primaryBtn={primaryBtn}
          tertiaryBtn={{ label: sample('Not now', '稍後再說'), onPress }}
        />
      </Specimen>
      <Specimen name="UserInputTemplate, long" height={480}>
        <UserInputTemplate
          subtitle={sample('Choose an amount', '選擇金額')}
          keyboardAwareScrollViewEnabled
          hasFooterShadow
          footerChildren={<InsightsBubble isVisible title={sample('No fee', '免手續費')} />}
          primaryBtn={primaryBtn}
          secondaryBtn={{ label: sample('Another amount', '其他金額'), onPress }}
        >
          {rows}
          <TextInput aria-label="Note" placeholder={sample('Note', '備註')} style={styles.note} />
        </UserInputTemplate>
      </Specimen>
      <Specimen name="FullscreenError" height={560}>
        <FullscreenError withNavbar leftButtonType="close" refetch={onPress} />
      </Specimen>
      <Specimen name="FullscreenLoadingWheel" height={160}>
        <FullscreenLoadingWheel withNavbar />
      </Specimen>
      <Specimen name="Centred wheel" height={100}>
        <CenteredLoadingWheel />
      </Specimen>
      <Specimen name="CampaignScreenTemplate" height={520}>
        <CampaignScreenTemplate
          image="kivCardBackground"
          theme="light"
          onPressBack={onPress}
          onPressShare={onPress}
          title={sample('Bring a friend', '推薦朋友')}
          markdown={sample(
            'You both get **HKD 200** when they open an account.',
            '朋友成功開戶，你們各可獲 **HKD 200**。',
          )}
          primaryBtn={primaryBtn}
        >
          {rows}
        </CampaignScreenTemplate>
      </Specimen>
      <Specimen name="FeatureScreenTemplate" height={480}>
        <FeatureScreenTemplate
          featureBackground={
            <SafeLinearGradient colors={Gradients.Main.S2BluePurple} style={StyleSheet.absoluteFill} />
          }
          topNavBar={
            <AnimatedBackgroundTopNavBar
              theme="light"
              headerBackgroundColor={Colors.Gradients.DarkBlue}
              leftComponent={BackButtonProps}
            />
          }
          upperContent={<Text type="H1BoldWhite">HKD 80,000</Text>}
        >
          {rows}
        </FeatureScreenTemplate>
      </Specimen>
      <Specimen name="BackgroundHeader" height={206}>
        <BackgroundHeader image={getImage('kivCardBackground')}>
          <Text type="H2BoldWhite">{title}</Text>
        </BackgroundHeader>
      </Specimen>
      <Specimen name="TopNavScrollView" height={200}>
        <TopNavScrollView
          theme="light"
          headerBackgroundColor={Colors.Primary.brand}
          withHeaderGradientOverlay
          shrinkTitleOnScroll
          centerTitle={title}
        >
          {rows}
        </TopNavScrollView>
      </Specimen>
    </>
  );
}

/**
 * The picture has an explicit width and height, so its place in the layout doesn't depend on the
 * size of the source image. The note's side margins of 24 keep the field off the screen edges.
 */
const styles = StyleSheet.create({
  picture: { width: 160, height: 160, marginTop: 16 },
  note: { marginHorizontal: 24, height: 44 },
});
