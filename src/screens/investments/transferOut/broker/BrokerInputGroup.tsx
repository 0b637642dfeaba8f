import '../texts';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { StaticInput } from '#/components/staticInput/StaticInput';
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { TextInput, type TextInputProps } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  type BrokerInputField,
  defaultTransferOutBrokerDetailsState,
  setTransferOutBrokerDetails,
  type TransferOutState,
} from '../../state/transferOutState';
import { type Broker, BrokerInputSearchDrawer } from './BrokerInputSearchDrawer';
import { getErrorMessage, validateAllFields, validateField } from './validateField';

type Props = ViewProps & {
  country: InvestmentExchangeCountryCode;
  brokerListData: readonly Broker[];
  errorMap: TransferOutState['brokerDetailsInputErrorMap'];
};

export function BrokerInputGroup({ country, brokerListData, errorMap, ...view }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const drawer = useIsVisible();
  const details = useTypedSelector((state) => state.investments.transferOut.brokerDetails);

  const drawField = (field: BrokerInputField, input?: Partial<TextInputProps>) => (
    <TextInput
      key={`${country}-${field}`}
      title={t(`investments.stockTransferFlow.brokerInputDetails.${field}`)}
      value={details[field]}
      autoComplete="off"
      autoCorrect={false}
      errorMessage={getErrorMessage(t, errorMap, field)}
      onChangeText={(value) => {
        dispatch(setTransferOutBrokerDetails({ ...details, [field]: value }));
        validateField(field, value, dispatch);
      }}
      {...input}
    />
  );

  return (
    <View {...view} style={[styles.group, view.style]}>
      <StaticInput
        placeholder={t('investments.stockTransferFlow.brokerInputDetails.broker')}
        value={details.brokerName}
        onPress={drawer.show}
        showDownButton
      />
      {drawField('accountName', { autoCapitalize: 'words' })}
      {drawField('accountNumber', { autoCapitalize: 'characters' })}
      <Text type="Label1MediumBlack" mt="M">
        {t('investments.stockTransferFlow.brokerInputDetails.contact')}
      </Text>
      {drawField('contactPersonName', { autoCapitalize: 'words' })}
      {drawField('contactPersonPhone', { inputMode: 'tel' })}
      {drawField('contactPersonEmail', { inputMode: 'email', autoCapitalize: 'none' })}
      <BrokerInputSearchDrawer
        drawer={drawer}
        brokers={brokerListData}
        selectedId={details.brokerId}
        onSelect={({ id, name }) => {
          // Account and contact were those of the broker before.
          const isCorrected = details.brokerId !== '' && details.brokerId !== id;
          const { accountName } = details;
          const kept = isCorrected ? { ...defaultTransferOutBrokerDetailsState, accountName } : details;
          dispatch(setTransferOutBrokerDetails({ ...kept, brokerId: id, brokerName: name }));
          if (isCorrected) validateAllFields(kept, dispatch);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ group: { gap: Spacings.S, marginHorizontal: Spacings.L } });
