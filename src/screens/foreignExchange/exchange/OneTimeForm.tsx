/*
 * Runs a single exchange from the typed amount to the result. `useOneTimeExchange` holds the
 * inputs and the submission, and the page, the fields and the confirmation all draw on it. An
 * order that is done and one still processing both end in `finish`, which describes the result and
 * passes it to `completeFlow` with the caller's options.
 */
import { CurrencyCode, FxOrderOriginType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { ForeignExchangeTimeDepositReminderCard } from '#/domain/fx/exchange/reminderCards';
import { Confirmation } from '#/domain/fx/order/Confirmation';
import { OneTimeFields } from '#/domain/fx/order/OneTimeFields';
import type { FxOrderFragment } from '#/domain/fx/order/order.generated';
import type { ExchangeOrder } from '#/domain/fx/order/orderFx';
import { useOneTimeExchange } from '#/domain/fx/order/useOneTimeExchange';
import { useSideAccount } from '#/domain/fx/pickers/useSideAccount';
import { describeResult } from '../result/describeResult';
import { completeFlow } from './completeFlow';
import type { ExchangeFormProps } from './ExchangePage';
import { ExchangePage } from './ExchangePage';

export function OneTimeForm({ sides, header, completion }: ExchangeFormProps) {
  const source = useSideAccount(sides.sell);
  const { customer } = useDepositAccounts();
  // The result page offers the deposit, and only for what has reached the main account.
  const leadsToDeposit =
    sides.buy.currency === CurrencyCode.USD &&
    sides.buy.id === customer?.mainAccount.id &&
    !completion.skipSuccessScreen;

  // Reads `exchange`, which is declared below, so it must not be called before the hook has
  // returned.
  function finish(result: FxOrderFragment | undefined, order: ExchangeOrder, requestId?: string) {
    const params = describeResult(result, order, source.name, requestId);
    // `replace` takes the form off the stack, so the way back from the result does not lead to an
    // order already sent. A pending order passes false as the last argument, and its result is
    // then shown even with `skipSuccessScreen`.
    completeFlow(
      completion,
      (onClose) => NavigationService.replace(Routes.ForeignExchangeConfirmation, { ...params, onClose }),
      !params.isPending,
    );
    // Where the form stays, its quote is spent.
    if (completion.skipSuccessScreen) exchange.live.renew();
  }

  const exchange = useOneTimeExchange({
    sides,
    origin: FxOrderOriginType.Exchange,
    onDone: finish,
    onProcessing: finish,
  });

  return (
    <ExchangePage
      sides={sides}
      header={header}
      submission={exchange.submission}
      amounts={exchange.inputs.inputData}
      primaryBtn={exchange.reviewButton}
      offer={leadsToDeposit && <ForeignExchangeTimeDepositReminderCard />}
    >
      <OneTimeFields exchange={exchange} />
      <Confirmation exchange={exchange} />
      {exchange.errorAlert}
    </ExchangePage>
  );
}
