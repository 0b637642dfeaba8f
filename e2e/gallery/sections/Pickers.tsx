/*
 * Shows the controls for picking a value: option drawers, static inputs, date fields, amount
 * inputs, a filter and a review menu. Options, Dates and Sheets each hold the state for their own
 * group, and every control is controlled, taking its value from that state and writing back
 * through a callback. Several values also go to Reported, so that what a control gave back can be
 * checked against what it shows. In Sheets some state is shared between specimens, so using one
 * control changes another.
 */
import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { AutocompleteDrawer, type AutocompleteOption } from '#/components/autocompleteDrawer/AutocompleteDrawer';
import { CalculatorInput } from '#/components/calculator/CalculatorInput';
import { CheckboxGroupDrawer } from '#/components/checkbox/CheckboxGroupDrawer';
import { CalendarModal } from '#/components/datePicker/CalendarModal';
import { DateInput, DateInputV2 } from '#/components/datePicker/DateInput';
import { getHKTNow } from '#/components/dates/hongKongTime';
import { DrawerOptionsInput } from '#/components/drawerOptionsInput/DrawerOptionsInput';
import type { DrawerOption } from '#/components/drawerOptionsInput/OptionsDrawer';
import { DropdownButton } from '#/components/dropdownFilter/DropdownButton';
import { DropdownFilter } from '#/components/dropdownFilter/DropdownFilter';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { PlusMinusDropdownInput } from '#/components/plusMinusInput/PlusMinusDropdownInput';
import { CompactStaticInput } from '#/components/staticInput/CompactStaticInput';
import { StaticInput } from '#/components/staticInput/StaticInput';
import { YearMonthSelect } from '#/components/yearMonthSelect/YearMonthSelect';
import { Button } from '#/designKit/button/Button';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Reported } from '../Reported';
import { Specimen, useSample } from '../Specimen';

/**
 * The groups are separate components so that a change in one re-renders only that group, and so
 * that their state does not mix.
 */
export function Pickers() {
  return (
    <>
      <Options />
      <Dates />
      <Sheets />
    </>
  );
}

function Options() {
  const sample = useSample();
  // Undefined until something is chosen, which leaves the input on its placeholder. Of the options
  // below, daily is disabled and monthly has a description, so the three cover different row
  // styles.
  const [frequency, setFrequency] = useState<DrawerOption>();
  // The key is the count of lots while the title shows shares at 500 to a lot, so key '4' reads
  // 2000 shares and key '10' reads 5000.
  const lots = [1, 2, 4, 10].map((count) => ({
    key: String(count),
    title: sample(`${count * 500} shares`, `${count * 500} 股`),
  }));
  // Starts at the first lot, 500 shares; the argument counts only on the first render. The state
  // holds a whole option, and lots is rebuilt on each render, so the held one matches a later
  // entry by key and not by object identity.
  const [lot, setLot] = useState(lots[0]);
  // The whole option is kept because the drawer needs two parts of it, the key to mark the row and
  // infoText to show as the chosen text. Both are undefined before a choice.
  const [address, setAddress] = useState<AutocompleteOption>();
  // A long list to search through. Keys start at 0 and house numbers at 1, so key '0' is number 1
  // and key '999' is number 1000.
  const addresses = Array.from({ length: 1000 }, (_, index) => ({
    key: String(index),
    infoText: `${index + 1} Nathan Road`,
    additionalText: sample('Yau Tsim Mong, Kowloon', '九龍油尖旺'),
  }));
  // Used both as the title and as the placeholder of the first input, so the two always read the
  // same.
  const title = sample('Frequency', '次數');
  return (
    <>
      <Specimen name="DrawerOptionsInput">
        <DrawerOptionsInput
          title={title}
          placeholder={title}
          options={[
            { key: 'daily', title: sample('Daily', '每日'), disabled: true },
            { key: 'weekly', title: sample('Weekly', '每星期') },
            {
              key: 'monthly',
              title: sample('Monthly', '每月'),
              description: sample('On the same day of each month', '於每月同一日'),
            },
          ]}
          selectedOption={frequency}
          onChange={setFrequency}
        />
        <PlusMinusDropdownInput
          title={sample('Subscription', '認購數量')}
          options={lots}
          selectedOption={lot}
          onChange={setLot}
        />
        <AutocompleteDrawer
          placeholder={sample('Address', '地址')}
          options={addresses}
          selectedKey={address?.key}
          selectedOptionText={address?.infoText}
          onSelectOption={setAddress}
          shouldAutoFocus
        />
      </Specimen>
      <Specimen name="StaticInput states">
        <StaticInput
          placeholder={sample('Occupation', '職業')}
          value={sample('Professional, scientific and technical services', '專業、科學及技術服務（包括法律及會計）')}
        />
        <StaticInput
          placeholder={sample('Bank', '銀行')}
          value="Kiv Bank"
          errorMessage={sample('Choose another bank', '請選擇其他銀行')}
        />
        <StaticInput placeholder={sample('Branch', '分行')} value="001" isDisabled />
        <CompactStaticInput label="USD" currency="USD" withCurrencyFlag />
        <CompactStaticInput label="JPY" errorMessage={sample('Not enough funds', '結餘不足')} isDisabled />
      </Specimen>
    </>
  );
}

/**
 * Each date control has its own state, so none of them limits or fills another.
 */
function Dates() {
  const sample = useSample();
  const [date, setDate] = useState<Date>();
  const [birthday, setBirthday] = useState<Date>();
  // Either empty or a pair of from and to. While it is empty, period[0] and period[1] are
  // undefined, so the calendar opens without a range, and the joined text is an empty string,
  // which lets the placeholder show. After a choice the text reads as two dates with a dash
  // between them.
  const [period, setPeriod] = useState<Dayjs[]>([]);
  const [year, setYear] = useState<number>();
  const [month, setMonth] = useState<number>();
  const calendar = useIsVisible();
  // Taken from the Hong Kong clock and cut to the start of the day, so the limits fall on whole
  // days and today itself can be picked. The first input runs from today to today + 40 with today
  // + 2 blocked: on the 1st of a month, the 3rd cannot be chosen. The birthday field has only an
  // upper limit, today. The value is worked out again on each render.
  const today = getHKTNow().startOf('day');
  return (
    <>
      <Specimen name="DateInput">
        <DateInput
          title={sample('Payment date', '付款日期')}
          date={date}
          onChangeDate={setDate}
          onClear={() => setDate(undefined)}
          minDate={today.toDate()}
          maxDate={today.add(40, 'day').toDate()}
          disabledDates={[today.add(2, 'day')]}
        />
        <Reported value={date} />
      </Specimen>
      <Specimen name="DateInputV2">
        <DateInputV2
          placeholder={sample('Date of birth', '出生日期')}
          title={sample('Date of birth', '出生日期')}
          withHeader={false}
          date={birthday}
          onChangeDate={setBirthday}
          maxDate={today.toDate()}
        />
        <Reported value={birthday} />
      </Specimen>
      <Specimen name="CalendarModal">
        <StaticInput
          placeholder={sample('Period', '期間')}
          value={period.map((end) => end.format('YYYY-MM-DD')).join(' - ')}
          onPress={calendar.show}
        />
        <CalendarModal
          initialFrom={period[0]}
          initialTo={period[1]}
          isOpen={calendar.isVisible}
          closeModal={calendar.hide}
          onSuccess={(from, to) => setPeriod([from, to])}
        />
        <Reported value={period} />
      </Specimen>
      <Specimen name="YearMonthSelect">
        <YearMonthSelect
          yearLabel={sample('Year', '年份')}
          monthLabel={sample('Month', '月份')}
          year={year}
          month={month}
          setYear={setYear}
          setMonth={setMonth}
        />
      </Specimen>
    </>
  );
}

function Sheets() {
  const sample = useSample();
  // Shared by CalculatorInput and HeadlineAmountInput, so an amount entered in one shows up in the
  // other. The maximum of 42180.25 is passed to the calculator only.
  const [amount, setAmount] = useState<number>();
  // Keys of the chosen merchants, starting with one so that the filter is active from the outset.
  // The drawer sets them through onApplyChange, and the filter bar reads them: one key or more
  // makes Categories count as filtered, and clearing sets an empty array, which makes it inactive.
  const [merchants, setMerchants] = useState(['books']);
  // Gates the Confirm button of the review menu: ticking the checkbox sets it to true and enables
  // the button. It is reset in afterClose, not in onClose, so the button does not turn disabled
  // while the menu is still on its way out, and the next opening starts from a disabled button
  // again.
  const [agrees, setAgrees] = useState(false);
  // Opens the checkbox drawer from two places, the Filter button beside it and the dropdown button
  // in the next specimen, so both lead to the same drawer and the same choice.
  const filter = useIsVisible();
  // Cancel and Confirm both end in hide; confirming saves nothing.
  const review = useIsVisible();
  return (
    <>
      <Specimen name="CalculatorInput">
        <CalculatorInput
          label={sample('Amount', '金額')}
          amount={amount}
          onChangeAmount={setAmount}
          maxAmount={42180.25}
        />
        <Reported value={amount} />
      </Specimen>
      <Specimen name="CheckboxGroupDrawer">
        <Button type="secondary" label={sample('Filter', '篩選')} onPress={filter.show} />
        <CheckboxGroupDrawer
          drawerTitle={sample('Merchants', '商戶')}
          options={[
            { key: 'books', value: 'books', label: sample('Harbour Books', '海港書店') },
            { key: 'tea', value: 'tea', label: sample('Lantern Tea House', '燈籠茶館') },
            { key: 'cycles', value: 'cycles', label: sample('Peak Cycles', '山頂單車') },
          ]}
          initialOptions={merchants}
          onApplyChange={setMerchants}
          isOpen={filter.isVisible}
          onClose={filter.hide}
          enableSearch
          hint={sample('Only merchants with an offer are listed.', '只列出提供優惠的商戶。')}
        />
        <Reported value={merchants} />
      </Specimen>
      <Specimen name="DropdownFilter" height={56}>
        <DropdownFilter
          filter={merchants}
          orderedFilters={['Categories']}
          isFilteredBy={(chosen) => ({ Categories: chosen.length > 0 })}
          renderFilter={() => (
            <DropdownButton label={sample('Merchants', '商戶')} isActive={merchants.length > 0} onPress={filter.show} />
          )}
          clearFilter={() => setMerchants([])}
          filtersContainerStyle={{ marginVertical: 'auto' }}
        />
      </Specimen>
      <Specimen name="HeadlineAmountInput">
        <HeadlineAmountInput
          label={sample('Deposit', '存款額')}
          currency="HKD"
          value={amount}
          onChange={setAmount}
          helperText={sample('From 1,000.00 HKD', '最少 1,000.00 HKD')}
        />
      </Specimen>
      <Specimen name="KeyValueMenuModal">
        <Button type="secondary" label={sample('Review', '核對')} onPress={review.show} />
        <KeyValueMenuModal
          isVisible={review.isVisible}
          onClose={review.hide}
          afterClose={() => setAgrees(false)}
          menuTitle={sample('Confirm your rule', '確認規則')}
          cancelLabel={sample('Cancel', '取消')}
          menuDescription={sample('You can stop it at any time.', '你可隨時停止。')}
          keyValues={[
            { keyTitle: sample('Amount', '金額'), value: '1,250.00 HKD' },
            { keyTitle: sample('To', '轉至'), value: sample('Japan, autumn', '秋季日本之旅') },
          ]}
          checkbox={{ label: sample('Start today', '今天開始'), onChange: setAgrees }}
          primaryButton={{ label: sample('Confirm', '確認'), isDisabled: !agrees, onPress: review.hide }}
        />
      </Specimen>
    </>
  );
}
