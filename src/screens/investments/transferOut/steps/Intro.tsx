/*
 * Introduces the stock transfer with a full-page illustration, a title and a description, centred
 * vertically. It neither navigates nor keeps state: the start button calls `onPressNext`, and the
 * caller decides what follows.
 */
import '../texts';
import { ImageType } from '#/assets/images/imageTable';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';

export function Intro({ onPressNext }: { onPressNext: () => void }) {
  const t = useTranslation();

  return (
    <UserInputTemplate
      imageComponent={<Illustration imageType={ImageType.investmentsTransferOut} imageSize="FULL_PAGE" />}
      title={t('investments.stockTransferFlow.intro.title')}
      description={t('investments.stockTransferFlow.intro.description')}
      centerVertically
      primaryBtn={{ label: t('investments.stockTransferFlow.intro.start'), onPress: onPressNext }}
    />
  );
}
