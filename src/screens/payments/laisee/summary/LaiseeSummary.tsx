/*
 * Sums up the laisees of the current year: a received and a sent side with totals and packets,
 * then a row for each laisee that opens its details. Today's date in Hong Kong sets the period,
 * and one loaded list feeds both sides and the rows, so they agree with each other. Until that
 * list is complete the page shows a loading wheel or an error instead. The button at the bottom
 * enters the payment flow with a new laisee already set.
 */
import '../../transfer/flow/texts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { ContactRow } from '#/domain/payments/payees/lists/ContactListItem';
import { useEnterPaymentFlowValidation } from '#/domain/payments/transfers/entry/useEnterPaymentFlowValidation';
import { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import { useFpsStatusColor } from '#/domain/payments/transfers/rail/useFpsStatusColor';
import { CoverPicture } from '../CoverPicture';
import { type LaiseeRecord, sumLaisees } from '../laiseeRecords';
import { NEW_LAISEE } from '../laiseeRules';
import { useLaiseesOfYear } from './useLaiseesOfYear';

/**
 * The keys are the movement values of a record. They also complete the text key
 * `payment.sendLaisee.summary.…` and type the `movement` prop, so a change here reaches the
 * filter, the label and the cover.
 */
const SIDES = { CREDIT: 'cny202601', DEBIT: 'cny202602' } as const;

function Side({ movement, laisees }: { movement: keyof typeof SIDES; laisees: readonly LaiseeRecord[] }) {
  const t = useTranslation();
  // Both sides get the full list and take their own share of it. With 20 and 50 received and 10
  // sent, the CREDIT side shows 70 and the DEBIT side 10; a side with no laisees shows 0 and 0
  // packets.
  const { total, packets } = sumLaisees(laisees.filter((laisee) => laisee.movement === movement));
  return (
    <View style={styles.side}>
      <CoverPicture imageKey={SIDES[movement]} style={styles.packet} />
      <View style={styles.box}>
        <Text type="Label1LightGrey700">{t(`payment.sendLaisee.summary.${movement}`)}</Text>
        <Amount
          amount={total}
          currencyLabel={PaymentCurrency.Hkd}
          fontType="H4BoldBlack"
          currencyFontType="Label2LightGrey700"
        />
        <Pill
          type={PillType.SUPPORTING}
          text={t('payment.sendLaisee.summary.packets', { count: String(packets) })}
          containerStyle={styles.pill}
        />
      </View>
    </View>
  );
}

/**
 * The currency can be fixed to Hong Kong dollars because `getCountedLaisees` has dropped other
 * currencies before a record gets here. A message of null becomes undefined, so the row has no
 * description.
 */
function Row({
  record: { id, laisee, movement, counterPartyDisplayName: name, message, amount },
}: {
  record: LaiseeRecord;
}) {
  const t = useTranslation();
  return (
    <ContactRow
      icon={<CoverPicture imageKey={laisee.coverId} style={styles.thumbnail} />}
      title={t(movement === 'CREDIT' ? 'payment.sendLaisee.from' : 'payment.sendLaisee.to', { name })}
      description={message ?? undefined}
      trailing={
        <Amount
          amount={amount}
          currencyLabel={PaymentCurrency.Hkd}
          fontType="Label1MediumBlack"
          currencyFontType="Label2LightGrey700"
        />
      }
      onPress={() => NavigationService.navigateWithParams(Routes.LaiseeDetails, { activityId: id })}
    />
  );
}

/**
 * All hooks run before the early return below, as React needs the same hooks in the same order on
 * each render.
 */
export function LaiseeSummary() {
  const t = useTranslation();
  const today = useHongKongToday();
  const railColour = useFpsStatusColor();
  const { laisees, hasError, refetch } = useLaiseesOfYear(today);
  const { navigateToPaymentFlowIfPossible, isLoading, modals } = useEnterPaymentFlowValidation();
  // A missing list means loading or failure, and `hasError` tells which. An empty list is truthy,
  // so a year without laisees passes on to the page and its hint.
  if (!laisees) return hasError ? <FullscreenError refetch={refetch} /> : <FullscreenLoadingWheel />;

  // `laisee` is set from the start because `isMeantAsLaisee` looks for it. The currency is Hong
  // Kong dollars for the same reason: `canBeLaisee` refuses others.
  const send = () =>
    navigateToPaymentFlowIfPossible(
      { step: PaymentSteps.CHOOSE_PAYEE_PHONE_EMAIL, laisee: NEW_LAISEE },
      railColour,
      PaymentCurrency.Hkd,
    );

  // The year is the first four characters of the day, so 2027-01-21 gives 2027. It comes from the
  // same `today` as the query, which keeps the subtitle true to the sums. `modals` belongs to the
  // entry check behind the button and has to be rendered for its dialogs to appear.
  return (
    <StepTemplate
      title={t('payment.sendLaisee.summary.title')}
      subtitle={t('payment.sendLaisee.summary.period', { year: today.slice(0, 4) })}
      subtitleFontType="Label1LightGrey700"
      primaryBtn={{ label: t('payment.payment.title.laisee'), isLoading, onPress: send }}
    >
      <View style={styles.sides}>
        <Side movement="CREDIT" laisees={laisees} />
        <Side movement="DEBIT" laisees={laisees} />
      </View>
      <View style={styles.list}>
        {laisees.map((record) => (
          <Row key={record.id} record={record} />
        ))}
      </View>
      {laisees.length === 0 && (
        <Text type="Label1LightGrey700" textAlign="center">
          {t('payment.sendLaisee.summary.empty')}
        </Text>
      )}
      {modals}
    </StepTemplate>
  );
}

/**
 * The negative margin pulls the box up beneath the cover, `zIndex` keeps the cover in front, and
 * the box's large top padding keeps the label clear of it. These three belong together. `flexGrow`
 * on the box makes both boxes equally tall when one side's text wraps.
 */
const styles = StyleSheet.create({
  sides: { flexDirection: 'row', gap: Spacings.SM },
  side: { flex: 1 },
  packet: {
    zIndex: 1,
    alignSelf: 'center',
    width: 58,
    height: 81,
    marginBottom: -Spacings.XL,
    borderRadius: Spacings.S,
  },
  box: {
    flexGrow: 1,
    alignItems: 'center',
    gap: Spacings.XS,
    paddingTop: Spacings.XXL,
    paddingBottom: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  pill: { alignSelf: 'center' },
  list: { overflow: 'hidden', borderRadius: Theme.borderRadius.xl },
  thumbnail: { width: Spacings.L, height: Spacings.XXL, borderRadius: Spacings.XS },
});
