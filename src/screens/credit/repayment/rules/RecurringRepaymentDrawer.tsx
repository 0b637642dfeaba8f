import '#/domain/credit/repayment/texts';
import '#/components/datePicker/texts';
import '../texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { SingleDatePickerModal } from '#/components/datePicker/SingleDatePickerModal';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { OptionsDrawer } from '#/components/drawerOptionsInput/OptionsDrawer';
import { inHkd } from '#/components/numbers/inHkd';
import { StaticInput } from '#/components/staticInput/StaticInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { AMOUNT_LABELS, whenDue, whenNow, whenOn } from '#/domain/credit/repayment/conditions';
import {
  type AmountCondition,
  type AmountOption,
  RecurringRepaymentOptions as Options,
  type WhenCondition,
  type WhenOption,
} from '#/domain/credit/repayment/RecurringRepaymentOptions';
import { getFigure, type RepaymentFigures } from '#/domain/credit/repayment/repaymentFigures';

const AMOUNTS = [
  Options.STATEMENT_BALANCE,
  Options.MINIMUM_PAYMENT,
  Options.OUTSTANDING_BALANCE,
  Options.A_SPECIFIC_AMOUNT,
];

type Props =
  | {
      isAmount: true;
      amountCondition: AmountCondition;
      figures: RepaymentFigures;
      onChange: (option: AmountOption) => void;
    }
  | {
      isAmount: false;
      whenCondition: WhenCondition;
      paymentDueDate: string | undefined;
      canStartNow?: boolean;
      onChange: (when: WhenCondition) => void;
    };

/** The field of a rule's amount or of its date. */
export function RecurringRepaymentDrawer(props: Props) {
  return props.isAmount ? <AmountField {...props} /> : <WhenField {...props} />;
}

function AmountField({ amountCondition, figures, onChange }: Extract<Props, { isAmount: true }>) {
  const t = useTranslation();
  const drawer = useIsVisible();
  const title = t('lending.credit.repay.amount');
  const options = AMOUNTS.map((key) => {
    const figure = getFigure(key, figures);
    const description =
      figure === undefined ? undefined : t('lending.credit.rule.figureNow', { amount: inHkd(figure) });
    return { key, title: t(AMOUNT_LABELS[key]), description };
  });
  const selected = options.find(({ key }) => key === amountCondition.type);

  return (
    <>
      <StaticInput placeholder={title} value={selected?.title} onPress={drawer.show} />
      <OptionsDrawer
        title={title}
        options={options}
        selectedOption={selected}
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
        onChange={({ key }) => {
          drawer.hide();
          if (key !== selected?.key) onChange(key);
        }}
      />
    </>
  );
}

function WhenField({ whenCondition, paymentDueDate, canStartNow, onChange }: Extract<Props, { isAmount: false }>) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const today = toHongKongTime(useHongKongToday());
  const drawer = useIsVisible();
  const picker = useIsVisible();
  const title = t('lending.credit.payment.field.when');
  const format = (date: string) => dates.getLocalisedFormat('dayMonthYear', date);
  const picked = whenCondition.type === Options.A_SPECIFIC_DATE ? whenCondition.date : undefined;

  const options = [
    ...(canStartNow ? [{ key: Options.TODAY, title: t('common.calendar.now') }] : []),
    {
      key: Options.PAYMENT_DUE_DATE,
      title: t('lending.statement.paymentDueDate.label'),
      description: paymentDueDate && format(paymentDueDate),
    },
    {
      key: Options.A_SPECIFIC_DATE,
      title: t('lending.credit.addRecurringRepaymentRule.aSpecificDate'),
      description: picked && format(picked),
    },
  ];
  const selected = options.find(({ key }) => key === whenCondition.type);

  function chooseOption({ key }: { key: WhenOption }) {
    drawer.hide();
    if (key === Options.A_SPECIFIC_DATE) picker.show();
    else onChange(key === Options.TODAY ? whenNow(t) : whenDue(paymentDueDate));
  }

  return (
    <>
      <StaticInput placeholder={title} value={picked ? format(picked) : selected?.title} onPress={drawer.show} />
      <OptionsDrawer
        title={title}
        options={options}
        selectedOption={selected}
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
        onChange={chooseOption}
      />
      <SingleDatePickerModal
        isOpen={picker.isVisible}
        closeModal={picker.hide}
        date={picked ? new Date(picked) : undefined}
        minDate={today.add(1, 'day')}
        maxDate={today.add(1, 'year')}
        onPickDate={(date) => onChange(whenOn(date.toISOString(), t))}
      />
    </>
  );
}
