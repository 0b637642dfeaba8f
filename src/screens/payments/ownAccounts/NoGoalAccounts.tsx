import './texts';
import { StackActions, useNavigation } from '@react-navigation/native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
export function NoGoalAccounts() {
  const t = useTranslation();
  const navigation = useNavigation();
  const createGoal = () => navigation.getParent()?.dispatch(StackActions.replace(Routes.CreateSubAccount, {}));

  return (
    <>
      <TopNavBar leftComponent={CloseButtonProps} />
      <UserInputTemplate
        useDefaultVerticalPadding={false}
        centerVertically
        primaryBtn={{ label: t('payment.transferMoney.onlyOneAccountPopup.cta'), onPress: createGoal }}
        tertiaryBtn={{ label: t('common.cancel'), onPress: NavigationService.goBack }}
      >
        <NoItemsAnimatedView
          animationType="NoGoal"
          imageSize="FULL_PAGE"
          title={t('payment.transferMoney.onlyOneAccountPopup.title')}
          description={t('payment.transferMoney.onlyOneAccountPopup.description')}
        />
      </UserInputTemplate>
    </>
  );
}
