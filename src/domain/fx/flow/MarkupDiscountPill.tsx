import './texts';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { Coordinates } from '#/designKit/gradientView/gradientDirections';
import { KivPlusLogo } from '#/designKit/logo/KivPlusLogo';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { MarkupInfo } from '../calculator/priceInfo';
import { describeMarkupDiscount } from './markupDiscount';

const KIV_PLUS_LOGO_WIDTH = 32;
const KIV_PLUS_LOGO_HEIGHT = 11;

type Placed = { containerStyle?: StyleProp<ViewStyle> };

export function MarkupDiscountPill({ markupInfo, containerStyle }: Placed & { markupInfo: MarkupInfo }) {
  const t = useTranslation();
  const discount = describeMarkupDiscount(markupInfo);
  if (!discount) return null;

  const text = t(`accounts.fx.discount.markup.${discount.reason}.pill`, discount.values);
  return discount.reason === 'kivPlus' ? (
    <KivPlusBenefitsPill description={text} containerStyle={containerStyle} />
  ) : (
    <Pill type={PillType.POSITIVE} text={text} containerStyle={containerStyle} />
  );
}

export function KivPlusBenefitsPill({ description = '', containerStyle }: Placed & { description?: string }) {
  return (
    <GradientView
      colors={Gradients.KivPlus.BenefitsPill}
      start={Coordinates.topLeft}
      end={Coordinates.bottomRight}
      style={[styles.pill, containerStyle]}
    >
      <KivPlusLogo width={KIV_PLUS_LOGO_WIDTH} height={KIV_PLUS_LOGO_HEIGHT} />
      {isNonEmptyString(description) && <Text type="Label3LightBlack">{description}</Text>}
    </GradientView>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingVertical: Spacings.XXS,
    paddingHorizontal: Spacings.S,
    borderRadius: Theme.borderRadius.l,
  },
});
