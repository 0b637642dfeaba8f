/*
 * Small demo components that put shared widgets, navigation and a piece of app state on screen
 * with sample data. None takes props or depends on another, so one can be changed or dropped
 * alone; several only share the style sheet at the end. Those with something to try keep it in
 * local state, which is lost when the demo unmounts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PieChart } from '#/components/pieChart/PieChart';
import { SignaturePad } from '#/components/signaturePad/SignaturePad';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getCategoryColor } from '#/domain/activities/records/activityCategories';
import { StockCompanyLogo } from '#/domain/investments/instruments/StockCompanyLogo';
import { HeaderProgressCash } from '#/screens/investments/common/HeaderProgressCash';
import { makeRealIdAvailableItem } from '#/screens/investments/ipos/mockIpoItems';

export function CompanyLogoDemo() {
  // Starts undefined, which is also what the first button restores, so the logo can be seen with
  // no ticker, then with one, then without again.
  const [ticker, setTicker] = useState<string>();
  return (
    <View style={styles.logo}>
      <Text type="Label1MediumBlack">{`Ticker value: ${ticker ?? ''}`}</Text>
      <StockCompanyLogo ticker={ticker} size="LG" />
      <Button size="SM" label="Ticker is undefined" onPress={() => setTicker(undefined)} />
      <Button size="SM" label="Ticker is valid (2888)" onPress={() => setTicker('2888')} />
      <Button size="SM" label="Ticker is invalid (AB123)" onPress={() => setTicker('ABC123')} />
    </View>
  );
}

export function IPOSubscriptionDemo() {
  // The function form runs on the first render only, so later renders neither build the sample
  // item again nor overwrite what has been typed.
  const [ipoId, setIpoId] = useState(() => makeRealIdAvailableItem(1).ipo.id);

  // Goes back before navigating, so the subscription screen opens from the page underneath. In the
  // other order, going back would leave the screen just opened. The button is disabled while the
  // id is empty, so this is not run with an empty one.
  function open() {
    NavigationService.goBack();
    NavigationService.navigateWithParams(Routes.InvestmentsIPOSubscription, { ipoId });
  }

  return (
    <>
      <TextInput title="Enter IPO Id" value={ipoId} onChangeText={setIpoId} autoCorrect={false} />
      <Button label="Go to IPO Subscription" isDisabled={!ipoId} onPress={open} />
    </>
  );
}

export function NetworkStatusDemo() {
  // The selector picks this single field, so the text follows the connection type and other store
  // changes do not redraw it.
  const connectionType = useTypedSelector((state) => state.app.connectionType);
  return <Text type="BodyBoldBlack">{`Network state: ${connectionType}`}</Text>;
}

/**
 * Colours are added once, at module load, by looking up each category, so a category name here has
 * to be one that getCategoryColor accepts.
 */
const SPENDING = [
  { category: 'ATM', amount: 72 },
  { category: 'CashAdvance', amount: 108 },
  { category: 'FoodDrinks', amount: 180 },
  { category: 'Entertainment', amount: 280 },
  { category: 'GiftsDonations', amount: 380 },
].map((segment) => ({ ...segment, color: getCategoryColor(segment.category) }));

export function PieChartDemo() {
  // Holds the category of the last pressed segment. Until the first press it is undefined and no
  // text is drawn under the chart.
  const [pressed, setPressed] = useState<string>();
  return (
    <View style={styles.pie}>
      <PieChart size={300} strokeWidth={40} segments={SPENDING} onSegmentPress={({ category }) => setPressed(category)}>
        <Text type="H3MediumBlack">Some inner content</Text>
      </PieChart>
      {pressed && <Text type="H3MediumBlack">{pressed}</Text>}
    </View>
  );
}

/**
 * The sample amounts fit together: 10,000 buying power plus the 3,700 of the second bar and the
 * bubble makes the 13,700 cash value. The progress values are set by hand, so changing an amount
 * does not move a bar.
 */
export function ProgressDemo() {
  return (
    <View style={styles.cash}>
      <HeaderProgressCash
        rowItems={[
          { title: 'Buying power:', amount: 10_000, currency: 'HKD' },
          { title: 'Cash value:', amount: 13_700, currency: 'HKD' },
        ]}
        firstProgressBarItem={{ amount: 10_000, progress: 0.3, animationDuration: 1000, delay: 200 }}
        secondProgressBarItem={{ amount: 3700, progress: 1, filledColor: 'white' }}
        bottomBubbleItem={{ title: 'Whatever: ', amount: 3700, currency: 'HKD' }}
        minWidthProgressBar={20}
      />
    </View>
  );
}

export const SignatureDemo = () => <SignaturePad />;

const styles = StyleSheet.create({
  logo: { alignItems: 'center', gap: Spacings.M },
  pie: { alignItems: 'center', gap: Spacings.M },
  cash: { padding: Spacings.L, borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Gradients.DarkBlue },
});
