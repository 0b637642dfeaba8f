import './texts';
import { fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import { DrawerOptionsInput } from '#/components/drawerOptionsInput/DrawerOptionsInput';
import { KRVNumericInput } from '#/components/krvNumericInput/KRVNumericInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ExpiryCalendarDrawer } from '../limitOrders/ExpiryCalendarDrawer';
import type { ChosenExpiry } from './Expiry';
import { Expiry, MAX_EXECUTION_COUNT, useExpiryLabel } from './Expiry';

type Props = { value: ChosenExpiry; onChange: (value: ChosenExpiry) => void };

export function RecurringExpiryField({ value, onChange }: Props) {
  const t = useTranslation();
  const calendar = useIsVisible();
  const label = useExpiryLabel(value)(false);
  const title = t('accounts.fx.recurringOrder.orderExpiry');

  function confirmDate(date: Date) {
    calendar.hide();
    onChange({ ...value, expiry: Expiry.END_DATE, endDate: toHongKongDay(date) });
  }

  return (
    <>
      <DrawerOptionsInput
        title={title}
        placeholder={title}
        options={[
          { key: Expiry.NEVER, title: t('accounts.fx.recurringOrder.orderExpiry.neverExpires') },
          { key: Expiry.END_DATE, title: t('accounts.fx.recurringOrder.orderExpiry.endDate') },
          { key: Expiry.EXECUTION_COUNT, title: t('accounts.fx.recurringOrder.orderExpiry.numberExpires.afterNum') },
        ]}
        selectedOption={value.expiry && label ? { key: value.expiry, title: label } : null}
        onChange={({ key }) => (key === Expiry.END_DATE ? calendar.show() : onChange({ ...value, expiry: key }))}
      />
      {value.expiry === Expiry.EXECUTION_COUNT && (
        <KRVNumericInput
          title={t('accounts.fx.recurringOrder.orderExpiry.count')}
          value={value.executionCount ?? undefined}
          onChangeNumber={(executionCount) => onChange({ ...value, executionCount })}
          decimalPlace={0}
          maxValue={MAX_EXECUTION_COUNT}
        />
      )}
      <ExpiryCalendarDrawer
        title={title}
        drawer={calendar}
        date={value.endDate ? fromHongKongDay(value.endDate) : undefined}
        onConfirmDate={confirmDate}
      />
    </>
  );
}
