/*
 * Collects an account at another bank, links it, and moves the pull-funds flow on. The input state
 * yields `account`; Next merely opens the fees reminder, and agreeing there runs `link`, which
 * passes the result to `goOn`. A customer with an unregistered phone number is also offered FPS
 * registration, which leaves the step by its own transition. Both ways out write what was entered
 * to the slice before the flow moves.
 */
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { PageNote } from '#/components/groundPage/PageNote';
import { formatPhoneNumber } from '#/components/phoneNumberInput/formatPhoneNumber';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { EddaStatus } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { BankIdentifierInput } from '#/domain/payments/payees/identifier/BankIdentifierInput';
import { FLOW_TYPE, useIdentifierInputState } from '#/domain/payments/payees/identifier/useIdentifierInputState';
import { INITIAL_BANK_ACCOUNT } from '#/domain/payments/payees/model/initialPayee';
import type { SavedBankFragment } from '#/domain/payments/pulls/pullFunds.generated';
import { useSettingsFps } from '../../fps/useSettingsFps';
import { identifierOf, useLinkChanges } from '../banks/useLinkChanges';
import type { LinkedBanks } from '../banks/useLinkedBanks';
import { PullFundsSteps, TransitionTypes } from '../flow/pullFundsFlow';
import { moveToNextStep, setData } from '../flow/pullFundsSlice';
import { FundsPullOtherMethodsInsightsBox } from './FundsPullOtherMethodsInsightsBox';
import { PullFundsFeesReminder } from './PullFundsFeesReminder';
import '../texts';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';

export function LinkBankAccount({ banks }: Pick<LinkedBanks, 'banks'>) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const input = useIdentifierInputState({ account: INITIAL_BANK_ACCOUNT }, FLOW_TYPE.PULL_FUNDS);
  const { linkBank, isLoading } = useLinkChanges();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const reminder = useIsVisible();
  const fps = useSettingsFps({ onRegistered: () => dispatch(moveToNextStep(TransitionTypes.FPS_COMPLETE)) });
  // Stays undefined until the input holds a value. That keeps Next disabled and makes `link`
  // return at once.
  const account = input.value?.account;
  // The first proxy that has a phone number but no registration. Until the proxies have loaded, or
  // if none qualifies, this is undefined and the offer isn't rendered.
  const proxy = fps.proxies?.find(({ values, registration }) => values.phoneNumber && !registration);

  function goOn(linked: SavedBankFragment) {
    // A request that succeeds can still return a link that isn't confirmed. It is refused at the
    // input with the 807 text, and neither the slice nor the step changes.
    if (linked.status !== EddaStatus.Confirmed)
      return input.refuse(t('payment.pullFunds.errors.ERR_PAY_807.description'));
    // Stored before the move, so the identifier is already in the slice when the next step
    // renders.
    dispatch(setData('identifier', identifierOf(linked)));
    dispatch(moveToNextStep(TransitionTypes.OK));
  }

  async function link() {
    // A second tap while a request is running must not send another one.
    if (!account || isLoading) return;
    // The second argument of `then` handles a rejection of `linkBank` alone; something thrown
    // inside `goOn` would not be shown as a linking error.
    await linkBank(account).then(goOn, (error: unknown) =>
      openErrorAlert({ errorCodeToTranslate: toAppError(error).errorCode }),
    );
    // Runs after a confirmed link, a refusal or a failed request, because the rejection has been
    // handled by then. The drawer therefore closes before the customer reads the refusal on the
    // input.
    reminder.hide();
  }

  function registerForFps() {
    const phoneNumber = proxy?.values.phoneNumber;
    if (!proxy || !phoneNumber) return;
    // Has to precede `register`: `onRegistered` moves the flow on, and the formatted number must
    // be in the slice by then.
    dispatch(setData('proxyNumber', formatPhoneNumber(phoneNumber.countryCode, phoneNumber.number)));
    fps.register(proxy);
  }

  return (
    <>
      <StepTemplate primaryBtn={{ label: t('common.cta.next'), isDisabled: !account, onPress: reminder.show }}>
        <PageHeading title={t('payment.pullFunds.link.title')} description={t('payment.pullFunds.link.subtitle')} />
        <FieldGroup>
          <BankIdentifierInput
            state={input}
            banks={banks}
            flowType={FLOW_TYPE.PULL_FUNDS}
            isDisabled={isLoading}
            noBankHelp={<FundsPullOtherMethodsInsightsBox isVisible step={PullFundsSteps.ADD_NEW_BANK} />}
          />
        </FieldGroup>
        {proxy && (
          <PageNote
            isVisible
            type="blue"
            description={t('payment.pullFunds.fps.offer')}
            primaryBtn={{ label: t('payment.pullFunds.fps.cta'), onPress: registerForFps }}
          />
        )}
      </StepTemplate>
      <PullFundsFeesReminder
        isVisible={reminder.isVisible}
        isLoading={isLoading}
        onDismiss={reminder.hide}
        onAgree={link}
      />
      {fps.changeModals}
      {errorAlert}
    </>
  );
}
