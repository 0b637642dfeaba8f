/*
 * Renders the title of a balance as plain or as gradient text. Both variants take their wording
 * from one shared choice of key and carry the same test id, so a test finds either in the same
 * way.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import type { FontType } from '#/designKit/typography/FontType';
import './texts';

type Props = { showAsset?: boolean; fontType?: FontType };

/**
 * Returns the key and not the text, because translating needs the hook of the calling component. A
 * missing flag counts as false and gives the total balance.
 */
const titleOf = (showAsset?: boolean) =>
  showAsset ? 'accounts.general.liveBalance.totalAsset' : 'accounts.general.liveBalance.totalBalance';

export function BalanceTitle({ showAsset, fontType = 'Label2LightGrey700' }: Props) {
  const t = useTranslation();
  return (
    <Text type={fontType} numberOfLines={1} testID="DashboardTotalBalance">
      {t(titleOf(showAsset))}
    </Text>
  );
}

export function GradientBalanceTitle({
  showAsset,
  fontType = 'Label2LightGrey700',
  textGradient = Gradients.KivPlus.Stroke,
}: Props & { textGradient?: GradientColors }) {
  const t = useTranslation();
  return (
    <GradientText type={fontType} colors={textGradient} numberOfLines={1} testID="DashboardTotalBalance">
      {t(titleOf(showAsset))}
    </GradientText>
  );
}
