/*
 * Shows one of the customer's own FPS proxies: its masked value, its registration and the actions
 * open to it. The card keeps no state. Whether `registration` is present decides the button, its
 * label and the status row, and a press hands the whole proxy back to the caller, which makes the
 * change and passes in the new state.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { FpsProxyType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { maskProxy, type OwnProxy, proxyTitleMap } from '#/domain/payments/fps/proxies';

/**
 * The three callbacks share one signature, so the main button can pick between two of them.
 * `bottomButton` is spread after the default type and size and may therefore replace them; without
 * it the divider goes too.
 */
type Props = { proxy: OwnProxy; bottomButton?: ButtonRecord } & Record<
  'onRegister' | 'onDeregister' | 'onMakeDefault',
  (proxy: OwnProxy) => void
>;

export function FpsProxyCard({ proxy, bottomButton, onRegister, onDeregister, onMakeDefault }: Props) {
  const t = useTranslation();
  // An unregistered proxy can only be registered. A registered one can be deregistered and, unless
  // it is already the default, made the default, so a default proxy shows a tick and no second
  // button.
  const { type, values, registration } = proxy;
  const title = t(proxyTitleMap[type]);
  const action = t(registration ? 'settings.fps.deregister' : 'settings.fps.register');

  return (
    <Card disableShadow px="M" pt="M" pb="XS" testID={`FpsProxy-${type}`}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text type="Label2LightGrey700" role="heading">
            {title}
          </Text>
          <Text type="H4MediumBlack">{maskProxy(values)}</Text>
        </View>
        <Button
          size="SM"
          type={registration ? 'secondary' : 'primary'}
          label={action}
          onPress={() => (registration ? onDeregister : onRegister)(proxy)}
        />
      </View>
      {registration && (
        <View style={[styles.row, styles.status]}>
          <Icon
            name={registration.isDefault ? 'tickCircle' : 'moreInfo'}
            size={18}
            color={registration.isDefault ? Colors.State.positive : Colors.Supporting.grey700}
          />
          <View style={styles.texts}>
            <Text type="Label2LightGrey700">
              {t(registration.isDefault ? 'settings.fps.isDefault' : 'settings.fps.isNotDefault')}
            </Text>
          </View>
          {!registration.isDefault && (
            <Button
              size="SM"
              type="secondary"
              label={t('settings.fps.makeDefault')}
              onPress={() => onMakeDefault(proxy)}
            />
          )}
        </View>
      )}
      {type === FpsProxyType.Hkid && (
        <Text type="Label2LightGrey700" mt="SM">
          {t('settings.fps.hkid.terms')}
        </Text>
      )}
      <Divider mt="M" mb="XS" isVisible={bottomButton !== undefined} />
      {bottomButton && <Button type="tertiary" size="SM" {...bottomButton} />}
    </Card>
  );
}

/**
 * `texts` takes the width that the button leaves, so a long title wraps instead of pushing the
 * button out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  status: { marginTop: Spacings.SM },
  texts: { flex: 1 },
});
