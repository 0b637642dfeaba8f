/*
 * Lists the three selling points of the accident cover, each with an icon, a title and a
 * description.
 */
import './texts';
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { IconBulletPointSection } from '../../common/productPage/IconBulletPointSection';

/**
 * The first item is part of a text key: `medical` leads to
 * `insurance.productBullets.medical.title` and its `.description`. A new pair needs both texts.
 */
const BULLETS = [
  ['accident', 'security'],
  ['medical', 'file'],
  ['worldwide', 'Remit'],
] as const;

export function InsuranceProductBulletPoints() {
  const t = useTranslation();
  return (
    <View>
      {BULLETS.map(([name, iconName]) => (
        <IconBulletPointSection
          key={name}
          iconName={iconName}
          title={t(`insurance.productBullets.${name}.title`)}
          description={t(`insurance.productBullets.${name}.description`)}
          textType="Label1MediumBlack"
          descriptionFontType="Label2LightGrey700"
        />
      ))}
    </View>
  );
}
