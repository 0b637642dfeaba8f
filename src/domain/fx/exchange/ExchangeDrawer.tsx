import '../texts';
import './texts';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { Confirmation } from '../order/Confirmation';
import { OneTimeFields } from '../order/OneTimeFields';
import type { FxOrderFragment } from '../order/order.generated';
import type { ExchangeTerms } from '../order/useOneTimeExchange';
import { useOneTimeExchange } from '../order/useOneTimeExchange';
import type { Selection } from '../pickers/Selection';
import { useExchangeSides } from '../pickers/useExchangeSides';
import { DoneSheet } from './DoneSheet';
import { ExchangeDisclaimer } from './ExchangeDisclaimer';
import type { InitialSelection } from './ExchangeGate';
import { useIsFxMaintenanceEnabled } from './flags';
import { MaintenanceNotice } from './MaintenanceError';
import { SubmissionCover } from './SubmissionCover';
import { getSelectionCurrencies } from './selectionCurrencies';
import { TypedAmount } from './TypedAmount';

type Props = ExchangeTerms & { drawer: Visibility; initBuySelection: InitialSelection };

/** A compact exchange over another screen. It asks the bank for nothing until it is opened, and starts afresh each time. */
export function ExchangeDrawer({ initBuySelection, ...props }: Props) {
  const { drawer } = props;
  const t = useTranslation();
  const [opening, setOpening] = useState({ count: 0, isVisible: false });
  if (opening.isVisible !== drawer.isVisible)
    setOpening({ count: opening.count + Number(drawer.isVisible), isVisible: drawer.isVisible });
  const isUnderMaintenance = useIsFxMaintenanceEnabled();
  const { customer, hasError, refetch } = useDepositAccounts({ skip: opening.count === 0 });
  const [mainAccountId, setMainAccountId] = useState<string>();
  if (customer && !mainAccountId) setMainAccountId(customer.mainAccount.id);

  if (opening.count === 0) return null;
  if (isUnderMaintenance || (hasError && !mainAccountId)) {
    return (
      <ScrollViewDrawer title={t('accounts.fx.exchange.title')} isVisible={drawer.isVisible} onDismiss={drawer.hide}>
        {isUnderMaintenance ? <MaintenanceNotice /> : <ErrorBlock onRetryPress={refetch} />}
      </ScrollViewDrawer>
    );
  }
  if (!mainAccountId) return null;

  const { buyCurrency, sellCurrency } = getSelectionCurrencies(initBuySelection.currency);
  return (
    <DrawerExchange
      {...props}
      key={opening.count}
      sell={{ currency: sellCurrency, id: mainAccountId }}
      buy={{ ...initBuySelection, currency: buyCurrency, id: initBuySelection.id ?? mainAccountId }}
    />
  );
}

function DrawerExchange({
  drawer,
  sell,
  buy,
  ...terms
}: Omit<Props, 'initBuySelection'> & { sell: Selection; buy: Selection }) {
  const t = useTranslation();
  const sides = useExchangeSides(sell, buy);
  const [result, setResult] = useState<FxOrderFragment>();
  const exchange = useOneTimeExchange({
    ...terms,
    sides,
    isAway: !drawer.isVisible || result !== undefined,
    onDone: setResult,
  });
  const { submission, review } = exchange;

  function leave() {
    review.hide();
    drawer.hide();
  }

  return (
    <>
      <ScrollViewDrawer
        title={t('accounts.fx.exchange.title')}
        isVisible={drawer.isVisible && !review.isVisible && !result}
        onDismiss={drawer.hide}
        primaryBtn={exchange.reviewButton}
        contentContainerStyle={styles.body}
      >
        <OneTimeFields exchange={exchange} />
        <ExchangeDisclaimer buyCurrency={sides.buy.currency} sellCurrency={sides.sell.currency} />
      </ScrollViewDrawer>
      <Confirmation exchange={exchange} />
      {drawer.isVisible && exchange.errorAlert}
      {drawer.isVisible && (
        <SubmissionCover
          submission={submission}
          onLeave={leave}
          headline={<TypedAmount sides={sides} amounts={exchange.inputs.inputData} />}
        />
      )}
      <DoneSheet
        isVisible={drawer.isVisible && result !== undefined}
        onClose={drawer.hide}
        title={t('accounts.fx.result.done.title')}
        description={t('accounts.fx.result.drawer.description', {
          sold: amountWithCurrency(result?.sellAmount, sides.sell.currency),
          bought: amountWithCurrency(result?.buyAmount, sides.buy.currency),
        })}
      />
    </>
  );
}

const styles = StyleSheet.create({ body: { gap: Spacings.M, paddingHorizontal: Spacings.L } });
