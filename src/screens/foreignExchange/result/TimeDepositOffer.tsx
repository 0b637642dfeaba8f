import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { floatToPercentage } from '#/components/numbers/percentages';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { TimeDepositOfferDrawer } from './TimeDepositOfferDrawer';
import type { ExchangeOffer } from './useExchangeOffers';

type Props = {
  accountId: string;
  currency: CurrencyCode;
  offers: readonly ExchangeOffer[];
  setSelected: (offer: ExchangeOffer | undefined) => void;
};

/** Offers to put what was bought on deposit, once. */
export function TimeDepositOffer({ accountId, currency, offers, setSelected }: Props) {
  const t = useTranslation();
  const { customer } = useDepositAccounts();
  const drawer = useIsVisible();
  const giveUpAlert = useIsVisible();
  const [isGivenUp, setIsGivenUp] = useState(false);
  const [best] = offers;

  function onPressGiveUpOffer() {
    setIsGivenUp(true);
    setSelected(undefined);
    giveUpAlert.show();
  }

  function keepOffer() {
    setIsGivenUp(false);
    giveUpAlert.hide();
  }

  function select(offer: ExchangeOffer) {
    drawer.hide();
    setSelected(offer);
  }

  return (
    <>
      {best && !isGivenUp && customer?.mainAccount.id === accountId && (
        <Card disableShadow px="M" py="M" mt="M">
          <View style={styles.offer}>
            <Text type="H4MediumBlack" textAlign="center">
              {t('accounts.fx.td.offer.title', { rate: floatToPercentage(best.terms.interestRate) })}
            </Text>
            <Text type="Label1LightGrey700" textAlign="center">
              {t('accounts.fx.td.offer.description')}
            </Text>
            <Button type="secondary" size="SM" label={t('accounts.fx.td.offer.view')} onPress={drawer.show} />
            <Button type="tertiary" size="SM" label={t('accounts.fx.td.offer.giveUp')} onPress={onPressGiveUpOffer} />
          </View>
        </Card>
      )}
      <TimeDepositOfferDrawer
        isVisible={drawer.isVisible}
        hide={drawer.hide}
        currency={currency}
        items={offers}
        onSelectProduct={select}
      />
      <PopupAlert
        isVisible={giveUpAlert.isVisible}
        onCancel={keepOffer}
        title={t('accounts.fxFlow.td.giveUpPopup.title')}
        description={t('accounts.fxFlow.td.giveUpPopup.description')}
        primaryButton={{ label: t('accounts.fxFlow.td.giveUpPopup.confirmBtn'), onPress: giveUpAlert.hide }}
        secondaryButton={{ label: t('accounts.fxFlow.td.giveUpPopup.cancelBtn'), onPress: keepOffer }}
      />
    </>
  );
}

const styles = StyleSheet.create({ offer: { gap: Spacings.S, alignItems: 'center' } });
