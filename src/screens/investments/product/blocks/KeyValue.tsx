import { KeyValueField, type KeyValueProps } from '#/designKit/keyValueField/KeyValueField';
import { Spacings } from '#/designKit/theme/Spacings';

/** A row of a product page: the label takes its natural width and the value the rest. */
export function KeyValue(props: KeyValueProps) {
  return <KeyValueField my="S" dynamicFlex={{ key: 0, value: 1 }} spacingBetween={Spacings.S} {...props} />;
}
