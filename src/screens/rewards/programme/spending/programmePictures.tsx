/*
 * Chooses and draws the picture that stands for a reward programme. Both choosers look at the link
 * to credit first and at the programme second, and return either a fixed image or, for miles in
 * CvpTypeIcon, a drawn exchange rate. The drawn rate fetches the programme data itself, so its
 * caller passes only a width.
 */
import '#/components/amount/texts';
import { Image, StyleSheet, View } from 'react-native';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { facadeRewardRate } from '#/domain/rewards/programme/rewardRates';
import { useCvpProgramData } from '#/domain/rewards/programme/useCvpProgramData';

/** The icon's width in points. */
export const ZephyrRewardRateWidth = { M: 126, L: 200 } as const;

/**
 * Height for each point of width: 126 gives 80, as tall as the cashback pictures, and 200 gives
 * about 127.
 */
const RATIO = 80 / 126;

/** "$4 = 1 mile", drawn. */
export function ZephyrRewardRateIcon({ width }: { width: number }) {
  const t = useTranslation();
  const { data } = useCvpProgramData();
  // Undefined until the data is there, or when the list has no Zephyr programme. The text is then
  // a bare "1" beside the icon, not an equation with a gap in it.
  const rate = data?.programs.find(({ type }) => type === CvpProgramType.Zephyr)?.rewardRate;
  const isLarge = width >= ZephyrRewardRateWidth.L;

  return (
    <View style={[styles.rate, { width, height: width * RATIO }]}>
      <Text type={isLarge ? 'H2BoldBlack' : 'H4BoldBlack'} hasTabularFigures>
        {rate ? `$${facadeRewardRate(rate, CvpProgramType.Zephyr)} = 1` : '1'}
      </Text>
      <Icon
        name="Zephyr"
        size={isLarge ? 32 : 20}
        color={ColorsHex.ZEPHYR}
        aria-label={t('common.amount.unit.miles.one')}
      />
    </View>
  );
}

/**
 * Hidden from screen readers, as it is decoration; the test id is the image's type, which tells
 * the pictures apart in tests.
 */
const picture = (imageType: ImageType, width: number, height: number) => (
  <Image aria-hidden source={getImage(imageType)} resizeMode="contain" style={{ width, height }} testID={imageType} />
);

type Props = { isCashback: boolean; isCardLinkedToCreditAccount: boolean };

export function CvpTypeIcon({
  isCashback,
  isEligibleHigherRate,
  isCardLinkedToCreditAccount,
}: Props & { isEligibleHigherRate: boolean }) {
  // This test must stay first: without a link to credit the debit card is shown even to a customer
  // on miles or with the higher rate.
  if (!isCardLinkedToCreditAccount) return picture('programmeDebitCard', 60, 60);
  if (!isCashback) return <ZephyrRewardRateIcon width={ZephyrRewardRateWidth.M} />;
  return isEligibleHigherRate ? picture('programmeCashbackHigher', 80, 80) : picture('programmeCashback', 126, 80);
}

export function CvpTypeExtraIcon({ isCashback, isCardLinkedToCreditAccount }: Props) {
  if (!isCardLinkedToCreditAccount) return picture('programmeDebitCard', 127, 80);
  return picture(isCashback ? 'programmeCashback' : 'programmeMiles', 80, 80);
}

const styles = StyleSheet.create({
  rate: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.XS,
    borderRadius: 20,
    backgroundColor: Colors.Label.frequency,
  },
});
