import './texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { KRVProgressBar } from '#/designKit/topNavBar/KRVProgressBar';
import type { RemainingExposureLimitFragment } from '#/domain/investments/virtualAssets/virtualAssets.generated';

type Props = {
  progressBarFilledColor: string;
  investmentRemainingExposureLimit?: Partial<RemainingExposureLimitFragment>;
};

const HEIGHT = 8;

export function ProgressBarWithRemainingExposureLimit({
  progressBarFilledColor,
  investmentRemainingExposureLimit: limit,
}: Props) {
  const t = useTranslation();
  const held = limit?.digitalAssetInKivUsd?.amount;
  const unlocked = limit?.unlockedExposureLimitPreviewUsd?.amount;
  if (held === undefined || unlocked === undefined) return null;
  // A holding can outgrow its limit, and a limit can be zero.
  const progress = unlocked > 0 ? Math.min(held / unlocked, 1) : 1;

  return (
    <View style={styles.column}>
      <KRVProgressBar progress={progress} height={HEIGHT} filledColor={progressBarFilledColor} />
      <Amount
        amount={limit?.remainingExposureLimitUsd?.amount}
        currencyLabel={limit?.remainingExposureLimitUsd?.currency ?? ''}
        fontSize="s"
      />
      <Text type="Label2LightGrey700">{t('investments.explore.va.cryptoLimit.progressBar.description')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: Spacings.XS } });
