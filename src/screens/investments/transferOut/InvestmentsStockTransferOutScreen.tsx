import './titleTexts';
import './texts';
import { useState } from 'react';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { rememberOwner } from '#/core/state/flow/flowOwners';
import { useOwnFlow } from '#/core/state/flow/useOwnFlow';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useInvestmentLocale } from '#/domain/investments/instruments/markets';
import {
  resetTransferOut,
  setStocksToTransferOut,
  setTransferOutExchangeCountryCode,
  setTransferOutIsTncChecked,
} from '../state/transferOutState';
import { BrokerInputDetails } from './broker/BrokerInputDetails';
import { Confirmation } from './confirmation/Confirmation';
import { InvestmentsStockTransferOutStep as Step, TRANSFER_OUT_STEPS } from './InvestmentsStockTransferOutStep';
import { Details } from './steps/Details';
import { Intro } from './steps/Intro';
import { NoStocksAvailable } from './steps/NoStocksAvailable';
import { StockCountrySelection } from './steps/StockCountrySelection';
import { Success } from './steps/Success';
import { StockSelection } from './stocks/StockSelection';
import { correctChoice, isChosen, toStockToTransfer } from './stocks/stocksToTransfer';
import { submitTransferOut } from './submitTransferOut';
import { TransferOutErrorCodes } from './TransferOutErrors';
import { readTransferableStocks, useTransferableStocks } from './useTransferableStocks';

const MARKETS = [InvestmentExchangeCountryCode.Hk, InvestmentExchangeCountryCode.Us];

export function InvestmentsStockTransferOutScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [step, setStep] = useState<Step>(Step.INTRO);
  const { stocks, isLoading, refetch } = useTransferableStocks();
  const supportedLanguage = useInvestmentLocale();
  const draft = useTypedSelector((state) => state.investments.transferOut);

  useOwnFlow('investments.transferOut', resetTransferOut);

  const move = (by: 1 | -1) => setStep(TRANSFER_OUT_STEPS[TRANSFER_OUT_STEPS.indexOf(step) + by] ?? step);
  const goOn = () => move(1);
  const goBack = () => (step === Step.INTRO || step === Step.SUCCESS || isEmpty ? leave() : move(-1));
  const leave = () => NavigationService.goBack();
  const isEmpty = stocks && MARKETS.every((market) => stocks[market].length === 0);

  const submission = useSubmission(submitTransferOut, {
    onDone() {
      dispatch(resetTransferOut());
      setStep(Step.SUCCESS);
    },
    onRefused({ errorCode }) {
      openErrorAlert({ errorCodeToTranslate: errorCode });
      if (errorCode === TransferOutErrorCodes.sharesNotAvailable) void chooseAgain();
    },
  });
  useBackHandler({ backHandler: goBack, isDisabled: submission.isSubmitting || submission.page !== undefined });

  function selectCountry(country: InvestmentExchangeCountryCode) {
    if (country !== draft.selectedExchangeCountryCode) {
      // Each market has brokers of its own, and what was agreed to was another transfer.
      dispatch(resetTransferOut());
      dispatch(setTransferOutExchangeCountryCode(country));
      dispatch(setStocksToTransferOut((stocks?.[country] ?? []).map(toStockToTransfer)));
    }
    goOn();
  }

  async function chooseAgain() {
    const country = draft.selectedExchangeCountryCode;
    const isStillOwn = dispatch(rememberOwner('investments.transferOut'));
    const left = country && (await readTransferableStocks(country, supportedLanguage).catch(() => undefined));
    if (!left || !isStillOwn()) return;
    dispatch(setStocksToTransferOut(correctChoice(draft.stocksToTransferOut, left)));
    dispatch(setTransferOutIsTncChecked(false));
    setStep(left.length > 0 ? Step.STOCK_SELECTION : Step.STOCK_COUNTRY_SELECTION);
  }

  function submit() {
    const { selectedExchangeCountryCode, stocksToTransferOut, brokerDetails } = draft;
    if (!selectedExchangeCountryCode) return;
    const { brokerName, ...details } = brokerDetails;
    submission.submit({
      exchangeCountryCode: selectedExchangeCountryCode,
      stocks: stocksToTransferOut
        .filter(isChosen)
        .map(({ ric, totalTransferSharesQuantity: quantity }) => ({ ric, quantity })),
      brokerDetails: details,
    });
  }

  if (step === Step.SUCCESS) return <Success />;

  const topBar = (
    <TopNavBar
      leftComponent={{ icon: step === Step.INTRO ? 'close' : 'chevronBack', onPress: goBack }}
      centerComponent={t('investments.stockTransferFlow.title')}
      progress={TRANSFER_OUT_STEPS.indexOf(step) / (TRANSFER_OUT_STEPS.length - 1)}
    />
  );

  const pages: Record<Exclude<Step, 'SUCCESS'>, () => React.ReactNode> = {
    [Step.INTRO]: () => <Intro onPressNext={goOn} />,
    [Step.DETAILS]: () => <Details onPressNext={goOn} />,
    [Step.STOCK_COUNTRY_SELECTION]: () => (
      <StockCountrySelection
        markets={MARKETS.map((country) => {
          const held = stocks?.[country] ?? [];
          const stockCount = held.map(toStockToTransfer).filter(isChosen).length;
          return { country, stockCount, hasOddLots: held.length > stockCount };
        })}
        onSelect={selectCountry}
      />
    ),
    [Step.STOCK_SELECTION]: () => <StockSelection onPressNext={goOn} />,
    [Step.BROKER_INPUT_DETAILS]: () => <BrokerInputDetails onPressNext={goOn} />,
    [Step.CONFIRMATION]: () => <Confirmation isSubmitting={submission.isSubmitting} onConfirm={submit} />,
  };

  function drawPage() {
    if (!stocks) return isLoading ? <FullscreenLoadingWheel /> : <FullscreenError refetch={refetch} />;
    return isEmpty ? <NoStocksAvailable /> : pages[step as keyof typeof pages]();
  }

  return (
    <SubmissionFrame submission={submission} onLeave={leave}>
      {topBar}
      {drawPage()}
      {errorAlert}
    </SubmissionFrame>
  );
}
