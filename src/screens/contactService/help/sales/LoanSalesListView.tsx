/*
 * Explains the loan topics in a bordered box, with an icon, a name and a short description for
 * each. It is for reading only: it takes no props, handles no press and does not know which topic
 * is picked in the input above it on HelpCentreContactScreen.
 */
import '../helpCentreTexts';
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getTopicText } from '../../chat/state/getTopicText';
import { LoanSalesTopic } from './contactCategories';

/**
 * The rows follow the order of LoanSalesTopic, whose keys fill that input, so both lists read
 * alike. A topic added there does not turn up here by itself: it needs a row with an icon and a
 * gradient, and a description text.
 */
const ROWS = [
  [LoanSalesTopic.salesInstantLoan, 'cashLoan', Gradients.Main.S2BluePurple],
  [LoanSalesTopic.salesSplitPurchase, 'splitInstalments', Gradients.Main.S7PinkYellow],
  [LoanSalesTopic.salesInstantClear, 'balanceTransfer', Gradients.Main.S4BlueGreen],
  [LoanSalesTopic.salesOtherLoan, 'borrow', Gradients.Main.S5PurpleBlue],
] as const;

type ItemProps = { iconName: KivIconName; gradient: GradientColors; title: string; description: string };

/**
 * A description of nothing but white space counts as none, so no blank line takes up room under
 * the title. The other branch is null because a bare string, even an empty one, does not belong in
 * a View outside a Text.
 */
function LoanSalesListItem({ iconName, gradient, title, description }: ItemProps) {
  return (
    <View style={styles.row}>
      <GradientIcon iconName={iconName} width={20} height={20} gradient={gradient} />
      <View style={styles.texts}>
        <Text type="Label1LightBlack">{title}</Text>
        {description.trim() ? <Text type="Label2LightGrey700">{description}</Text> : null}
      </View>
    </View>
  );
}

export function LoanSalesListView() {
  const t = useTranslation();

  return (
    <View style={styles.box}>
      {ROWS.map(([topic, iconName, gradient]) => (
        <LoanSalesListItem
          key={topic}
          iconName={iconName}
          gradient={gradient}
          title={getTopicText(t, topic)}
          description={t(`contactService.contactCentreTopicDescription.${topic}`)}
        />
      ))}
    </View>
  );
}

/**
 * With flex 1 the texts take the width left beside the icon, so long lines wrap within the box.
 */
const styles = StyleSheet.create({
  box: {
    gap: Spacings.M,
    marginTop: Spacings.L,
    marginHorizontal: Spacings.L,
    padding: Spacings.ML,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.L },
  texts: { flex: 1, gap: Spacings.XS },
});
