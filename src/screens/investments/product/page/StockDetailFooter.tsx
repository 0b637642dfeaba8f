/*
 * Puts the buy and sell buttons under a stock's details. The US trading state, the questionnaire
 * answers and the account's consent flag all go into useStockTradeActions, which answers with what
 * each button shows and does when pressed. The JSX lays that answer out and decides nothing
 * itself. The tooltip, the permission modal and the error alert stand outside the footer, so they
 * can render when neither button does.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { useGetCustomerInvestmentAccountQuery } from '#/domain/investments/investmentAccount.generated';
import { PermissionEnablementModal } from '../../lists/trade/PermissionEnablementModal';
import { UsTradeActivationTooltip } from '../../lists/trade/UsTradeActivationTooltip';
import { useStockTradeActions } from '../../lists/trade/useStockTradeActions';
import { useUsTradeActivation } from '../../lists/trade/useUsTradeActivation';
import { useInvestmentProfileQuestionAnswers } from '../../profile/questions/useInvestmentProfileQuestionAnswers';
import type { GetInvestmentStockInfoQuery } from '../quotes/quotes.generated';

const BUTTON_GAP = 15;

type Props = { info: GetInvestmentStockInfoQuery['stockInfo']; isOwning: boolean };

/** Buy and Sell. Nothing where the customer can do neither. */
export function StockDetailFooter({ info, isOwning }: Props) {
  const t = useTranslation();
  const { ric, exchangeCountryCode, etfTypeByKiv, isRightsIssue } = info;
  const usTrading = useUsTradeActivation(exchangeCountryCode);
  const { questionAnswerMap } = useInvestmentProfileQuestionAnswers();
  // Undefined until the query has data, and the reads below allow for an absent account too.
  const account = useGetCustomerInvestmentAccountQuery().data?.customer.investmentAccount;

  // Without an account the consent counts as not revoked, because the fallback is false. usTrading
  // is the same object that drives the tooltip below, so the buttons and the tooltip work from one
  // state.
  const actions = useStockTradeActions({
    ric,
    exchangeCountryCode,
    etfTypeByKiv,
    isRightsIssue,
    isOwning,
    usTrading,
    hasRevokedHKIDRConsent: account?.hkidrConsentRevoked ?? false,
    questionAnswers: questionAnswerMap,
  });

  return (
    <>
      <UsTradeActivationTooltip
        isVisible={usTrading.isVisible}
        isAwaited={usTrading.isAwaited}
        onPress={usTrading.onPress}
      />
      {(actions.isBuyDisplayed || actions.isSellDisplayed) && (
        <CtaFooter footerStyle={styles.footer} fallbackBackgroundColor={Colors.Supporting.background}>
          <View style={styles.buttons}>
            {actions.isBuyDisplayed && (
              <View style={styles.button}>
                <Button
                  label={t('investments.stockDetails.cta.buy')}
                  onPress={actions.onPressBuy}
                  isLoading={actions.isBuyLoading}
                  isDisabled={actions.isBuyDisabled}
                />
              </View>
            )}
            {actions.isSellDisplayed && (
              <View style={styles.button}>
                <Button
                  type="secondary"
                  label={t('investments.stockDetails.cta.sell')}
                  onPress={actions.onPressSell}
                  isLoading={actions.isSellLoading}
                  isDisabled={actions.isSellDisabled}
                />
              </View>
            )}
          </View>
        </CtaFooter>
      )}
      <PermissionEnablementModal {...actions.permissionEnablementModalProps} />
      {actions.errorAlert}
    </>
  );
}

/**
 * Each button's box has flex 1, so two buttons share the row equally with 15 between them, and a
 * single one fills the whole width.
 */
const styles = StyleSheet.create({
  footer: { position: 'relative' },
  buttons: { flexDirection: 'row', gap: BUTTON_GAP },
  button: { flex: 1 },
});
