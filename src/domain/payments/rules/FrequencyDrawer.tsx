import './texts';
import { DrawerOptionsInput } from '#/components/drawerOptionsInput/DrawerOptionsInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { type Frequency, getFrequencyText } from './Frequency';

type Props<Value extends Frequency> = {
  frequencies: readonly Value[];
  selectedFrequency?: Value | null;
  onChangeFrequency: (frequency: Value) => void;
  isDisabled?: boolean;
};

export function FrequencyDrawer<Value extends Frequency>({
  frequencies,
  selectedFrequency,
  onChangeFrequency,
  isDisabled = false,
}: Props<Value>) {
  const t = useTranslation();
  const title = t('payment.frequency.drawer.title');
  const toOption = (frequency: Value) => ({ key: frequency, title: getFrequencyText(t, frequency), frequency });

  return (
    <DrawerOptionsInput
      title={title}
      placeholder={title}
      options={frequencies.map(toOption)}
      selectedOption={selectedFrequency && toOption(selectedFrequency)}
      onChange={({ frequency }) => onChangeFrequency(frequency)}
      isDisabled={isDisabled}
    />
  );
}
