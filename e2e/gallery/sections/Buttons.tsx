/*
 * Shows the buttons of the kit by type, theme, size and state, then icon buttons, an image button,
 * loading wheels and count badges. Most of the buttons share one handler, which adds to a single
 * counter. Its value is printed under the icon buttons, where a test can read whether a press got
 * through.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CountBadge } from '#/components/countBadge/CountBadge';
import { Button } from '#/designKit/button/Button';
import { ButtonTypes } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { IconLabelButton } from '#/designKit/iconButton/IconLabelButton';
import { Button as ImageButton } from '#/designKit/imageButton/Button';
import { LoadingIndicator } from '#/designKit/loadingWheel/LoadingIndicator';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Specimen, useSample } from '../Specimen';

/**
 * Taken from the type table itself, so a new button type appears in both themes and both sizes
 * without a change here.
 */
const TYPES = Object.values(ButtonTypes);

export function Buttons() {
  const sample = useSample();
  // One count for the whole section, shown under the test id "presses". The loading and disabled
  // large buttons also get the handler, so a press that wrongly reaches them would show in the
  // number.
  const [presses, setPresses] = useState(0);
  // Made anew on each render, so it adds to the count now on screen: after a press at 2, the next
  // render's handler goes from 3 to 4.
  const onPress = () => setPresses(presses + 1);

  // The theme goes to each button as well as to the specimen, because isDark only paints the
  // background and name. It is part of the name too, giving the test ids "Button on light" and
  // "Button on dark". The small Date, Retry and Apply buttons have no handler and are there for
  // their looks: an icon on the right, a loading state and a fixed width. The badges show 3 and 12
  // to compare one digit with two.
  return (
    <>
      {(['light', 'dark'] as const).map((theme) => (
        <Specimen key={theme} name={`Button on ${theme}`} isDark={theme === 'dark'}>
          {TYPES.map((type) => (
            <Button key={type} type={type} theme={theme} label={sample('Continue', '繼續')} onPress={onPress} />
          ))}
          <Button theme={theme} label={sample('Confirm', '確認')} isLoading onPress={onPress} />
          <Button theme={theme} label={sample('Not available', '暫不適用')} isDisabled onPress={onPress} />
          <View style={styles.row}>
            {TYPES.map((type) => (
              <Button key={type} size="SM" type={type} theme={theme} label={sample('Edit', '編輯')} onPress={onPress} />
            ))}
            <Button size="SM" type="secondary" theme={theme} label={sample('Date', '日期')} rightIcon="chevronDown" />
            <Button size="SM" type="secondary" theme={theme} label={sample('Retry', '重試')} isLoading />
            <Button size="SM" theme={theme} label={sample('Apply', '套用')} isDisabled width={100} />
          </View>
        </Specimen>
      ))}
      <Specimen name="Button with a long label">
        <Button
          label={sample(
            'I have read and agree to the terms and conditions of this deposit',
            '我已閱讀並同意此定期存款的所有條款及細則，以及主要資料概要',
          )}
        />
      </Specimen>
      <Specimen name="IconButton">
        <View style={styles.row}>
          <IconButton icon="close" size={16} padding={0} pressableType="opacity" onPress={onPress} />
          <IconButton icon="add" backgroundColor={Colors.Primary.brand} onPress={onPress} />
          <IconButton icon="edit" size={20} borderColor={Colors.Supporting.grey300} onPress={onPress} />
          <IconButton icon="tick" backgroundColor={Colors.Supporting.selection} disabled onPress={onPress} />
          <IconLabelButton
            icon="scan"
            padding={12}
            backgroundColor={Colors.Primary.white}
            label={sample('Scan', '掃描')}
          />
          <IconLabelButton icon="chevronForward" size={16} labelPosition="left" label={sample('All', '全部')} />
        </View>
        <Text type="Label2LightGrey700" testID="presses">
          {presses}
        </Text>
      </Specimen>
      <Specimen name="Image button">
        <ImageButton iconSrc={getImage('camera')} onPress={onPress}>
          {sample('Take a photo', '拍攝相片')}
        </ImageButton>
      </Specimen>
      <Specimen name="Wheels and badges">
        <View style={styles.row}>
          <LoadingWheel />
          <LoadingWheel size={24} />
          <LoadingIndicator color="brand" size="LG" />
          {[3, 12].map((count) => (
            <View key={count} style={styles.badged}>
              <Icon name="alert" size={24} />
              <CountBadge count={count} />
            </View>
          ))}
          <CountBadge count={9} mode="filter" />
          <CountBadge count={2} mode="filter" size="S" />
        </View>
      </Specimen>
    </>
  );
}

/**
 * The row wraps, so a narrow screen moves buttons to a new line instead of cutting them off. The
 * padding in `badged` makes the box around the icon larger than the icon itself, which gives the
 * badge some room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  badged: { padding: 4 },
});
