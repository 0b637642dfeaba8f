/*
 * Holds the two sheets for cancelling a limit order: one that asks for confirmation and one that
 * says the request was received. Neither sends anything or keeps state; the caller controls
 * visibility and loading and does the cancelling in onConfirm.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { CurrencyToCurrency } from '#/components/cornerIcon/CurrencyToCurrency';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Spacings } from '#/designKit/theme/Spacings';
import { DoneSheet } from '#/domain/fx/exchange/DoneSheet';
import { FactList } from '../exchange/FactList';

/**
 * What both sheets need from their caller, who must set isVisible to false itself after onClose.
 */
type Sheet = { isVisible: boolean; onClose: () => void };

type Props = Sheet & {
  isLoading: boolean;
  onConfirm: () => void;
  sellCurrency: string;
  buyCurrency: string;
  /**
   * This label and the two below arrive ready to show, under the same names that useOrderLabels
   * returns.
   */
  amountLabel: string;
  targetPriceLabel: string;
  orderExpiryLabel: string;
};

/**
 * The rest, order, holds just the two currencies and the three labels. The button for leaving says
 * keep, because a plain cancel could be read as cancelling the order.
 */
export function CancellationModal({ isVisible, isLoading, onClose, onConfirm, ...order }: Props) {
  const t = useTranslation();
  const pair = <CurrencyToCurrency fromCurrency={order.sellCurrency} toCurrency={order.buyCurrency} />;

  return (
    <CustomMenuModal
      cancelLabel={t('common.cta.keep')}
      {...{ isVisible, isLoading, onClose }}
      title={t('accounts.fx.targetPrice.cancelOrder.title')}
      primaryBtn={{ label: t('common.cta.confirm'), onPress: onConfirm }}
    >
      <View style={styles.body}>
        <FactList
          facts={[
            [t('accounts.fx.targetPrice.pair'), pair],
            [t('accounts.fx.targetPrice.orderType'), t('accounts.fx.targetPrice.orderType.label')],
            [t('accounts.fx.targetPrice.amount'), order.amountLabel],
            [t('accounts.fx.targetPrice.price'), order.targetPriceLabel],
            [t('accounts.fx.recurringOrder.detail.fields.orderExpiry'), order.orderExpiryLabel],
          ]}
        />
      </View>
    </CustomMenuModal>
  );
}

/**
 * Speaks of a request received, and shows no facts of the order, so it needs only the sheet's own
 * props.
 */
export function CancellationReceivedModal(sheet: Sheet) {
  const t = useTranslation();
  return (
    <DoneSheet
      {...sheet}
      title={t('accounts.fx.targetPrice.cancelOrder.received.title')}
      description={t('accounts.fx.targetPrice.cancelOrder.received.description')}
    />
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Spacings.L } });
