/*
 * Renders the end of the asset enablement flow. SubmittedStep reads the selection and the
 * permission flag from the context, asks getHasAssetError about each product, and shows either a
 * full error page or a confirmation with one AssetTypeCard per product. The cards hold no state,
 * so the outcome of a product is decided in SubmittedStep alone.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { InvestmentProductType } from '#/core/graphql/schema.generated';
import type { Journey } from '#/core/log/logTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useProductName } from '../../profile/eligibility/AssetStateRow';
import { assetTypeMap } from '../../profile/eligibility/productEligibility';
import { useAssetEnablement } from './assetContext';
import { getHasAssetError, loggerContext } from './assetSteps';
import './texts';

const ICON_SIZE = 24;
/**
 * Two equal stops make a flat grey, which lets a failed product use the same gradient icon as the
 * others.
 */
const errorIconGradient = [Colors.Supporting.grey200, Colors.Supporting.grey200] as const;

type CardProps = { journey: Journey; product: InvestmentProductType; hasError: boolean; isEligible: boolean };

/**
 * The two flags are separate inputs. An error swaps the gradient, hides the enabled line and adds
 * the strip, while the veil appears for an error or for a product that is not eligible.
 */
export function AssetTypeCard({ journey, product, hasError, isEligible }: CardProps) {
  const t = useTranslation();
  const name = useProductName(journey)(product);
  // A product without an entry in the map has no icon, but its name and status still show.
  const look = assetTypeMap[product];
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        {look && (
          <GradientIcon
            iconName={look.iconName}
            width={ICON_SIZE}
            height={ICON_SIZE}
            gradient={hasError ? errorIconGradient : look.gradient}
          />
        )}
        <View style={styles.texts}>
          <Text type="Label1MediumBlack">{name}</Text>
          {!hasError && <Text type="Label2LightGrey700">{t('investments.assetEnablement.submitted.enabled')}</Text>}
        </View>
        {(hasError || !isEligible) && <View pointerEvents="none" style={styles.veil} />}
      </View>
      {hasError && (
        <View style={styles.errorStrip}>
          <Text type="Label2LightBlack">{t('investments.assetEnablement.submitted.failed')}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * Object.keys yields plain strings, so this check narrows them to the enum and drops any key that
 * is not a product type.
 */
const isProduct = (value: string): value is InvestmentProductType =>
  Object.values<string>(InvestmentProductType).includes(value);

/**
 * Takes its input from the context and not from the props that the screen passes to every view. It
 * therefore has to be rendered inside the provider.
 */
export function SubmittedStep() {
  const t = useTranslation();
  const { assetsSelected, originRoute, hasInvestmentPermissionsError } = useAssetEnablement();
  const products = Object.keys(assetsSelected).filter(isProduct);
  // With the flag set and both CRYPTO and SINGLE_FUNDS selected, this is true for CRYPTO and false
  // for SINGLE_FUNDS, so the confirmation shows one failed card and one enabled card.
  const hasFailed = (product: InvestmentProductType) => getHasAssetError(product, { hasInvestmentPermissionsError });

  // The confirmation gives way only when nothing succeeded. The test also holds for an empty list,
  // so a selection without products ends on the error page as well.
  if (products.every(hasFailed)) return <FullscreenError withNavbar leftButtonType="close" />;
  return (
    <ConfirmationTemplate
      isGradientBackground
      headerDisplay={{
        iconName: 'setAGoal',
        title: t('investments.assetEnablement.submitted.title'),
        description: t('investments.assetEnablement.submitted.description'),
      }}
      primaryBtn={{
        label: t(originRoute ? 'common.cta.done' : 'investments.assetEnablement.submitted.cta'),
        // Goes to the same place as the screen's goBack does from this step. The label above
        // depends on the same originRoute, so the button names the profile only when it leads
        // there.
        onPress: () => NavigationService.popTo(originRoute ?? Routes.InvestmentsProfileHub),
      }}
    >
      <Text type="H3MediumBlack" role="heading" mb="M">
        {t('investments.assetEnablement.submitted.module.title')}
      </Text>
      <View style={styles.cards}>
        {products.map((product) => (
          <AssetTypeCard
            key={product}
            journey={loggerContext.journey}
            product={product}
            hasError={hasFailed(product)}
            isEligible={!hasFailed(product)}
          />
        ))}
      </View>
    </ConfirmationTemplate>
  );
}

/**
 * The veil fills the row and is drawn last, so it dims the icon and texts but leaves the error
 * strip below at full strength. The card clips its content so that the strip follows the rounded
 * corners.
 */
const styles = StyleSheet.create({
  cards: { gap: Spacings.S },
  card: {
    overflow: 'hidden',
    borderRadius: Theme.borderRadius.l,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.Supporting.grey200,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, minHeight: 56, paddingHorizontal: Spacings.M },
  texts: { flex: 1 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colorOfOpacity(Colors.Primary.white, 0.4) },
  errorStrip: { paddingVertical: Spacings.XS, paddingHorizontal: Spacings.M, backgroundColor: Colors.Label.negative },
});
