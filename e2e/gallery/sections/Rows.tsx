/*
 * Gathers the row-shaped pieces: label and value lists, cards, numbered and plain steps, progress
 * steppers and rotating text. Sample texts are built first, with the timeline and the steps kept
 * in local arrays because more than one component shows them. That lets two variants be compared
 * on the same data. Long values and long labels sit next to short ones, so wrapping is visible in
 * both languages.
 */
import { StyleSheet, View } from 'react-native';
import { AnimatedText } from '#/components/animatedText/AnimatedText';
import { CurrencyToCurrency } from '#/components/cornerIcon/CurrencyToCurrency';
import { FadeInOutTextView } from '#/components/fadeInOutText/FadeInOutTextView';
import { CollapsibleInfoRowList } from '#/components/infoRow/CollapsibleInfoRowList';
import { InfoRow } from '#/components/infoRow/InfoRow';
import { InfoRowCard } from '#/components/infoRow/InfoRowCard';
import { ListItemPressedOverlay } from '#/components/pressableCard/ListItemPressedOverlay';
import { AtomicStepper } from '#/components/progressBar/AtomicStepper';
import { VerticalProgressList } from '#/components/progressBar/VerticalProgressList';
import { InstructionRow } from '#/components/steps/InstructionRow';
import { Steps } from '#/components/steps/Steps';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { Specimen, useSample } from '../Specimen';

/**
 * The amounts are ready-made strings such as '12,345,678,901.23 HKD', so the rows lay them out
 * without this code formatting a number.
 */
export function Rows() {
  const sample = useSample();
  // Given to the info icon of one row and to the value of another, as their press handlers. It is
  // created anew on each render, which matters only if a row is later memoised on its props.
  const noop = () => {};
  // Completed entries come first and open ones after, so the change from done to not done falls
  // between the second and third items. Only the second has a rightLabel, which shows how an entry
  // with a time lines up beside entries without one. The horizontal and the default stepper both
  // read this array, so an edit changes the two together.
  const timeline = [
    { isCompleted: true, title: sample('Opens', '開始認購'), description: sample('4 Jan', '1月4日') },
    {
      isCompleted: true,
      title: sample('Closes', '截止認購'),
      description: sample('7 Jan', '1月7日'),
      rightLabel: '09:00',
    },
    { isCompleted: false, title: sample('Allotment', '公佈結果'), description: sample('11 Jan', '1月11日') },
    { isCompleted: false, title: sample('Listing', '上市'), description: sample('12 Jan', '1月12日') },
  ];
  // The {amount} mark is left in the text on purpose: Steps receives the value through
  // stringsToInterpolate, as '200 HKD' in the first list and '$200' in the ordered one. Renaming
  // the mark means renaming that key in both places and in both languages. The second item has no
  // content, which covers a step made of a title alone. The as const keeps the icon names as
  // literals instead of plain strings.
  const steps = [
    {
      icon: { name: 'share', gradient: Gradients.Main.BrandDebit },
      title: sample('Share your code', '分享你的推薦碼'),
      content: sample('Send it to friends who are **new to Kiv**.', '傳送給**未曾使用 Kiv** 的朋友。'),
    },
    {
      icon: { name: 'star', gradient: Gradients.Main.BrandDebit },
      title: sample('You both get {amount}', '你們各得 {amount}'),
    },
  ] as const;

  // The rows prop is a list of groups, here of 4, 1 and 1 entries. That makes six, counting the
  // one with only a title, against a visibleRowCount of 5, so removing entries can leave nothing
  // to collapse. In the card, the pressed overlay shares a View with the amount row alone, which
  // keeps it apart from the row above. It comes before that InfoRow because later siblings are
  // painted on top, so the text stays above the overlay. The progress list mixes a checked step, a
  // numbered one with children and a bare title.
  return (
    <>
      <Specimen name="InfoRowList">
        <Module>
          <CollapsibleInfoRowList
            visibleRowCount={5}
            rows={[
              [
                { title: sample('Order details', '指示詳情') },
                { label: sample('Amount', '金額'), value: '12,345,678,901.23 HKD' },
                {
                  label: sample('Estimated interest at maturity, before fees', '預計到期利息（未扣除費用）'),
                  value: '1,785.21 HKD',
                  onInfoPress: noop,
                },
                {
                  label: sample('Payee', '收款人'),
                  value: sample(
                    'Chan Mei Ling Trading Company (Hong Kong) Limited',
                    '陳美玲國際貿易（香港）有限公司尖沙咀分行',
                  ),
                },
              ],
              [{ label: sample('Date', '日期'), value: sample('12 Mar 2027', '2027年3月12日'), onPressValue: noop }],
              [
                {
                  label: sample('Currencies', '貨幣'),
                  value: <CurrencyToCurrency fromCurrency="HKD" toCurrency="USD" />,
                },
              ],
            ]}
          />
        </Module>
      </Specimen>
      <Specimen name="InfoRowCard, ListItemPressedOverlay">
        <InfoRowCard
          header={
            <View style={styles.header}>
              <Text type="H4BoldWhite">{sample('Happy New Year', '恭喜發財')}</Text>
            </View>
          }
        >
          <InfoRow label={sample('From', '來自')} value={sample('Chan Mei Ling', '陳美玲')} />
          <View>
            <ListItemPressedOverlay />
            <InfoRow label={sample('Amount', '金額')} value="88.00 HKD" />
          </View>
        </InfoRowCard>
      </Specimen>
      <Specimen name="Steps, InstructionRow">
        <Steps
          title={sample('How it works', '如何參加')}
          titleGradient={Gradients.Text.T1BlueGreen}
          items={steps}
          stringsToInterpolate={{ amount: '200 HKD' }}
        />
        <Steps ordered items={steps} stringsToInterpolate={{ amount: '$200' }} />
        <Steps
          ordered
          theme="kiv_plus"
          isTitleMarkdown
          items={[{ title: sample('Join **KivPlus**', '加入 **KivPlus**') }]}
        />
        <InstructionRow
          iconName="scan"
          gradient={Gradients.Main.BrandDebit}
          fontType="Label1LightBlack"
          isVerticallyAlignCenter
          label={sample('Lay your card on a dark, flat surface, away from glare', '請將證件放在深色平面上，並避免反光')}
        />
      </Specimen>
      <Specimen name="AtomicStepper">
        <AtomicStepper direction="horizontal" items={timeline} />
        <AtomicStepper items={timeline} />
      </Specimen>
      <Specimen name="VerticalProgressList" height={210}>
        <VerticalProgressList
          steps={[
            { title: sample('Apply', '提交申請'), isChecked: true },
            {
              title: sample('Upload documents', '上載文件'),
              showOrder: true,
              children: <Text type="Label1LightGrey700">{sample('Your latest payslip', '你最近一期的糧單')}</Text>,
            },
            { title: sample('Get your answer', '查看結果') },
          ]}
        />
      </Specimen>
      <Specimen name="AnimatedText, FadeInOutTextView">
        <AnimatedText
          values={[sample('Checking your details…', '正在核對你的資料…'), sample('Nearly there…', '即將完成…')]}
          textProps={{ type: 'H3LightGrey700', textAlign: 'center' }}
        />
        <FadeInOutTextView
          type="Label1LightGrey700"
          values={[sample('You’re next in line', '下一位就是你'), sample('Have your ID card ready', '請準備好身份證')]}
        />
      </Specimen>
    </>
  );
}

/**
 * Rounds only the top corners, so the header's lower edge stays straight where the rows begin. The
 * brand background is needed for the white heading to be readable.
 */
const styles = StyleSheet.create({
  header: {
    padding: Spacings.L,
    borderTopLeftRadius: Theme.borderRadius.xl,
    borderTopRightRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.brand,
  },
});
