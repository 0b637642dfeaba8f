import './texts';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { allowMarketingCalls } from './allowMarketingCalls';
import { ReceiveMobileUpdateInfoDrawer } from './ReceiveMobileUpdateInfoDrawer';

/** The consent to marketing calls, on the story that asks for it. The story is then decided again. */
export function KivStoryCtaButtons({ onReEvaluateStory }: { onReEvaluateStory: () => Promise<void> }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const info = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { submit, isSubmitting } = useSubmitOnce(() => dispatch(allowMarketingCalls()));

  async function allow() {
    try {
      await submit(undefined);
    } catch (error) {
      openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) });
      return;
    }
    dispatch(showSnackbar({ message: t('receiveMobileUpdate.enabled.title') }));
    await onReEvaluateStory();
  }

  return (
    <>
      <Button label={t('receiveMobileUpdate.cta')} isLoading={isSubmitting} onPress={allow} />
      <Button type="tertiary" label={t('receiveMobileUpdate.info.open')} onPress={info.show} />
      <ReceiveMobileUpdateInfoDrawer modal={info} />
      {errorAlert}
    </>
  );
}
