/*
 * Shows amounts, toggles, checkboxes, a slider and a signature pad, split into four local
 * components that the exported one stacks. Controls that should respond keep their value in the
 * state of their own component, so a press re-renders that group and not its siblings. Controls
 * meant to stay put get a constant value and a handler that does nothing. Some state is also
 * passed to a Reported element, which exposes the result of an interaction next to the control.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { AmountWithDenomination } from '#/components/amount/AmountWithDenomination';
import { AnimatableAmount } from '#/components/amount/AnimatableAmount';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { CheckboxGroupedOptions } from '#/components/checkbox/CheckboxGroupedOptions';
import { CheckboxOptions } from '#/components/checkbox/CheckboxOptions';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { formatDecimal } from '#/components/numbers/decimalText';
import { SignaturePad } from '#/components/signaturePad/SignaturePad';
import {
  generateSliderProjectedValues,
  getProjectedValueFromSliderValue,
  getSliderStepPropsWithProjectedValues,
} from '#/components/slider/projectedValues';
import { Slider } from '#/components/slider/Slider';
import { CollapsibleToggle } from '#/components/toggle/CollapsibleToggle';
import { TagToggle } from '#/components/toggle/TagToggle';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { Journey, Squad } from '#/core/log/Logger';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Reported } from '../Reported';
import { Specimen, useSample } from '../Specimen';

/**
 * Fills required callbacks on controls whose value is constant, so pressing them changes no state
 * here.
 */
const ignore = () => {};
const loggerContext = { squad: Squad.FEAS, journey: Journey.SHARED };
/**
 * Computed once at module load and shared by the slider's step props and the amount lookup, which
 * must use the same list to agree. The ranges meet at 100,000: five steps of 10,000 lead up to it
 * from 50,000, then eight steps of 50,000 lead to 500,000. Changing one range's end means changing
 * the other's start.
 */
const ASSETS = generateSliderProjectedValues({
  min: 50_000,
  max: 500_000,
  stepConfigs: [
    { min: 50_000, max: 100_000, step: 10_000 },
    { min: 100_000, max: 500_000, step: 50_000 },
  ],
  loggerContext,
});

export function Choices() {
  return (
    <>
      <Amounts />
      <Toggles />
      <Checkboxes />
      <Dragging />
    </>
  );
}

/**
 * Covers the inputs an amount can take: large, negative, signed with colour, disabled, and a
 * masked string in place of a number. The second key-value list is empty but loading, so its
 * length comes from loadingItemsLength and not from the data.
 */
function Amounts() {
  const sample = useSample();
  return (
    <>
      <Specimen name="Amount">
        <Amount amount={248316.42} currencyLabel="HKD" fontSize="l" />
        <Amount amount={-987654321098.42} currencyLabel="HKD" fontSize="l" />
        <Amount amount={312.08} currencyLabel="HKD" fontSize="m" signType="all" showColor />
        <Amount amount={-13600} currencyLabel="JPY" fontSize="s" signType="plus" />
        <Amount amount={50} currencyLabel="USD" fontSize="s" isDisabled />
        <Amount amount="***" currencyLabel="HKD" fontSize="s" />
        <Text type="Label1LightBlack">
          {sample('This month you earned ', '你本月已賺取 ')}
          <AmountWithDenomination
            amount={10000}
            denomination="ZEPHYR"
            fontType="Label1BoldBlack"
            currencyFontType="Label1BoldBlack"
          />
        </Text>
      </Specimen>
      <Specimen name="Amount on dark" isDark>
        <Amount amount={42180.25} currencyLabel="HKD" fontSize="l" theme="dark" />
      </Specimen>
      <Specimen name="KeyValueItems">
        <KeyValueItems hasMargin={false} keyValues={[{ keyTitle: sample('Fee', '費用'), value: '0.00 HKD' }]} />
        <KeyValueItems hasMargin={false} keyValues={[]} isLoading loadingItemsLength={2} />
      </Specimen>
    </>
  );
}

/**
 * The first tap toggle, the tag toggle and the first toggle item are driven by state. The second
 * tap toggle keeps "watchlist" selected whatever is pressed, which holds its gradient option in
 * view.
 */
function Toggles() {
  const sample = useSample();
  // Starts on a key that must match one of the options below. The setter is passed straight to the
  // toggle, so the pressed option's key becomes the new selection and the reported value.
  const [order, setOrder] = useState('market');
  const [loan, setLoan] = useState('cash');
  // Counts calls to onToggle instead of storing a boolean; the switch is on when the count is odd,
  // so 0 is off, 1 is on and 2 is off again. The reported count therefore reveals a press that
  // fires twice, which a boolean would hide. The updater form makes two calls in one batch both
  // count.
  const [flips, setFlips] = useState(0);
  // Spread into both icon options, so each adds just its own icon name.
  const icon = { activeColor: Colors.Primary.white, inActiveColor: Colors.Primary.black };
  return (
    <>
      <Specimen name="TapToggle">
        <TapToggle
          selectedKey={order}
          onPressTap={setOrder}
          options={[
            { ...commonTabOptionConfig, key: 'market', label: sample('Market', '市價盤') },
            { ...commonTabOptionConfig, key: 'stop', label: sample('Stop', '止蝕盤'), isDisabled: true },
            { ...commonTabOptionConfig, key: 'limit', label: sample('Limit', '限價盤') },
          ]}
        />
        <TapToggle
          selectedKey="watchlist"
          onPressTap={ignore}
          options={[
            {
              ...commonTabOptionConfig,
              key: 'holdings',
              label: sample('Holdings', '持倉'),
              leftIcon: { ...icon, name: 'governmentTransfer' },
            },
            {
              backgroundType: 'gradient',
              activeColor: [Colors.Gradients.DarkBlue, Colors.Primary.brand],
              key: 'watchlist',
              label: sample('Watchlist', '自選'),
              leftIcon: { ...icon, name: 'star' },
            },
          ]}
        />
        <Reported value={order} />
      </Specimen>
      <Specimen name="TagToggle">
        <TagToggle
          title={sample('Borrowings', '借貸')}
          selected={loan}
          onChange={setLoan}
          options={[
            { value: 'cash', label: sample('Cash loan', '現金貸款') },
            { value: 'split', label: sample('Split purchase', '簽賬分期') },
          ]}
        />
        <CollapsibleToggle
          text={sample('Show more', '顯示更多')}
          icon="chevronDown"
          iconPosition="right"
          onPress={ignore}
        />
      </Specimen>
      <Specimen name="ToggleItem">
        <ToggleItem
          title={sample('Include my share', '包括我的一份')}
          subtitle={sample('Split the bill evenly', '平均分攤賬單')}
          value={flips % 2 === 1}
          onToggle={() => setFlips((count) => count + 1)}
        />
        <ToggleItem
          title={sample('Travel cover', '旅遊保障')}
          label={sample('Included', '已包括')}
          value
          onToggle={ignore}
          switchSize={0.8}
        />
        <Reported value={flips} />
      </Specimen>
    </>
  );
}

function Checkboxes() {
  const sample = useSample();
  const [agrees, setAgrees] = useState(false);
  // Between them the options cover a description, a bare label and a disabled entry. The grouped
  // list takes the first two by slice, so reordering this array changes what the group shows.
  const options = [
    { key: 'salary', label: sample('Salary', '薪金'), description: sample('Including bonuses', '包括花紅') },
    { key: 'rent', label: sample('Rental income', '租金收入') },
    { key: 'gift', label: sample('Gifts', '饋贈'), disabled: true },
  ];
  // Both lists read and write this one value, so a choice in either appears in the other. It holds
  // a single option, wrapped in an array on the way in, and each new choice replaces the last. The
  // starting value has a key alone, so code here can rely on nothing but the key.
  const [selected, setSelected] = useState({ key: 'salary' });
  return (
    <>
      <Specimen name="Checkbox">
        <Checkbox
          checked={agrees}
          onChange={setAgrees}
          text={sample(
            'I have read and agree to the terms and conditions',
            '我已閱讀並同意條款及細則，以及收集個人資料聲明',
          )}
        />
        <Checkbox checked size="S" text={sample('Small', '細')} />
        <Checkbox checked isSelectable={false} text={sample('Always on', '必選')} />
        <Checkbox checked noBackground text={sample('No box', '沒有方格')} />
      </Specimen>
      <Specimen name="CheckboxOptions">
        <View style={{ marginHorizontal: -24 }}>
          <CheckboxOptions
            aria-label={sample('Income', '收入')}
            options={options}
            selectedOptions={[selected]}
            onSelect={setSelected}
            circular
          />
          <CheckboxGroupedOptions
            groupedOptions={[{ key: 'income', label: sample('Income', '收入'), groupedOptions: options.slice(0, 2) }]}
            selectedOptions={[selected]}
            onSelect={setSelected}
          />
        </View>
      </Specimen>
    </>
  );
}

function Dragging() {
  const sample = useSample();
  // This is a slider position, not a sum of money. It has to go through amountAt before it is
  // shown.
  const [position, setPosition] = useState(5);
  // Stores the number of strokes, not the strokes themselves. Each change overwrites it with the
  // current length, so an empty list brings it back to 0.
  const [strokeCount, setStrokeCount] = useState(0);
  // Translates a slider position into its amount. The animated figure and the slider's label both
  // use it, so they agree for the same position; the label converts the position it is handed, not
  // the one in state.
  const amountAt = (at: number) => getProjectedValueFromSliderValue(at, ASSETS, loggerContext);
  return (
    <>
      <Specimen name="Slider">
        <AnimatableAmount amount={amountAt(position)} currencyLabel="HKD" forcedDecimalPlaces={0} testID="assets" />
        <Slider
          {...getSliderStepPropsWithProjectedValues(ASSETS)}
          aria-label={sample('Net assets', '淨資產')}
          value={position}
          onValueChange={setPosition}
          getLabel={(at) => formatDecimal(amountAt(at))}
        />
        <Slider
          minValue={1}
          maxValue={6}
          value={2}
          onValueChange={ignore}
          aria-label={sample('Locked', '已鎖定')}
          isDisabled
        />
      </Specimen>
      <Specimen name="SignaturePad">
        <SignaturePad onChange={(strokes) => setStrokeCount(strokes.length)} />
        <Reported value={strokeCount} />
      </Specimen>
    </>
  );
}
