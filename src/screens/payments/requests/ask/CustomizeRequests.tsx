import '#/domain/payments/texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconInitials } from '#/components/initials/IconInitials';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { InvisibleNumericInput } from '#/designKit/numericInput/InvisibleNumericInput';
import { NumericInputValue } from '#/designKit/numericInput/NumericInputValue';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { Requestee } from '#/domain/payments/payees/model/Payee';
import type { RequestPaymentData } from '#/domain/payments/requests/requestPaymentFlow';
import { setData } from '#/domain/payments/transfers/paymentsSlice';
import { getRequesteeName } from './requestees';
import { SpokenShares } from './SpokenShares';
import type { Split } from './splitRequest';

const LARGEST_SHARE = 99_999_999.99;

function RequesteeRow({ requestee, onChange }: { requestee: Requestee; onChange: (amount: number) => void }) {
  const [isEditing, setIsEditing] = useState(false);
  const name = getRequesteeName(requestee);
  return (
    <View style={styles.row}>
      <IconInitials name={name} isKiv />
      <View style={styles.name}>
        <Text type="Label1MediumBlack" numberOfLines={2}>
          {name}
        </Text>
      </View>
      <View style={[styles.amount, isEditing && styles.editing]}>
        <InvisibleNumericInput
          placeholder={name}
          spokenLabel={`${name} ${requestee.currency}`}
          value={requestee.amount || undefined}
          onChangeValue={(amount = 0) => onChange(amount)}
          onFocus={() => setIsEditing(true)}
          onBlur={() => setIsEditing(false)}
          decimalPlace={2}
          maxValue={LARGEST_SHARE}
          returnKeyType="done"
        >
          <View style={styles.field}>
            <NumericInputValue fontType="H4MediumBlack" emptyText="0" />
          </View>
        </InvisibleNumericInput>
      </View>
    </View>
  );
}

export function CustomizeRequests({
  drawer,
  data,
  split,
}: {
  drawer: Visibility;
  data: RequestPaymentData;
  split: Split;
}) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const change = (update: (requestee: Requestee) => Requestee) =>
    dispatch(setData('requestees', data.requestees.map(update)));
  const fix = (key: string, amount: number) =>
    change((entry) => (entry.key === key ? { ...entry, amount, amountCustomized: true } : entry));

  return (
    <ScrollViewDrawer
      isVisible={drawer.isVisible}
      onDismiss={drawer.hide}
      title={t('payment.request.multiple.customize')}
      primaryBtn={{ label: t('common.cta.done'), isDisabled: split.leftOver !== 0, onPress: drawer.hide }}
      secondaryBtn={{
        label: t('payment.request.multiple.splitEqually'),
        onPress: () => change((entry) => ({ ...entry, amountCustomized: false })),
      }}
      contentContainerStyle={styles.content}
    >
      <View style={styles.row}>
        <View style={styles.name}>
          <Text type="Label1LightGrey700">{t('payment.request.multiple.leftOver')}</Text>
        </View>
        <Text type={split.leftOver < 0 ? 'H4BoldNegative' : 'H4BoldBlack'} aria-live="polite" hasTabularFigures>
          {amountWithCurrency(split.leftOver, data.currency)}
        </Text>
      </View>
      {data.includeMyShare && (
        <View style={styles.row}>
          <View style={styles.name}>
            <Text type="Label1LightGrey700">{t('payment.request.multiple.yourShare')}</Text>
          </View>
          <Text type="H4MediumBlack" hasTabularFigures>
            {amountWithCurrency(split.myShare, data.currency)}
          </Text>
        </View>
      )}
      <SpokenShares data={data} split={split} />
      <Text type="Label2MediumGrey700" role="heading" mt="S">
        {t('payment.request.multiple.count', { count: String(split.requestees.length) })}
      </Text>
      {split.requestees.map((requestee) => (
        <RequesteeRow key={requestee.key} requestee={requestee} onChange={(amount) => fix(requestee.key, amount)} />
      ))}
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.S, paddingHorizontal: Spacings.L },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  name: { flex: 1 },
  amount: { width: 120, borderBottomWidth: 2, borderBottomColor: Colors.Supporting.grey300 },
  editing: { borderBottomColor: Colors.Primary.brand },
  field: { height: 44, justifyContent: 'center' },
});
