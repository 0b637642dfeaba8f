/*
 * Collects the details of an overseas recipient, new or saved, and stores them once the customer
 * has confirmed. The fields are not fixed: they come from the requirements for the currency, which
 * are refreshed with a quote id, so a quote has to come first. What was typed is kept apart from
 * the defaults, which are merged in on each render. A confirmation sends the details, and a
 * refused field is marked in the form. Leaving leads to an amount screen, or out of the flow.
 */
import '#/domain/payments/texts';
import './texts';
import '../texts';
import '../requirements/texts';
import { type ReactNode, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Flag } from '#/components/cornerIcon/Flag';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { PageNote } from '#/components/groundPage/PageNote';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { alertCustomer } from '#/core/errors/alertCustomer';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useIsWayBackHeld } from '#/core/navigation/wayBack';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';
import { PayeeGone } from '#/domain/payments/payees/PayeeGone';
import type { RemitRecipient } from '#/domain/remit/remitSlice';
import { REMIT_LOG_TAG } from '#/domain/remit/remitTaggings';
import {
  ADDRESS_PREFIX,
  askedDetails,
  convertSavedRecipientToRecipientDetail,
  type Details,
  detailKeyOf,
  fieldsOf,
  isFormComplete,
  toValueInputs,
  withDefaults,
} from '#/domain/remit/requirements/requirementFields';
import { describeRecipient } from '#/domain/remit/requirements/requirementRows';
import { useGenerateRecipientRequirement } from '#/domain/remit/requirements/useRequirements';
import { SAMPLE_AMOUNT } from '../quote/useFreshQuote';
import { useRequestRemitQuote } from '../quote/useRequestRemitQuote';
import { RemitErrorCodes } from '../RemitErrors';
import { DynamicForm } from '../requirements/DynamicForm';
import { useCurrentRequirement } from '../requirements/useCurrentRequirement';
import { inputTypeOf } from '../transfer/RecurringRemittanceInputType';
import { usePayeeLockNotice } from './usePayeeLockNotice';
import { useRemitRecipients, useSaveRecipient } from './useRemitRecipients';

const MAX_NICKNAME_LENGTH = 35;

type Params = ParamsOf<'AddRemitRecipient'>;

/**
 * An edit looks its recipient up in the list by id. The form mounts only once that is found,
 * because its state takes the saved values on the first render alone.
 */
export function AddRemitRecipientScreen({ route: { params } }: ScreenProps<'AddRemitRecipient'>) {
  const recipients = useRemitRecipients();
  const edited = params.isEditMode ? recipients.data?.find(({ id }) => id === params.recipientId) : undefined;
  if (!params.isEditMode || edited) return <RecipientForm {...params} edited={edited} />;
  if (recipients.isLoading) return <FullscreenLoadingWheel withNavbar />;
  // A list without this id means the recipient is gone. No list at all means that loading failed
  // and can be tried again.
  return recipients.data ? <PayeeGone /> : <FullscreenError withNavbar refetch={recipients.refetch} />;
}

/** Forms open with a quote. Whoever comes without one gets a sample. */
function useFormQuote(targetCurrency: CurrencyCode, givenId: string | undefined) {
  const { requestRemitQuote, latestQuote, requestError } = useRequestRemitQuote();
  // Does nothing if the caller brought a quote. A failure is only logged here; the form learns of
  // it through hasFailed.
  function request() {
    if (givenId) return;
    const input = { sourceCurrency: CurrencyCode.HKD, targetCurrency, sourceAmount: SAMPLE_AMOUNT };
    requestRemitQuote({ variables: { input } }).catch((error: unknown) => Logger.warn(error, {}, REMIT_LOG_TAG));
  }
  useEffectOnce(request);
  // A given quote wins over the sample. The id is undefined until one of them exists, and review
  // does nothing without it.
  return { quoteId: givenId ?? latestQuote?.quoteId, hasFailed: Boolean(requestError), request };
}

function RecipientForm({
  edited,
  fixedCurrency,
  quoteId: givenId,
  sourceCurrency,
  lastInputType,
  isRecurringMode,
  originalSourceAmount,
  originalTargetAmount,
  schedule,
}: Params & { edited?: RemitRecipient }) {
  const t = useTranslation();
  const dt = useDynamicTranslation();
  const getCurrencyLabel = useGetCurrencyLabel();
  const leaveFlow = useLeaveFlow();
  const isWayBackHeld = useIsWayBackHeld();
  const saveRecipient = useSaveRecipient();
  const { checkUnlocked, lockNotice } = usePayeeLockNotice();
  const { askToConfirm, changeModals } = useConfirmedChange();
  // The saved currency comes first, so a route parameter cannot change it for an existing
  // recipient. GBP applies when neither is given.
  const currency = edited?.currency ?? fixedCurrency ?? CurrencyCode.GBP;
  const [typed, setTyped] = useState<Details>(edited ? convertSavedRecipientToRecipientDetail(edited) : {});
  const [nickname, setNickname] = useState(edited?.nickname ?? '');
  // Key of the field that the last save refused. Review stays disabled until that field is
  // changed.
  const [refusedKey, setRefusedKey] = useState<string>();
  // A ref, because leave runs from callbacks created before the save. A state value captured there
  // would still hold the old id.
  const savedId = useRef(edited?.id);
  // Fixed at mount. If the list is refetched while the form is open, the save still sends the key
  // that belongs to the details being edited.
  const [payeeKey] = useState(edited?.payeeKey);
  const quote = useFormQuote(currency, givenId);
  const { quoteId } = quote;
  const requirement = useGenerateRecipientRequirement({ currency });
  const { groups, ...form } = useCurrentRequirement(
    requirement,
    currency,
    typed,
    quoteId ? () => requirement.refreshRequirement(quoteId, typed) : undefined,
  );
  // Defaults are not written back to typed, so they follow the groups when these change.
  const details = withDefaults(groups, typed);

  // Without lastInputType no amount screen is waiting, so the flow is left. Otherwise the customer
  // gets back the original amounts, with the saved recipient selected. The two amount screens take
  // the same values under different parameter names, so a new value has to be added to both
  // branches.
  function leave() {
    // While the way back is held, neither the header button nor the back handler may leave.
    if (isWayBackHeld()) return;
    if (!lastInputType) return leaveFlow();
    const amounts = { originalSourceAmount, originalTargetAmount };
    if (isRecurringMode)
      NavigationService.replace(Routes.RemitInstructionInput, {
        ...amounts,
        sourceCurrency,
        targetCurrency: currency,
        toRecipientId: savedId.current,
        instructionType: inputTypeOf(lastInputType),
        schedule,
      });
    else
      NavigationService.replace(Routes.RemitInput, {
        ...amounts,
        sellCurrency: sourceCurrency,
        buyCurrency: currency,
        toAccountId: savedId.current,
      });
  }
  useBackHandler({ backHandler: leave });

  function change(key: string, value: string) {
    setTyped({ ...typed, [key]: value });
    // The refused key is a field key and the changed one a detail key, so it is converted before
    // they are compared.
    if (refusedKey && key === detailKeyOf({ key: refusedKey })) setRefusedKey(undefined);
  }

  // Called when the save fails. Only a changed recipient is dealt with fully here; other errors
  // are thrown again, so that the confirmation still receives them.
  function nameRefusedField(error: unknown) {
    const { errorCode, additionalData } = toAppError(error);
    // The form still has the old details.
    if (errorCode === RemitErrorCodes.RecipientChanged) {
      alertCustomer(error);
      return leave();
    }
    // A key that is not on the form finds no field, so nothing is marked and review stays
    // possible.
    const field = fieldsOf(groups).find(({ key }) => key === additionalData?.key);
    if (errorCode === RemitErrorCodes.InvalidField) setRefusedKey(field?.key);
    throw error;
  }

  function review() {
    // The lock is asked about last, so its check does not run for a form that could not be sent
    // anyway.
    if (!groups || !quoteId || !checkUnlocked()) return;
    Keyboard.dismiss();
    // Built before the confirmation opens, so send uses the values the customer was shown. A
    // nickname of spaces alone is trimmed to nothing and goes out as undefined.
    const input = {
      quoteId,
      currency,
      nickname: nickname.trim() || undefined,
      details: toValueInputs(askedDetails(groups, details)),
      recipientId: edited?.id,
      payeeKey,
    };
    askToConfirm({
      title: t('remit.addRemitRecipient.confirm'),
      cancelLabel: t('common.cta.cancel'),
      description: t(`remit.addRemitRecipient.confirm.${edited ? 'change' : 'description'}`),
      keyValues: describeRecipient(t, dt, currency, groups, details)
        .filter(({ value }) => value)
        .map((row) => ({ ...row, multipleLines: true })),
      async send() {
        const saved = await saveRecipient(input);
        // Must be set before leave runs on closing, as leave passes it to the amount screen. If no
        // recipient came back, the earlier id stays and send returns false.
        savedId.current = saved?.id ?? savedId.current;
        return saved !== undefined;
      },
      handleError: nameRefusedField,
      success: {
        title: t('payment.payee.addContact.success.title', { name: input.nickname ?? details.accountHolderName ?? '' }),
        onClose: leave,
      },
    });
  }

  function renderBody() {
    // Retrying starts with the quote if that failed, since the requirements are refreshed with its
    // id. Once there are groups, a failure shows as a note above the fields instead, and what was
    // typed stays in view.
    if (!groups)
      return quote.hasFailed || form.hasFailed ? (
        <FullscreenError refetch={quote.hasFailed ? quote.request : form.retry} />
      ) : (
        <FullscreenLoadingWheel />
      );
    // Review waits until the fields are current, the form is complete and no refused field is left
    // unchanged.
    return (
      <StepTemplate
        primaryBtn={{
          label: t('payment.inputDetails.review'),
          isDisabled: !form.isCurrent || !isFormComplete(groups, details) || refusedKey !== undefined,
          onPress: review,
        }}
      >
        <Card disableShadow>
          <View style={styles.currency}>
            <Flag currency={currency} size={Spacings.XXL} />
            <View style={styles.texts}>
              <Text type="Label2LightGrey700">{t('remit.field.sendIn')}</Text>
              <Text type="H4MediumBlack">
                {t('common.withDetail', { name: getCurrencyLabel(currency), detail: currency })}
              </Text>
            </View>
          </View>
        </Card>
        <PageNote
          isVisible={form.hasFailed}
          type="yellow"
          description={t('remit.form.failed')}
          primaryBtn={{ label: t('common.tryAgain'), onPress: form.retry }}
        />
        {SECTIONS.map(({ name, isAddress }) => (
          <Section key={name} title={t(`remit.addRemitRecipient.section.${name}`)}>
            <DynamicForm
              groups={groups.filter(({ group }) => group[0]?.key.startsWith(ADDRESS_PREFIX) === isAddress)}
              details={details}
              onChange={change}
              refusedKey={refusedKey}
            />
          </Section>
        ))}
        <Section title={t('remit.addRemitRecipient.section.nickname')}>
          <FieldGroup>
            <TextInput
              title={t('payment.payee.nickname.optional')}
              value={nickname}
              onChangeText={setNickname}
              maxLength={MAX_NICKNAME_LENGTH}
              autoCapitalize="words"
              returnKeyType="done"
            />
          </FieldGroup>
        </Section>
      </StepTemplate>
    );
  }

  // The confirmation and the lock notice sit outside the body, so they stay mounted when it
  // switches between form, error and loading wheel.
  return (
    <GroundPage
      title={t(edited ? 'remit.recipient.edit' : 'remit.recipient.add')}
      leftComponent={{ icon: 'chevronBack', onPress: leave }}
    >
      {renderBody()}
      {changeModals}
      {lockNotice}
    </GroundPage>
  );
}

/**
 * A group goes by the key of its first field: with the address prefix it falls under address,
 * otherwise under account. An empty group matches neither, as undefined equals neither true nor
 * false. Read only at render time, so it may stand below the component.
 */
const SECTIONS = [
  { name: 'account', isAddress: false },
  { name: 'address', isAddress: true },
] as const;

/**
 * The heading role lets screen reader users move from section to section.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text type="Label1MediumGrey700" role="heading">
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  currency: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  texts: { flex: 1 },
  section: { gap: Spacings.S, marginTop: Spacings.S },
});
