/*
 * Renders a sideways row of promotion cards under a heading. `CheckAlso` builds the texts and
 * press actions, wraps each card in a pressable and leaves the inner layout to
 * `HubAlsoCheckCarouselItem`. One card opens a drawer through visibility state held here, the
 * other navigates to another screen.
 */
import '../account/texts';
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { FpsWithKivCreditIntroDrawer } from '../account/FpsWithKivCreditIntroDrawer';

/**
 * Base width, passed through `getResponsiveValue` at render, so the drawn width can differ from
 * 200.
 */
const ITEM_WIDTH = 200;

type Item = {
  title: string;
  description: string;
  imageType: ImageType;
  /**
   * Drawn as coloured text, not as a button of its own: the whole card takes the press. Without it
   * the card ends at the description.
   */
  buttonDescription?: string;
  onPress: () => void;
};

export function CheckAlso() {
  const t = useTranslation();
  const { getResponsiveValue } = useDimensions();
  // Shared state: the first card calls `show`, and the drawer at the end of the tree gets the
  // whole object as `modal`.
  const fpsDrawer = useIsVisible();
  const items: Item[] = [
    {
      title: t('lending.checkAlso.fps.title'),
      description: t('lending.checkAlso.fps.description'),
      imageType: 'payByCredit',
      onPress: fpsDrawer.show,
    },
    {
      title: t('lending.checkAlso.loans.title'),
      description: t('lending.checkAlso.loans.description'),
      imageType: 'generalMoneyTransfer',
      buttonDescription: t('lending.checkAlso.loans.button'),
      onPress: () => NavigationService.navigateWithParams(Routes.LoanHubHome),
    },
  ];

  // The title doubles as the React key, so two cards must not have the same one.
  return (
    <>
      <Text type="H4MediumBlack" role="heading" mx="L" mb="S">
        {t('lending.checkAlso.title')}
      </Text>
      <SidewaysScrollView contentContainerStyle={styles.row}>
        {items.map((item) => (
          <PressableOpacity
            key={item.title}
            onPress={item.onPress}
            rootStyle={[styles.item, { width: getResponsiveValue(ITEM_WIDTH) }]}
          >
            <HubAlsoCheckCarouselItem {...item} />
          </PressableOpacity>
        ))}
      </SidewaysScrollView>
      <FpsWithKivCreditIntroDrawer modal={fpsDrawer} />
    </>
  );
}

function HubAlsoCheckCarouselItem({ title, description, imageType, buttonDescription }: Item) {
  return (
    <View style={styles.content}>
      <Image aria-hidden source={getImage(imageType)} resizeMode="contain" style={styles.image} />
      <Text type="Label1BoldBlack">{title}</Text>
      <Text type="Label2LightGrey700">{description}</Text>
      {buttonDescription ? <Text type="Label2MediumBrand">{buttonDescription}</Text> : null}
    </View>
  );
}

/**
 * The row pads its content by the same `L` as the heading's side margin, so the first card starts
 * level with the heading while later cards can scroll up to the edge.
 */
const styles = StyleSheet.create({
  row: { gap: Spacings.SM, paddingHorizontal: Spacings.L },
  item: { borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Primary.white },
  content: { gap: Spacings.XS, padding: Spacings.M },
  image: { width: 72, height: 72 },
});
