/*
 * Lets the customer choose how the premiums of one policy are paid, or pay an overdue premium
 * again with the current method. The route names the policy, usePaymentMethods reads its options,
 * and until there are options the page shows a wheel or an error. The choice and the consent are
 * local state, and what the button says and whether it is open are worked out from them on each
 * render. Saving goes through submit; success shows a message and leaves the page, while failure
 * shows a message and stays.
 */
import '#/core/errors/codes/texts';
import { OptionRow } from '#/components/drawerOptionsInput/OptionRow';
import { Spacings } from '#/designKit/theme/Spacings';
import './texts';
import '../../common/texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { PageNote } from '#/components/groundPage/PageNote';
import { ErrorService } from '#/core/errors/ErrorService';
import { GqlErrorCodes, type PaymentMethod } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { usePaymentMethods } from '../../common/payment/usePaymentMethods';
import { useSelectPaymentMethod } from '../../common/payment/useSelectPaymentMethod';
import { PageSections } from '../page/InsurancePage';

export function ChangePaymentSelectionScreen({ route }: ScreenProps<'InsuranceChangePaymentSelectionScreen'>) {
  const { productId, planId, policyId, isOverdue = false } = route.params;
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { data, isLoading, error, refetch } = usePaymentMethods(planId, productId, policyId);
  const { paymentOptions, defaultPaymentMethod } = data;
  const paymentMethods = paymentOptions.map(({ value }) => value);
  // Set only for an overdue policy, where keeping the current method is an action in itself and
  // not a choice without effect.
  const overdueMethod = isOverdue ? defaultPaymentMethod : undefined;
  const { selectPaymentMethod } = useSelectPaymentMethod({
    paymentMethods,
    planId,
    productId,
    policyId,
    overdueMethod,
  });
  const { submit, isSubmitting } = useSubmitOnce(selectPaymentMethod);
  // Stays undefined until the first press, so the default shows as chosen even when it arrives
  // after the first render.
  const [picked, setPicked] = useState<PaymentMethod>();
  const [hasAgreed, setHasAgreed] = useState(false);
  const runInFront = useRunInFront();
  const chosen = picked ?? defaultPaymentMethod;
  // Example: the policy is overdue and its default is CASH. With CASH chosen the button pays the
  // overdue premium; with CREDIT chosen it changes the method, which needs consent.
  const paysOverdue = chosen === overdueMethod;

  // chosen still holds the value from before this press, so pressing the selected method again
  // keeps the consent, and moving to another one clears it.
  function pick(method: PaymentMethod) {
    setPicked(method);
    // The authorisation is for the method that was shown with it.
    if (method !== chosen) setHasAgreed(false);
  }

  // The messages follow the choice as it stood when the button was pressed, because paysOverdue is
  // captured with that render.
  function save() {
    // The failure handler is the second argument of then, so it handles a rejected submission and
    // not an error thrown by the success handler.
    submit(chosen).then(
      () => {
        // An overdue payment is reported as tried and not as done: the outcome is to be read from
        // the policy.
        dispatch(
          showSnackbar({ message: t(paysOverdue ? 'insurance.changePayment.tried' : 'insurance.changePayment.saved') }),
        );
        runInFront(NavigationService.goBack);
      },
      (error: unknown) => {
        // A Forbidden error has its own message; other errors share the general one. The page
        // stays open either way, so the customer can choose again.
        const hasEnded = ErrorService.getErrorCode(error) === GqlErrorCodes.Forbidden;
        dispatch(showSnackbar({ message: t(hasEnded ? 'errors.FORBIDDEN.title' : 'insurance.changePayment.failed') }));
      },
    );
  }

  // This return has to stay below the hooks, which React needs in the same order on each render.
  // During a retry isLoading hides the old error, so the wheel takes its place.
  if (paymentOptions.length === 0) {
    return (
      <GroundPage title={t('insurance.changePayment.title')}>
        {error && !isLoading ? <ErrorBlock onRetryPress={() => refetch()} /> : <FullscreenLoadingWheel />}
      </GroundPage>
    );
  }

  // Confirming a change takes both the consent and a method other than the default. An overdue
  // payment with the current method skips both conditions. With a single option there is no
  // checkbox, so hasAgreed stays false and the button opens for an overdue payment alone. While
  // submitting, the button is marked as loading and not as disabled, and the back button and the
  // options are locked.
  return (
    <GroundPage
      title={t('insurance.changePayment.title')}
      leftComponent={{ ...BackButtonProps, isDisabled: isSubmitting }}
    >
      <PageSections>
        <Text type="Label1LightGrey700" textAlign="center">
          {t('insurance.changePayment.description')}
        </Text>
        <Module moduleBodyStyle={styles.options}>
          <View role="radiogroup" aria-label={t('insurance.changePayment.title')}>
            {paymentOptions.map(({ value, label }) => (
              <OptionRow
                key={value}
                title={label}
                description={t(`insurance.changePayment.${value}`)}
                isSelected={value === chosen}
                isDisabled={isSubmitting}
                onPress={() => pick(value)}
              />
            ))}
          </View>
        </Module>
        {paymentOptions.length > 1 ? (
          <Checkbox checked={hasAgreed} onChange={setHasAgreed} text={t('insurance.changePayment.consent')} />
        ) : (
          <PageNote isVisible description={t('insurance.changePayment.onlyOne')} />
        )}
      </PageSections>
      <CtaFooter
        primaryBtn={{
          label: t(paysOverdue ? 'insurance.changePayment.payOverdue' : 'common.cta.confirm'),
          isLoading: isSubmitting,
          isDisabled: !isSubmitting && !paysOverdue && (!hasAgreed || chosen === defaultPaymentMethod),
          onPress: save,
        }}
      />
    </GroundPage>
  );
}

const styles = StyleSheet.create({ options: { paddingHorizontal: 0, paddingVertical: Spacings.S } });
