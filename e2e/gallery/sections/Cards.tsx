/*
 * Shows cards, modules, action buttons, info tiles and pills, along with a saved-entity preview.
 * Two pieces of state make it interactive: a count of presses shared by nearly everything that can
 * be pressed, and the currency chosen in the row of pill buttons. One list of currency codes feeds
 * both the grid of flags and that row.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrencyToCurrency } from '#/components/cornerIcon/CurrencyToCurrency';
import { Flag } from '#/components/cornerIcon/Flag';
import { GradientPill } from '#/components/gradientPill/GradientPill';
import { HorizontalPillButtons } from '#/components/gradientPill/HorizontalPillButtons';
import { ActionButton } from '#/components/pressableCard/ActionButton';
import { EntityListingPreview } from '#/components/pressableCard/EntityListingPreview';
import { InfoTile } from '#/components/pressableCard/InfoTile';
import { PressableCard } from '#/components/pressableCard/PressableCard';
import { Card } from '#/designKit/card/Card';
import { CardFooter } from '#/designKit/card/CardFooter';
import { CardHeader } from '#/designKit/card/CardHeader';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Module } from '#/designKit/moduleContainer/Module';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Specimen, useSample } from '../Specimen';

/**
 * Each specimen sets variants of one component side by side. The action buttons run through their
 * themes first and then through the active, loading and disabled states. One gradient pill repeats
 * its text four times, so it cannot fit on one line and shows how the overflow is handled.
 */
export function Cards() {
  const sample = useSample();
  // Shown only in the text of the gradient card, yet raised from all over the section: pressing
  // "View" in the first card's footer changes the number in the second card.
  const [presses, setPresses] = useState(0);
  // Starts at a code that is in the list below, so one pill is active from the beginning. The row
  // does not hold the choice itself: it reports a press, and the new value comes back to it as
  // activeValue.
  const [currency, setCurrency] = useState('HKD');
  // Also given to the disabled card and the disabled action button. If either let a press through,
  // the count in the gradient card would go up.
  const press = () => setPresses(presses + 1);
  // Thirteen codes, which in a grid of five columns make rows of 5, 5 and 3, so the last row is
  // left partly filled. As a single line of pills they are wider than a phone and need scrolling.
  // Each code is also its own key in both places, so none may appear twice.
  const currencies = ['HKD', 'USD', 'CNY', 'JPY', 'AUD', 'EUR', 'GBP', 'CAD', 'CHF', 'NZD', 'SGD', 'THB', 'KRW'];

  // The pills are drawn from the values of PillType, so a new type shows up by itself. In English
  // each is labelled with its own type in lower case, while in Chinese they all carry the same
  // text and differ only in colour. The plain cards pass disableShadow, and the bordered one is
  // also disabled, to set these looks against the default card at the top.
  return (
    <>
      <Specimen name="Card">
        <Card>
          <CardHeader label={sample('Time deposit', '定期存款')} icon="moreInfo">
            <Pill type="POSITIVE" text={sample('Active', '生效中')} />
          </CardHeader>
          <Text type="H2BoldBlack" mx="L">
            100,000.00 HKD
          </Text>
          <CardFooter
            label={sample('Matures on 12 March 2027', '2027年3月12日到期')}
            buttonProps={{ label: sample('View', '查看'), type: 'secondary', onPress: press }}
          />
        </Card>
        <Card
          gradient="S5PurpleBlue"
          gradientDirection="topLeftToBottomRight"
          padding="ML"
          disableShadow
          onPress={press}
        >
          <Text type="H4BoldWhite">{sample('Up to 3.80% on new funds', '新資金年利率高達 3.80%')}</Text>
          <Text type="Label2LightWhite">{sample(`Pressed ${presses} times`, `已按 ${presses} 次`)}</Text>
        </Card>
        <Card borderColor={Colors.Supporting.grey200} padding="M" disableShadow onPress={press} disabled>
          <Text type="Label1LightGrey700">{sample('Loading your membership', '正在載入你的會籍')}</Text>
        </Card>
        <PressableCard useShadowB onPress={press} accessibilityLabel={sample('Chat with us', '與我們對話')}>
          <Text type="Label1MediumBlack" textAlign="center" m="M">
            {sample('Chat with us', '與我們對話')}
          </Text>
        </PressableCard>
      </Specimen>
      <Specimen name="Module, NonScrollableList">
        <Module
          headerTitle={sample('Your currencies', '你的貨幣')}
          headerButtons={[
            { icon: 'moreInfo', onPress: press },
            { icon: 'chevronForward', onPress: press },
          ]}
          footer={<CurrencyToCurrency fromCurrency="HKD" toCurrency="JPY" />}
        >
          <NonScrollableList
            isGrid
            columns={5}
            gap={Spacings.SM}
            data={currencies}
            keyExtractor={({ item }) => item}
            renderItem={({ item }) => <Flag currency={item} size={36} />}
          />
        </Module>
      </Specimen>
      <Specimen name="ActionButton on dark" isDark>
        <ActionButton theme="inverted" icon="bankTransfer" label={sample('Transfer', '轉賬')} onPress={press} />
      </Specimen>
      <Specimen name="ActionButton, InfoTile">
        <View style={styles.spread}>
          <ActionButton icon="addMoney" label={sample('Add money', '存入款項')} onPress={press} />
          <ActionButton icon="statement" label={sample('Statements', '結單')} onPress={press} theme="outlined" />
          <ActionButton icon="copy" label={sample('Documents', '文件')} onPress={press} theme="minimal" />
        </View>
        <View style={styles.spread}>
          <ActionButton icon="star" label={sample('Watching', '已加入自選')} onPress={press} isActive />
          <ActionButton icon="share" label={sample('Share', '分享')} onPress={press} isLoading />
          <ActionButton icon="bankTransfer" label={sample('Transfer', '轉賬')} onPress={press} isDisabled />
        </View>
        <View style={styles.spread}>
          <InfoTile
            top={sample('This month', '本月')}
            middle="312.08 HKD"
            bottom={sample('Interest', '利息')}
            onInfoPress={press}
          />
          <InfoTile middle="3.60%" bottom={sample('a year', '年利率')} />
        </View>
      </Specimen>
      <Specimen name="Pill, GradientPill">
        <View style={styles.wrap}>
          {Object.values(PillType).map((type) => (
            <Pill key={type} type={type} text={sample(type.toLowerCase(), '處理中')} />
          ))}
          <Pill
            type="PROGRESS"
            text={sample('3 days left', '尚餘 3 日')}
            prefixiIconProps={{ name: 'timer', size: 14 }}
            textProps={{ ml: 'XS' }}
          />
          <Pill type="WHITE" text={sample('Special offer', '限時優惠')} gradientColors={Gradients.Text.T3PurpleBlue} />
          <GradientPill description={sample('Next milestone', '下一個里程碑')} />
          <GradientPill description="KivPlus" gradient={Gradients.KivPlus.BenefitsPill} fontType="Label2MediumBlack" />
          <GradientPill
            description={sample('A long offer that cannot fit on one line, ', '這項優惠的名稱太長，').repeat(4)}
          />
        </View>
      </Specimen>
      <Specimen name="HorizontalPillButtons" height={64}>
        <HorizontalPillButtons
          aria-label={sample('Currency', '貨幣')}
          containerStyle={styles.pills}
          buttons={currencies.map((key) => ({ key, value: key }))}
          activeValue={currency}
          onPressPill={({ value }) => setCurrency(value)}
        />
      </Specimen>
      <Specimen name="EntityListingPreview">
        <View style={styles.spread}>
          <EntityListingPreview name={sample('Japan, autumn', '日本秋季之旅')} />
        </View>
      </Specimen>
    </>
  );
}

/**
 * `spread` shares out the free width around its items, `wrap` lets pills of unequal length run on
 * to new lines, and `pills` pushes the scrolling row down from the top border. That row sits in a
 * box of height 64 with a border of 1 above and below. Of the 62 left inside, the margin of 14
 * takes its part and 48 remain for the pills; anything taller is cut off, as the box hides its
 * overflow.
 */
const styles = StyleSheet.create({
  spread: { flexDirection: 'row', justifyContent: 'space-around' },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pills: { marginTop: 14 },
});
