import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { useCardErrorAlert } from '#/domain/cards/data/useCardErrorAlert';
import { CardPage } from '../CardPage';
import { CardPin } from './CardPin';
import { useUpdateSecureCardPin } from './useUpdateSecureCardPin';
import './texts';

export function ChangeCardPinScreen({ route }: ScreenProps<'ChangeCardPin'>) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const runInFront = useRunInFront();
  const { errorAlert, report } = useCardErrorAlert();
  const [{ isLoading }, { updateSecureCardPin }] = useUpdateSecureCardPin();
  useBackHandler({ isDisabled: !isLoading });

  function finish() {
    dispatch(showSnackbar({ message: t('cards.pin.change.done') }));
    runInFront(() => NavigationService.popTo('CardSettings', {}));
  }

  return (
    <CardPage isForm title={t('cards.pin.change.title')} leftComponent={{ ...BackButtonProps, isDisabled: isLoading }}>
      <CardPin
        title={t('cards.activation.pin.title')}
        description={t('cards.activation.pin.description')}
        nextButtonLabel={t('cards.pin.change.submit')}
        isLoading={isLoading}
        onButtonPressed={(pin) => updateSecureCardPin({ cardId: route.params.cardId, pin }).then(finish, report)}
      />
      {errorAlert}
    </CardPage>
  );
}
