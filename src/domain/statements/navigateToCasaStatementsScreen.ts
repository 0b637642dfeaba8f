import { AccountType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';

type Options = { navAnimation?: NavigationAnimation; showOffboardingInsightBox?: boolean };

const opener =
  (screen: 'StatementList' | 'CreditStatement', accountType: AccountType) =>
  ({ navAnimation = NavigationAnimation.FromSide, showOffboardingInsightBox = false }: Options = {}) =>
    NavigationService.navigateWithParams(Routes.StatementStack, {
      screen,
      params: { accountType, navAnimation, showOffboardingInsightBox },
      navAnimation,
    });

export const navigateToCasaStatementsScreen = opener('StatementList', AccountType.Casa);

export const navigateToCreditStatementsScreen = opener('CreditStatement', AccountType.Credit);
