import './texts';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { KRVModal } from '#/designKit/modal/KRVModal';
import { NoticePage } from '../../alerts/NoticePage';

/** Covers the app while its screen is being recorded or mirrored. */
export function ScreenProtector() {
  const t = useTranslation();
  const isRecorded = useTypedSelector((state) => state.app.showScreenProtector);
  const title = t('startUp.screenProtector.title');

  return (
    <KRVModal isVisible={isRecorded} isDisabled isExclusive aria-label={title}>
      <NoticePage image="security" title={title} description={t('startUp.screenProtector.description')} />
    </KRVModal>
  );
}
