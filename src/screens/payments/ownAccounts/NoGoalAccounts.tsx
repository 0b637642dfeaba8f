/*
 * Tells the customer that there is no second account to transfer with and offers a way on. The
 * currency and the exchange parameters decide between two versions, and that one decision picks
 * both the words and the destination, so button and text agree. Going on replaces the transfer
 * flow; cancelling goes back.
 */
import './texts';
import { StackActions, useNavigation } from '@react-navigation/native';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';

type Props = {
  /** What the chosen account holds. */
  currency?: CurrencyCode;
  /**
   * Passed on unchanged as the parameters of the exchange screen. Without it, the page offers a
   * new account even for a foreign currency.
   */
  exchange?: ParamsOf<'ForeignExchangeInputs'>;
};

/** The other side of a transfer is missing. Goals hold Hong Kong dollars, so anything else can only be exchanged. */
export function NoGoalAccounts({ currency = CurrencyCode.HKD, exchange }: Props) {
  const t = useTranslation();
  const navigation = useNavigation();
  // Dispatched on the parent navigator, so the whole flow is replaced and not just this screen
  // inside it. The customer therefore does not come back to this dead end. Without a parent
  // nothing happens.
  const replaceFlow = (action: ReturnType<typeof StackActions.replace>) => navigation.getParent()?.dispatch(action);
  // Both conditions are needed: USD with `exchange` leads to the exchange, while USD without it,
  // or HKD with it, leads to a new account. A currency that is left out counts as HKD.
  const isExchange = currency !== CurrencyCode.HKD && exchange !== undefined;
  const words = isExchange
    ? {
        title: t('payment.transferMoney.noAccountInCurrency.title', { currency }),
        description: t('payment.transferMoney.noAccountInCurrency.description'),
        cta: t('payment.transferMoney.noAccountInCurrency.cta'),
      }
    : {
        title: t('payment.transferMoney.onlyOneAccountPopup.title'),
        description: t('payment.transferMoney.onlyOneAccountPopup.description'),
        cta: t('payment.transferMoney.onlyOneAccountPopup.cta'),
      };

  const goOn = () =>
    replaceFlow(
      isExchange
        ? StackActions.replace(Routes.ForeignExchangeStack, { screen: 'ForeignExchangeInputs', params: exchange })
        : StackActions.replace(Routes.CreateSubAccount, {}),
    );

  return (
    <>
      <TopNavBar leftComponent={CloseButtonProps} />
      <UserInputTemplate
        useDefaultVerticalPadding={false}
        centerVertically
        primaryBtn={{ label: words.cta, onPress: goOn }}
        tertiaryBtn={{ label: t('common.cta.cancel'), onPress: NavigationService.goBack }}
      >
        <NoItemsAnimatedView
          animationType="NoGoal"
          imageSize="FULL_PAGE"
          title={words.title}
          description={words.description}
        />
      </UserInputTemplate>
    </>
  );
}
