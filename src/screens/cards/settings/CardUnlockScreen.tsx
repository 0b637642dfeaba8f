import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { openUnansweredAlert } from '../alerts/fraud/openUnansweredAlert';
import { CardPage } from '../CardPage';
import { CardsErrorCodes } from '../CardsErrorCodes';
import { useCardLock } from './useCardLock';
import './texts';

export function CardUnlockScreen({ route }: ScreenProps<'CardUnlock'>) {
  const runInFront = useRunInFront();
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { setLocked, isLoading, errorAlert } = useCardLock(route.params.cardId, {
    // Only the answer lifts such a lock.
    onRefused: async (errorCode) => errorCode === CardsErrorCodes.AlertUnanswered && (await openUnansweredAlert()),
  });

  async function unlock() {
    if (!(await setLocked(false))) return;
    dispatch(showSnackbar({ message: t('cards.settings.unlock.success') }));
    runInFront(NavigationService.goBack);
  }

  return (
    <CardPage isForm>
      <UserInputTemplate
        imageComponent={<Illustration imageType="biometrics" />}
        subtitle={t('cards.settings.unlock.title')}
        description={t('cards.settings.unlock.description')}
        primaryBtn={{ label: t('cards.settings.unlock.confirm'), isLoading, onPress: unlock }}
      />
      {errorAlert}
    </CardPage>
  );
}
