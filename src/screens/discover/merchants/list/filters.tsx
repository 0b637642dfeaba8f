import '../texts';
import { CheckboxGroupDrawer } from '#/components/checkbox/CheckboxGroupDrawer';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { type FilterOption, useMerchantNames, useOfferTypes } from './filterOptions';

type Options = readonly FilterOption[];
type Props = {
  name: 'merchant' | 'offerType';
  options: Options;
  isLoading: boolean;
  hasError: boolean;
  onRetry: () => void;
  selected: Options;
  onChange: (selected: Options) => void;
};

/** A button that says how many choices are set, and the drawer to choose from. */
function Filter({ name, options, isLoading, hasError, onRetry, selected, onChange }: Props) {
  const t = useTranslation();
  const { isVisible, show, hide } = useIsVisible();
  const key = `discover.exclusiveOffers.filter.${name}` as const;
  const isSet = selected.length > 0;
  return (
    <>
      <Button
        size="SM"
        type={isSet ? 'primary' : 'secondary'}
        label={isSet ? t(`${key}.filtered`, { selectedCount: String(selected.length) }) : t(key)}
        rightIcon={isSet ? undefined : 'chevronDown'}
        onPress={show}
      />
      <CheckboxGroupDrawer
        drawerTitle={t(`${key}.title`)}
        options={options}
        initialOptions={selected.map(({ value }) => value)}
        isOpen={isVisible}
        onClose={hide}
        isLoading={isLoading}
        hasError={hasError}
        onRetry={onRetry}
        enableSearch={name === 'merchant'}
        onApplyChange={(values) => onChange(options.filter(({ value }) => values.includes(value)))}
      />
    </>
  );
}

type MerchantNameProps = { selectedMerchantNames: Options; onChangeMerchantName: (selected: Options) => void };

export function MerchantNameFilter({ selectedMerchantNames, onChangeMerchantName }: MerchantNameProps) {
  const { kivMerchants, isLoading, error, refetch } = useMerchantNames();
  return (
    <Filter
      name="merchant"
      options={kivMerchants}
      isLoading={isLoading}
      hasError={Boolean(error)}
      onRetry={() => void refetch()}
      selected={selectedMerchantNames}
      onChange={onChangeMerchantName}
    />
  );
}

type OfferTypeProps = { selectedOfferTypes: Options; onChangeOfferType: (selected: Options) => void };

export function OfferTypeFilter({ selectedOfferTypes, onChangeOfferType }: OfferTypeProps) {
  const { offerTypes, isLoading, error, refetch } = useOfferTypes();
  return (
    <Filter
      name="offerType"
      options={offerTypes}
      isLoading={isLoading}
      hasError={Boolean(error)}
      onRetry={() => void refetch()}
      selected={selectedOfferTypes}
      onChange={onChangeOfferType}
    />
  );
}
