/*
 * Shows the new funds in the selected currency, with a prompt and a button below. useBannerConfig
 * supplies the prompt, the label and the action for that currency, and the drawer's button takes
 * the same label and action as the banner's, so the two offer the same thing. The info button
 * opens the drawer, whose visibility is held here.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { amountWithCurrency } from '#/components/numbers/money';
import { Tagger } from '#/core/analytics/Tagger';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Divider } from '#/designKit/divider/Divider';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { Coordinates } from '#/designKit/gradientView/gradientDirections';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { NewFunds } from '#/domain/deposits/products/types';
import { TimeDepositEvents, timeDepositTaggings } from '../timeDepositTaggings';
import { NewFundDrawer } from './NewFundDrawer';
import { useBannerConfig } from './useBannerConfig';

type Props = { newFunds: NewFunds; selectedCurrency: CurrencyCode; showExchange: () => void };

export function NewFundsExchangeBanner({ newFunds, selectedCurrency, showExchange }: Props) {
  const drawer = useIsVisible();
  const banner = useBannerConfig(selectedCurrency, showExchange);
  // A currency without an entry counts as 0 for both amounts, so the banner still draws.
  const { newFundsAmount = 0, referenceBalanceAmount = 0 } = newFunds[selectedCurrency] ?? {};

  // Only the info button leads here, so each tracked event stands for one press on it.
  function explain() {
    Tagger.track(timeDepositTaggings[TimeDepositEvents.TIME_DEPOSIT_HUB_RATE_NEW_FUNDS_INFO]);
    drawer.show();
  }

  // The drawer's visibility is held in this component, so its button has to clear it before
  // acting; the banner's own button runs the action alone.
  function actFromDrawer() {
    drawer.hide();
    banner.onPress();
  }

  return (
    <GradientView colors={Gradients.Deposit.Td} start={Coordinates.left} end={Coordinates.right} style={styles.box}>
      <UpperRow amount={amountWithCurrency(newFundsAmount, selectedCurrency)} onInfoPress={explain} />
      <Divider />
      <BottomRow {...banner} />
      <NewFundDrawer
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
        currency={selectedCurrency}
        referenceBalance={referenceBalanceAmount}
        newFundBalance={newFundsAmount}
        primaryBtn={{ label: banner.buttonLabel, onPress: actFromDrawer }}
      />
    </GradientView>
  );
}

/**
 * The amount is nested in the label's Text, so the two flow and wrap as one piece of text. The
 * explicit space is needed because JSX drops the line break between them.
 */
function UpperRow({ amount, onInfoPress }: { amount: string; onInfoPress: () => void }) {
  const t = useTranslation();

  return (
    <View style={styles.row}>
      <Text type="Label1LightBlack">
        {t('accounts.timeDeposit.newFund.info.label')}{' '}
        <Text type="Label1BoldBlack" hasTabularFigures>
          {amount}
        </Text>
      </Text>
      <InfoButton color={Colors.Primary.black} paddingLeft={Spacings.XS} onPress={onInfoPress} />
    </View>
  );
}

/**
 * Takes the hook's result whole, so the props follow its return type and a renamed field shows up
 * as a type error here.
 */
function BottomRow({ bannerPromptLabel, buttonLabel, onPress }: ReturnType<typeof useBannerConfig>) {
  return (
    <View style={styles.row}>
      <View style={styles.prompt}>
        <Text type="Label1BoldBlack">{bannerPromptLabel}</Text>
      </View>
      <Button type="secondary" size="SM" label={buttonLabel} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: Spacings.M, borderRadius: Theme.borderRadius.xl },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacings.M },
  prompt: { flex: 1, marginRight: Spacings.SM },
});
