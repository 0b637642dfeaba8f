/*
 * Tells the customer that there are no stocks to transfer, in a full-page message. The caller
 * decides when that is so; nothing is checked here. The only button goes back in the navigation,
 * so there is no `onPressNext` to pass.
 */
import '../texts';
import { ImageType } from '#/assets/images/imageTable';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnimatedIllustration } from '#/designKit/emptyState/Illustration';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';

export function NoStocksAvailable() {
  const t = useTranslation();

  return (
    <UserInputTemplate
      imageComponent={<AnimatedIllustration imageType={ImageType.noResult} imageSize="FULL_PAGE" />}
      title={t('investments.stockTransferFlow.noStocksAvailable.title')}
      titleFontType="H3MediumBlack"
      description={t('investments.stockTransferFlow.noStocksAvailable.description')}
      centerVertically
      primaryBtn={{ label: t('common.cta.close'), onPress: () => NavigationService.goBack() }}
    />
  );
}
