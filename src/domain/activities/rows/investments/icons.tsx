/*
 * Supplies the icons for investment rows: a company logo, glyphs on a plain or gradient circle,
 * and a fund logo loaded by ISIN. The circle icons look up circle and glyph size together from one
 * size name, so the two stay in proportion.
 */
import { CircleView } from '#/components/gradientShapes/CircleView';
import { GradientCircleIcon } from '#/components/gradientShapes/GradientCircleIcon';
import { config } from '#/core/config/config';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import {
  getCircularIconSizes,
  type IconSizeClass,
  iconContainerSizes,
  iconSizes,
} from '#/designKit/iconSizes/iconSizes';
import { DynamicLogo, type DynamicLogoProps } from '#/domain/investments/instruments/DynamicLogo';
import { StockCompanyLogo } from '#/domain/investments/instruments/StockCompanyLogo';

export const VAIcon = ({ symbol, size }: { symbol: string; size: IconSizeClass }) => (
  <StockCompanyLogo ticker={symbol} size={size} />
);

export function IPOIcon({ size, theme }: { size: string; theme: string }) {
  const { circleSize, iconSize } = getCircularIconSizes(size);
  const { black, white } = Colors.Primary;
  // 'light' gives a black glyph on white. Any other string, not just 'dark', gives white on black.
  const [ground, glyph] = theme === 'light' ? [white, black] : [black, white];
  return (
    <CircleView size={circleSize} backgroundColor={ground}>
      <Icon name="IPO" size={iconSize} color={glyph} />
    </CircleView>
  );
}

export function IPORefundIcon({ size }: { size: string }) {
  const { circleSize, iconSize } = getCircularIconSizes(size);
  return (
    <CircleView size={circleSize} backgroundColor={Colors.SpendingCategories.Investments}>
      <Icon name="addMoney" size={iconSize} />
    </CircleView>
  );
}

/**
 * The size is used as a key into both tables, hence the narrower IconSizeClass type in place of a
 * string.
 */
export const CorePortfolioIcon = ({ size }: { size: IconSizeClass }) => (
  <GradientCircleIcon
    iconName="CorePortfolio"
    iconColor={Colors.Primary.white}
    backgroundGradient="Gradients.Investments.CorePortfolio.Fill"
    gradientDirection="topLeftToBottomRight"
    circleSize={iconContainerSizes[size]}
    iconSize={iconSizes[size]}
  />
);

/**
 * Leaves out the three props that FundProductLogo sets itself, so a caller can't pass them.
 */
type LogoProps = { isin: string } & Omit<DynamicLogoProps, 'urlTemplate' | 'imageId' | 'fallbackIconName'>;

/**
 * Taking the origin drops any path in contentUrl, and `new URL` throws if that setting isn't a
 * valid absolute URL. `{imageId}` has no dollar sign, so it stays in the string as a literal
 * placeholder, with the ISIN passed separately as imageId.
 */
export const FundProductLogo = ({ isin, ...props }: LogoProps) => (
  <DynamicLogo
    {...props}
    urlTemplate={`${new URL(config.contentUrl).origin}/static/mutual-funds/isins/{imageId}.png`}
    imageId={isin}
    fallbackIconName="investmentMutualFundTrading"
  />
);
