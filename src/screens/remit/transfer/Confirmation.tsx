import '#/domain/remit/progress/texts';
import '#/domain/activities/records/texts';
import '#/domain/fx/pickers/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { PageNote } from '#/components/groundPage/PageNote';
import { KeyValueItems, type KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import type { SubmissionState } from '#/core/submission/useSubmission';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { ConfirmationStatement } from '#/domain/payments/requests/ConfirmationStatement';
import { Flow } from '#/domain/remit/quote/Flow';
import { InfoRow, VerticalLineRow } from '#/domain/remit/quote/InfoRow';
import type { RemitQuote, RemitRecipient } from '#/domain/remit/remitSlice';
import { getFieldRows } from '#/domain/remit/requirements/requirementRows';
import { UpdateCountdownPill } from '../quote/UpdateCountdownPill';
import type { RemitSide } from './RecurringRemittanceInputType';
import type { RemitForm } from './useRemitForm';

type Props = {
  form: RemitForm;
  title: string;
  confirmLabel: string;
  submission: SubmissionState;
  rows: readonly KeyValueItemType[];
  reminder?: string;
  onConfirm: (quote: RemitQuote, recipient: RemitRecipient) => void;
};

/** The last look before sending. Its figures stay as they are: a rate that has run out is renewed only on request. */
export function Confirmation({ form, title, confirmLabel, submission, rows, reminder, onConfirm }: Props) {
  const t = useTranslation();
  const dt = useDynamicTranslation();
  const { money, details, recipient, confirmation } = form;
  const { live, sourceCurrency, targetCurrency } = money;
  const { quote } = live;
  const { isSubmitting } = submission;
  const needsRate = (live.hasRunOut || live.hasFailed) && !isSubmitting;
  if (!recipient) return null;

  /** A later day's rate decides on the amount that the customer has not fixed. */
  const amountOf = (side: RemitSide) => {
    const [amount, currency] =
      side === 'source' ? [quote?.sourceAmount, sourceCurrency] : [quote?.targetAmount, targetCurrency];
    const written = amountWithCurrency(amount, currency);
    const isFixed = !form.isRecurring || side === money.side;
    return { isFixed, text: isFixed ? written : t('remit.confirmation.estimate', { amount: written }) };
  };
  const theyGet = amountOf('target');

  const renew = {
    label: t(form.isRecurring ? 'remit.confirmation.newEstimate' : 'remit.confirmation.newRate'),
    onPress: live.renew,
  };
  const confirm = {
    label: confirmLabel,
    isLoading: isSubmitting,
    isDisabled: !form.isReady && !isSubmitting,
    onPress: () => quote && onConfirm(quote, recipient),
  };
  const keyValues = [
    {
      keyTitle: t('payment.field.to'),
      value: `${recipient.accountHolderName}\n${recipient.accountSummary}`,
      multipleLines: true,
      dynamicFlex: { key: 1, value: 3 },
    },
    {
      keyTitle: t('payment.field.from'),
      value: getAccountName(t, { __typename: 'MainAccount' }, sourceCurrency),
    },
    ...rows,
    ...getFieldRows(dt, details.form.groups, details.options).filter(({ value }) => value),
  ];

  return (
    <CustomMenuModal
      cancelLabel={t('common.cta.cancel')}
      isVisible={confirmation.isVisible && !submission.page}
      isLoading={isSubmitting}
      onClose={confirmation.hide}
      title={title}
      isFooterBlurred={false}
      primaryBtn={needsRate ? renew : confirm}
    >
      <View style={styles.sum}>
        <UpdateCountdownPill endsAt={live.endsAt} hasRunOut={needsRate} isEstimate={form.isRecurring} />
        <View style={styles.card}>
          <InfoRow label={t('remit.field.youSend')} content={amountOf('source').text} isLoading={!quote} />
          <VerticalLineRow height={Spacings.S} />
          <Flow quote={quote} />
          <VerticalLineRow height={Spacings.S} />
          <InfoRow
            asciiSymbol="="
            label={t('remit.field.theyGet')}
            content={<Text type={theyGet.isFixed ? 'H3BoldBrand' : 'H3BoldBlack'}>{theyGet.text}</Text>}
            isLoading={!quote}
          />
        </View>
        {money.errorMessage && !isSubmitting && (
          <Text type="Label2MediumNegative" role="alert">
            {money.errorMessage}
          </Text>
        )}
        <PageNote isVisible={reminder !== undefined} description={reminder} />
      </View>
      <KeyValueItems keyValues={keyValues} />
      <ConfirmationStatement />
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({
  sum: { gap: Spacings.SM, paddingHorizontal: Spacings.L, paddingBottom: Spacings.S },
  card: { padding: Spacings.M, borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Supporting.background },
});
