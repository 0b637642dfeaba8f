import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { CardPage } from '../CardPage';
import { ActivationCardInfo } from './ActivationCardInfo';
import './texts';

export function CardActivationSuccessScreen({ route }: ScreenProps<'CardActivationSuccess'>) {
  const t = useTranslation();
  const finish = () => NavigationService.popTo(route.params.sourceScreen);
  useBackHandler({ backHandler: finish });

  return (
    <CardPage isForm leftComponent={false}>
      <UserInputTemplate
        imageComponent={<Illustration imageType="cardSuccessfulPageCardActivated" />}
        subtitle={t('cards.activation.success.title')}
        primaryBtn={{ label: t('common.cta.done'), onPress: finish }}
      >
        <ActivationCardInfo />
      </UserInputTemplate>
    </CardPage>
  );
}
