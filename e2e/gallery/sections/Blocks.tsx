/*
 * Shows the blocks that screens are built from: key and value rows, list items, circular icons,
 * template texts, input messages, insight boxes and error blocks. Texts come through useSample, so
 * one set of specimens serves both languages. A long note and a "View" button are made once and
 * passed to many of the blocks. The only state is whether the dismissible tip is shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircularIcon } from '#/components/cornerIcon/CircularIcon';
import { InputMessage, MessageTypes } from '#/designKit/codeSetupTemplate/InputMessage';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { StackedIconsContainer } from '#/designKit/iconSizes/StackedIconsContainer';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { InsightsBubble } from '#/designKit/insightsBox/InsightsBubble';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { ListItem } from '#/designKit/listItem/ListItem';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import { Text } from '#/designKit/text/Text';
import {
  OffboardingDescription,
  OffboardingSubtitle,
  OnboardingDescription,
  OnboardingSubtitle,
} from '#/designKit/userInputTemplate/templateTexts';
import { Specimen, useSample } from '../Specimen';

/**
 * For blocks that take a handler when nothing needs to happen. Outside this component, it stays
 * the same function across renders.
 */
const onPress = () => {};
/**
 * `as const` keeps these as the four literal sizes; as plain strings they would not fit a size
 * prop that takes only certain names.
 */
const ICON_CLASSES = ['XSM', 'SM', 'MD', 'LG'] as const;

/**
 * The error block is imported as ErrorBlock, so the global Error keeps its meaning here. It
 * appears twice, on white and on a dark specimen, where the fonts and button theme must be
 * switched to light ones by hand because the block is not told about its background. In the same
 * way, the insight boxes differ by type, pointer, title and buttons, and the first passes no type,
 * to show the default.
 */
export function Blocks() {
  const sample = useSample();
  // Belongs to the white InsightsBox alone. Dismissing it sets this to false and nothing sets it
  // back, so the tip returns only when the section is mounted again.
  const [isTipShown, setIsTipShown] = useState(true);
  // Long enough to wrap on a phone, which is what the multi-line field, the template descriptions
  // and the boxes need to show. Shortening it would leave their line breaks untested by eye.
  const note = sample(
    'We’ll remind you three days before it matures.',
    '到期前三天我們會提醒你，你可隨時更改續期安排。',
  );
  // Fits both the right button of the section header and the primary button of a box, since each
  // takes a label and a handler.
  const view = { label: sample('View', '查看'), onPress };

  // The first amount runs to trillions, to put pressure on the space its title has. The note field
  // goes the other way: with dynamicFlex at 0 for the key and 1 for the value, the spare width is
  // meant for the value. The header and list items get a box of height 210 without side margins,
  // while the other specimens use the padded body.
  return (
    <>
      <Specimen name="KeyValueField">
        <KeyValueField keyTitle={sample('Amount', '金額')} value="1,248,316,900,000.42 HKD" />
        <KeyValueField keyTitle={sample('Interest', '利息')} value="3.60%" hasLabelIcon onLabelIconPress={onPress} />
        <KeyValueField
          keyTitle={sample('Date', '日期')}
          value={sample('12 Mar 2027', '2027年3月12日')}
          hasDrawer
          onIconPress={onPress}
        />
        <KeyValueField keyTitle={sample('Buying power', '購買力')} value="80.00 USD" hasError />
        <KeyValueField
          keyTitle={sample('Note', '備註')}
          value={note}
          multipleLines
          dynamicFlex={{ key: 0, value: 1 }}
          spacingBetween={24}
        />
      </Specimen>
      <Specimen name="SectionHeader and ListItem" height={210}>
        <SectionHeader title={sample('Today', '今天')} rightButton={view} rightLabel="-86.50" />
        <ListItem
          title={sample('Limits', '限額')}
          description={sample('Daily and per payment', '每日及每筆交易')}
          rightIcon="chevronForward"
          onPress={onPress}
        />
        <ListItem
          leftIcon="language"
          title={sample('Language', '語言')}
          rightComponent={<Text type="Label1LightGrey700">{sample('English', '繁體中文')}</Text>}
          rightIcon="chevronForward"
          onPress={onPress}
        />
        <ListItem title={sample('Version', '版本')} rightComponent={<Text type="Label1LightGrey700">1.0.0</Text>} />
      </Specimen>
      <Specimen name="Circular icons">
        <View style={styles.row}>
          {ICON_CLASSES.map((size) => (
            <CircularIcon key={size} icon="salary" size={size} rightBottomFlag="USD" />
          ))}
        </View>
        <View style={styles.row}>
          {(['SM', 'LG'] as const).map((size) => (
            <StackedIconsContainer key={size} size={size}>
              <CircularIcon icon="user" backgroundColor={Colors.Primary.brand} withWhiteBorder />
              <CircularIcon icon="user" backgroundColor={Colors.Primary.blue} withWhiteBorder />
            </StackedIconsContainer>
          ))}
        </View>
      </Specimen>
      <Specimen name="Template texts">
        <View>
          <OnboardingSubtitle>{sample('Stay in the know', '緊貼最新消息')}</OnboardingSubtitle>
          <OnboardingDescription>{note}</OnboardingDescription>
        </View>
        <View>
          <OffboardingSubtitle>{sample('Before you go', '離開之前')}</OffboardingSubtitle>
          <OffboardingDescription>{note}</OffboardingDescription>
        </View>
      </Specimen>
      <Specimen name="InputMessage">
        <View>
          <InputMessage message={sample('Six digits', '六位數字')} type={MessageTypes.success} />
          <InputMessage message={sample('No runs such as 123', '不可使用連續數字')} type={MessageTypes.error} />
          <InputMessage message={sample('Both entries match', '兩次輸入相同')} />
        </View>
      </Specimen>
      <Specimen name="InsightsBox">
        <InsightsBox isVisible description={note} borderRadius={16} />
        <InsightsBox
          isVisible
          type="blue"
          pointerPositionX={40}
          description={note}
          primaryBtn={view}
          borderRadius={16}
        />
        <InsightsBox
          isVisible
          type="red"
          borderRadius={16}
          hasPointer={false}
          title={sample('Card locked', '卡已鎖定')}
          description={note}
          primaryBtn={view}
          secondaryBtn={{ label: sample('Not now', '稍後'), onPress }}
        />
        <InsightsBox
          type="white"
          isVisible={isTipShown}
          containerExtraPadding
          borderRadius={24}
          title={sample('New', '全新功能')}
          description={note}
          onDismiss={() => setIsTipShown(false)}
        />
        <InsightsBox
          isVisible
          type="lightGrey"
          isRounded
          hasPointer={false}
          description={sample('No fee', '免手續費')}
        />
      </Specimen>
      <Specimen name="InsightsBubble">
        <InsightsBubble isVisible pointerPosition="top" title={note} isFullWidth />
        <InsightsBubble isVisible marginTop={24} title={sample('No fee', '免手續費')} />
        <View />
      </Specimen>
      <Specimen name="Error in a module">
        <ErrorBlock imageSize="MODULE" backgroundColor={Colors.Primary.white} onRetryPress={onPress} />
      </Specimen>
      <Specimen name="Error on dark" isDark>
        <ErrorBlock
          imageSize="MODULE"
          titleFont="H3MediumWhite"
          descriptionFont="BodyLightWhite"
          buttonTheme="dark"
          onRetryPress={onPress}
        />
      </Specimen>
    </>
  );
}

/**
 * The bottom margin adds to the gap of 12 that the specimen puts between its children, so the two
 * rows of icons stand 20 apart.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 20, marginBottom: 8 } });
