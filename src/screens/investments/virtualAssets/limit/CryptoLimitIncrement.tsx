/*
 * Lets the customer pick a new virtual-asset limit on a slider and saves it. The parent owns the
 * query and passes its state in; this component shows a skeleton, an error, a note that no limit
 * is possible, or the slider, in that order of precedence. The slider works in positions, which
 * are translated to and from dollar amounts through one list of values. A successful save writes
 * the new limit to the Apollo cache, confirms it and closes the drawer.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import {
  generateSliderProjectedValues,
  getSliderStepPropsWithProjectedValues,
  getSliderValueFromProjectedValue,
} from '#/components/slider/projectedValues';
import { Slider } from '#/components/slider/Slider';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { Journey, Squad } from '#/core/log/logTags';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  GetRemainingCryptoLimitDocument,
  type GetRemainingCryptoLimitQuery,
  useRaiseCryptoLimitMutation,
} from '#/domain/investments/virtualAssets/virtualAssets.generated';
import { DEFAULT_DENOMINATION } from '../order/constants';
import { sliderLabelExtractor } from './sliderLabelExtractor';
import { useCryptoLimit } from './useCryptoLimit';

const LOG = { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_CRYPTO };
/**
 * Distance in dollars between neighbouring stops of the slider.
 */
const STEP = 1000;

type Props = {
  isLoading: boolean;
  isError: boolean;
  cryptoLimitData?: GetRemainingCryptoLimitQuery;
  /**
   * Called from the error block and also after a failed save, to fetch the limit afresh.
   */
  onRetry: () => unknown;
  onDismiss: () => void;
};

export function CryptoLimitIncrement({ isLoading, isError, cryptoLimitData, onRetry, onDismiss }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const limit = cryptoLimitData?.investmentRemainingExposureLimit;
  const { minimumCryptoLimit, maximumCryptoLimit, defaultTargetCryptoLimit } = useCryptoLimit(limit);
  // Stays undefined until the slider is moved, so the amount shown follows the limit in the data,
  // even when that arrives or changes after the first render.
  const [chosen, setChosen] = useState<number>();
  const [raiseLimit, { loading: isSaving }] = useRaiseCryptoLimitMutation({
    // The order form and the hub show what the new limit leaves.
    update(cache, { data }) {
      if (!data) return;
      // The mutation returns the whole limit object, so it can take the place of the query's
      // result without another request. Components that watch this query render again with it.
      cache.writeQuery({
        query: GetRemainingCryptoLimitDocument,
        data: { investmentRemainingExposureLimit: data.raiseCryptoLimit },
      });
    },
  });
  const { errorAlert, openErrorAlert } = useErrorAlert();

  // The skeleton is for the first load only; a refetch with a limit at hand keeps the slider in
  // place.
  if (isLoading && !limit) {
    return (
      <View style={styles.body}>
        <RectangleLoadingSkeleton width={160} height={40} borderRadius="m" containerStyle={styles.centred} />
        <RectangleLoadingSkeleton width="100%" height={32} borderRadius="l" />
      </View>
    );
  }
  // An error takes precedence over a limit that is still at hand, so an outdated amount cannot be
  // raised from here.
  if (isError || !limit) return <ErrorBlock imageSize="MODULE" onRetryPress={onRetry} />;
  // A missing preview counts as 0 in useCryptoLimit and ends here too. Leaving now means that the
  // slider values below are built only for a maximum above zero.
  if (maximumCryptoLimit <= 0) {
    return (
      <Text type="BodyLightGrey700" textAlign="center" mx="L" my="L">
        {t('investments.va.cryptoLimitIncrementDrawer.none')}
      </Text>
    );
  }

  // The index in this list is the slider position. If the list were 0, 1000, 2000, position 2
  // would stand for 2,000 dollars, and setChosen would store 2000 rather than 2.
  const values = generateSliderProjectedValues({
    min: minimumCryptoLimit,
    max: maximumCryptoLimit,
    stepConfigs: [{ min: 0, max: maximumCryptoLimit, step: STEP }],
    loggerContext: LOG,
  });
  // Used for the heading, the slider and the save alike, so they agree. While it equals the
  // present limit the confirm button is disabled, also when the customer has dragged the slider
  // away and back.
  const target = chosen ?? defaultTargetCryptoLimit;

  async function save() {
    try {
      // Awaited first, so the message and the closing follow only a save that went through. By
      // then the update function above has already written the cache.
      await raiseLimit({ variables: { input: { amount: target } } });
      const amount = amountWithCurrency(target, DEFAULT_DENOMINATION, 0);
      dispatch(
        showSnackbar({ message: t('investments.va.cryptoLimitIncrementDrawer.done', { amount }), isAboveCta: true }),
      );
      onDismiss();
    } catch (error) {
      // The drawer stays open with the chosen amount, so the customer can try again. The refetch
      // brings in the limit as the server has it, in case that is why the save was refused.
      openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) });
      onRetry();
    }
  }

  return (
    <View style={styles.body}>
      <Text type="BodyLightGrey700" textAlign="center">
        {t('investments.va.cryptoLimitIncrementDrawer.description')}
      </Text>
      <Text type="H1BoldBlack" textAlign="center" hasTabularFigures aria-live="polite">
        {amountWithCurrency(target, DEFAULT_DENOMINATION, 0)}
      </Text>
      <Slider
        {...getSliderStepPropsWithProjectedValues(values)}
        aria-label={t('investments.va.cryptoLimitIncrementDrawer.slider')}
        value={getSliderValueFromProjectedValue(target, values)}
        onValueChange={(position) => setChosen(values[position])}
        getLabel={(position) => `${sliderLabelExtractor(position, values, LOG)} ${DEFAULT_DENOMINATION}`}
      />
      <Button
        label={t('investments.va.cryptoLimitIncrementDrawer.confirm')}
        isDisabled={target === defaultTargetCryptoLimit}
        isLoading={isSaving}
        onPress={() => void save()}
      />
      {errorAlert}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacings.L, paddingHorizontal: Spacings.L, paddingTop: Spacings.S },
  centred: { alignSelf: 'center' },
});
