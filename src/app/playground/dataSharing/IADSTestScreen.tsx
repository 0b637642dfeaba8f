/*
 * A playground page for calling another bank's data sharing endpoints by hand. Bank and period are
 * kept here and passed to the tester hook, which runs the calls and holds their results, the last
 * consent and the open popup. A button starts a call, the call appears as a row, and the popup
 * shows the reply.
 */
import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { DrawerOptionsInput } from '#/components/drawerOptionsInput/DrawerOptionsInput';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { SettingsRow } from '#/components/settingsList/SettingsRow';
import { Button } from '#/designKit/button/Button';
import { Spacings } from '#/designKit/theme/Spacings';
import { useConsumerBanks } from '#/screens/payments/dataSharing/linking/useConsumerBanks';
import { DebugItem } from '../menu/DebugItem';
import { IADSPeriodCalendar } from './IADSPeriodCalendar';
import { IADSPopup } from './IADSPopup';
import { EndpointStatus, IadsApiTestingMethod } from './IadsApiTestingMethod';
import { useEndpointTester } from './useEndpointTester';

/**
 * Selected from the start, so calls can be made before the list of banks has arrived. If the list
 * has no such bank, the field shows no selection but the id is still used.
 */
const DEFAULT_BANK_ID = 'peak-savings';

/** Reads another bank's accounts endpoint by endpoint. */
export function IADSTestScreen() {
  const { banks } = useConsumerBanks();
  const [bankId, setBankId] = useState(DEFAULT_BANK_ID);
  const [periodStart, setPeriodStart] = useState<Dayjs>();
  const [periodEnd, setPeriodEnd] = useState<Dayjs>();
  // The calendar's Dayjs values become Hong Kong days here. Until a period is picked, both are
  // undefined and the calls go out without bounds.
  const tester = useEndpointTester({
    bankId,
    from: periodStart && toHongKongDay(periodStart),
    to: periodEnd && toHongKongDay(periodEnd),
  });
  // The id stands under the name because it is what the calls send.
  const options = banks.map((bank) => ({ key: bank.bankId, title: bank.bankName, description: bank.bankId }));

  // The buttons come from the enum, so a new method gets one by itself. All are disabled while a
  // call is running, whichever started it. In the list of calls, SUCCESS alone gets a tick; every
  // other status gets a cross, and FAILED is also drawn as destructive.
  return (
    <SettingsPage title="Account data sharing">
      <DrawerOptionsInput
        title="Bank"
        placeholder="Bank"
        options={options}
        selectedOption={options.find(({ key }) => key === bankId)}
        onChange={({ key }) => setBankId(key)}
      />
      <IADSPeriodCalendar
        periodStartTemp={periodStart}
        periodEndTemp={periodEnd}
        setPeriodStart={setPeriodStart}
        setPeriodEnd={setPeriodEnd}
      />
      {tester.consentId && <DebugItem title="Last consent" text={tester.consentId} showCopyBtn />}
      <View style={styles.buttons}>
        {Object.values(IadsApiTestingMethod).map((method) => (
          <Button
            key={method}
            size="SM"
            type="secondary"
            label={method}
            isDisabled={tester.isLoading}
            onPress={() => void tester.run(method)}
          />
        ))}
      </View>
      {tester.items.length > 0 && (
        <SettingsCard title="Calls">
          {tester.items.map(({ id, status, title, timeInfo, onPress }) => (
            <SettingsRow
              key={id}
              icon={status === EndpointStatus.SUCCESS ? 'tick' : 'close'}
              isDestructive={status === EndpointStatus.FAILED}
              title={title}
              description={timeInfo}
              onPress={onPress}
            />
          ))}
        </SettingsCard>
      )}
      <IADSPopup popup={tester.popup} onClose={tester.closePopup} />
    </SettingsPage>
  );
}

const styles = StyleSheet.create({ buttons: { gap: Spacings.XS } });
