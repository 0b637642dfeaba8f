/*
 * Shows a full-screen banner with a looping card animation, a title and a sentence about paying
 * with the credit line. The account and the main card are loaded separately, and the sentence
 * waits for both. The card's state picks the wording, and whether it is linked to credit decides
 * which buttons are offered. Sizes are worked out from the screen at render.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { inHkd } from '#/components/numbers/inHkd';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { LottieAnimation } from '#/designKit/lottie/LottieAnimation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { SelectOnScreenHeightSize } from '#/designKit/theme/screenDimensions';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useCurrentLinkedAccount } from '#/domain/cards/data/useCurrentLinkedAccount';
import { useCardAnimation } from '#/domain/cards/face/cardAnimations';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';

export function createDynamicStyles(width: number, select: SelectOnScreenHeightSize) {
  // The animation is a square. On a width of 390 it is 390 by 390 for large and medium heights,
  // but 300 by 300 for small ones, which leaves room for the texts.
  const side = select({ LARGE: width, MEDIUM: width, SMALL: 300 });
  const paddingHorizontal = select({ LARGE: Spacings.M, MEDIUM: Spacings.M, SMALL: Spacings.S });
  const marginBottom = select({ LARGE: Spacings.L, MEDIUM: Spacings.M, SMALL: Spacings.M });
  return StyleSheet.create({
    content: { alignItems: 'center', marginTop: select({ LARGE: Spacings.L, MEDIUM: 0, SMALL: 0 }) },
    animation: { width: side, height: side },
    title: { paddingHorizontal, marginBottom: select({ LARGE: Spacings.M, MEDIUM: Spacings.S, SMALL: 0 }) },
    line: { paddingHorizontal, marginBottom },
  });
}

type Card = { isActive: boolean; isLinkedToCredit: boolean };

/**
 * Covers the four combinations of the two flags. An active card that is not linked gives `switch`;
 * an inactive one that is already linked gives `activate`.
 */
function getCardText({ isActive, isLinkedToCredit }: Card) {
  if (isActive) return isLinkedToCredit ? 'lending.overlay.ready' : 'lending.overlay.switch';
  return isLinkedToCredit ? 'lending.overlay.activate' : 'lending.overlay.activateAndSwitch';
}

export function CreditOverlayBannerScreen() {
  const t = useTranslation();
  const { width, selectOnScreenHeightSize } = useDimensions();
  const { creditAccount } = useCreditAccount();
  const { mainCard, isLinkedToCredit } = useCurrentLinkedAccount();
  // The styles depend on the screen's measures, so they are created in the render and not once for
  // the module.
  const styles = createDynamicStyles(width, selectOnScreenHeightSize);
  const animation = useCardAnimation('creditBanner');
  // Falsy while the main card is unknown, so the banner starts with `explore` alone and offers the
  // switch only after the card turns out not to be linked. It does not wait for the credit
  // account.
  const canSwitch = mainCard && !isLinkedToCredit;
  // One button for two places: the main one when there is nothing to switch, otherwise the
  // tertiary one below the switch. It closes the banner by going back.
  const explore = { label: t('lending.overlay.explore'), onPress: NavigationService.goBack };

  // The sentence needs the account for the limit and the card for the wording. With either one
  // missing it is left out, and the title and buttons still work. A card counts as active once
  // `activatedAt` has a value.
  return (
    <FlowWrapper hasHeader leftComponent={CloseButtonProps}>
      <UserInputTemplate
        useDefaultVerticalPadding={false}
        primaryBtn={
          canSwitch
            ? {
                label: t('lending.creditAccount.noCard.button'),
                // Replaces the banner in the stack, so that going back from the card settings does
                // not return to it.
                onPress: () => NavigationService.replace(Routes.CardSettings),
              }
            : explore
        }
        tertiaryBtn={canSwitch ? explore : undefined}
      >
        <View style={styles.content}>
          <LottieAnimation source={animation} isLooping style={styles.animation} />
          <View style={styles.title}>
            <Text type="H2BoldBlack" role="heading" textAlign="center">
              {t('lending.overlay.title')}
            </Text>
          </View>
          {creditAccount && mainCard && (
            <View style={styles.line}>
              <Text type="BodyLightGrey700" textAlign="center">
                {t(getCardText({ isActive: Boolean(mainCard.activatedAt), isLinkedToCredit }), {
                  limit: inHkd(creditAccount.creditLimit),
                })}
              </Text>
            </View>
          )}
        </View>
      </UserInputTemplate>
    </FlowWrapper>
  );
}
