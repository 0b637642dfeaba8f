/*
 * Places ordinary modules, list rows and form fields on a ThemedGround, to show how they look
 * against the background of the active theme. One specimen is a page to read, the other a form
 * with a progress bar. No theme is chosen here; the components are left to pick it up themselves.
 * The three form fields are controlled: their values live in state and come back through the
 * change handlers, so typing works while buttons do nothing. The design kit's Error is imported as
 * ErrorBlock, which keeps the built-in Error usable under its own name.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { Divider } from '#/designKit/divider/Divider';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { ListItem } from '#/designKit/listItem/ListItem';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Module } from '#/designKit/moduleContainer/Module';
import { CodeInput } from '#/designKit/numericInput/CodeInput';
import { NumericInput } from '#/designKit/numericInput/NumericInput';
import { Pill } from '#/designKit/pill/Pill';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import { ThemedGround } from '#/designKit/styleThemes/ThemedGround';
import { TextInput } from '#/designKit/textInput/TextInput';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { Specimen, useSample } from '../Specimen';

/**
 * Shared by the header, retry, list and button presses; being named like the prop, it fits the {
 * label, onPress } shorthand.
 */
const onPress = () => {};

/** The same pages in whichever style theme runs. */
export function Themes() {
  const s = useSample();
  // Starts with the same text in both languages, since it stands for something the user typed and
  // doesn't go through s.
  const [nickname, setNickname] = useState('Wing');
  // The type includes undefined so that the field can be empty, which is different from an amount
  // of 0. The starting 1250 is below the 2,000.00 named in the error message. That message is
  // passed unconditionally, so it remains after the amount is raised to, say, 2500.
  const [amount, setAmount] = useState<number | undefined>(1250);
  // Kept as a string because a code is a row of characters: as a number, '048' would lose its
  // leading zero. The three starting characters let the masked look be seen before anything is
  // typed.
  const [code, setCode] = useState('481');

  // Only the modules, the markdown, the insights box and the error card sit in the padded column.
  // The section header, list item and loading row come after it, directly on the ground, so the
  // column's padding of 24 doesn't narrow them. Moving them inside would add that inset to
  // whatever they have themselves. In the first module, one field has a label icon and the other
  // an error, which puts the normal and the failing look next to each other.
  return (
    <>
      <Specimen name="Modules on the themed ground" height={1000}>
        <ThemedGround style={styles.fill}>
          <View style={styles.column}>
            <Module
              headerTitle={s('Your benefits', '你的禮遇')}
              onHeaderButtonPress={onPress}
              footer={<Button type="secondary" size="SM" rightIcon="chevronDown" label={s('This year', '今年')} />}
            >
              <Pill type="POSITIVE" text={s('Active', '生效中')} />
              <KeyValueField my="S" keyTitle={s('Earned', '已賺取')} value="1,820.50 HKD" hasLabelIcon />
              <Divider />
              <KeyValueField mt="S" keyTitle={s('Shortfall', '尚欠')} value="80.00 HKD" hasError />
            </Module>
            <Markdown>
              {s(
                'Keep **HKD 100,000** to stay a member. [See the terms](https://example.com).',
                '維持 **HKD 100,000** 結餘即可保留會籍。[查看條款](https://example.com)。',
              )}
            </Markdown>
            <InsightsBox
              isVisible
              type="blue"
              borderRadius={16}
              description={s('Your plan renews in March.', '你的計劃將於 3 月續期。')}
              secondaryBtn={{ label: s('View', '查看'), onPress }}
            />
            <Card disableShadow>
              <ErrorBlock imageSize="MODULE" onRetryPress={onPress} />
            </Card>
          </View>
          <SectionHeader title={s('Today', '今天')} rightLabel="+312.08" />
          <ListItem title={s('Interest', '利息')} description="09:41" rightIcon="chevronForward" onPress={onPress} />
          <LoadingActivityItemSkeleton />
          <LoadingWheel />
        </ThemedGround>
      </Specimen>
      <Specimen name="A form on the themed ground" height={720}>
        <ThemedGround style={styles.fill}>
          <TopNavBar leftComponent={BackButtonProps} centerComponent="KivPlus" progress={0.5} />
          <UserInputTemplate
            title={s('Top up to qualify', '存款以符合資格')}
            primaryBtn={{ label: s('Continue', '繼續'), onPress }}
            secondaryBtn={{ label: s('Later', '稍後'), onPress }}
          >
            <TextInput title={s('Goal', '目標')} value={nickname} onChangeText={setNickname} rightIcon="edit" />
            <NumericInput
              placeholder={s('Top-up', '存入金額')}
              unit="HKD"
              value={amount}
              onChangeValue={setAmount}
              errorMessage={s('At least 2,000.00 HKD', '最少 2,000.00 HKD')}
            />
            <View style={styles.code}>
              <CodeInput label={s('Invitation code', '邀請碼')} value={code} onChangeText={setCode} masked />
            </View>
          </UserInputTemplate>
        </ThemedGround>
      </Specimen>
    </>
  );
}

/**
 * With flex: 1 the ground stretches over the full specimen, 1000 or 720 high, so the themed
 * background also shows below the last item. The gap of 16 spaces the column's children, which
 * therefore need no margins of their own.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, column: { padding: 24, gap: 16 }, code: { marginTop: 24 } });
