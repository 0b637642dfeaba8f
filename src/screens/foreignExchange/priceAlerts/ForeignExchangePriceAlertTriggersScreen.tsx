/*
 * Lists the price alerts and lets the customer remove several of them in an edit mode. `ticked`
 * holds the chosen ids and, by being defined at all, also marks the edit mode. `selected` narrows
 * it to alerts that are still listed, and the checkboxes, the button and the removal all work from
 * that. A successful removal ends the edit mode; a failed one opens an alert and keeps the ticks.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { getIconSize } from '#/designKit/topNavBar/topNavBarStyles';
import { CardColumn } from '../hub/CardColumn';
import { getPairName } from '../rates/getPairName';
import { describeCondition } from './describeCondition';
import { NoAlerts } from './NoAlerts';
import { PriceAlertTrigger } from './PriceAlertTrigger';
import type { PriceAlertFragment } from './priceAlerts.generated';
import { useCancelPriceAlerts } from './useCancelPriceAlerts';
import { usePriceAlerts } from './usePriceAlerts';

export function ForeignExchangePriceAlertTriggersScreen() {
  const t = useTranslation();
  const list = usePriceAlerts();
  // The rows need an array, while `NoAlerts` gets the raw `list` and can still tell "not read yet"
  // from "none".
  const alerts = list.alerts ?? [];
  /** Absent outside the edit mode. */
  const [ticked, setTicked] = useState<readonly string[]>();
  // Keeps the button disabled and loading while the request runs.
  const [isRemoving, setIsRemoving] = useState(false);
  // Ids that have left the list drop out here, so they are neither counted nor sent. The order is
  // that of the list: with alerts a, b and c, ticking c and then a gives a, c.
  const selected = alerts.map(({ id }) => id).filter((id) => ticked?.includes(id));
  // Bound to the selection of this render, so a press removes the alerts that the button has
  // counted.
  const { cancelPriceAlerts } = useCancelPriceAlerts(selected);
  const isEditMode = ticked !== undefined;

  // Builds on `selected` and not on `ticked`, which also forgets ids that are no longer listed.
  // With a and c selected, pressing a leaves c, and pressing b adds it.
  const toggle = (id: string) =>
    setTicked(selected.includes(id) ? selected.filter((each) => each !== id) : [...selected, id]);
  // Has to be undefined: an empty array means an edit mode with nothing ticked.
  const endEditMode = () => setTicked(undefined);

  // Both outcomes are handled in the one `then`, so a refused removal does not reject here and the
  // button is released either way.
  async function remove() {
    setIsRemoving(true);
    await cancelPriceAlerts().then(endEditMode, () =>
      list.openErrorAlert({
        title: t('accounts.fx.priceAlert.triggers.error.title'),
        description: t('accounts.fx.priceAlert.triggers.error.description'),
      }),
    );
    setIsRemoving(false);
  }

  return (
    <GroundPage
      title={t('accounts.fx.priceAlert.triggers')}
      rightComponent={
        isEditMode ? (
          { icon: 'close', label: t('common.cta.cancel'), onPress: endEditMode }
        ) : (
          <BarButtons
            hasAlerts={alerts.length > 0}
            onEnableEditMode={() => setTicked([])}
            onNavigateToCreatePriceAlert={list.onNavigateToCreatePriceAlert}
          />
        )
      }
    >
      <CardColumn>
        <Module moduleBodyStyle={styles.card}>
          <NoAlerts {...list} />
          <DividedRows>
            {alerts.map((item) => (
              <TriggerRow
                key={item.id}
                item={item}
                isEditMode={isEditMode}
                isChecked={selected.includes(item.id)}
                onChange={toggle}
              />
            ))}
          </DividedRows>
        </Module>
        {isEditMode && (
          <Button
            label={t('accounts.fx.priceAlert.triggers.remove', { count: String(selected.length) })}
            isDisabled={selected.length === 0 || isRemoving}
            isLoading={isRemoving}
            onPress={remove}
          />
        )}
      </CardColumn>
      {list.errorAlert}
    </GroundPage>
  );
}

type RowProps = { item: PriceAlertFragment; isEditMode: boolean; isChecked: boolean; onChange: (id: string) => void };

/**
 * The checkbox is named after the pair and the condition together, because several alerts can
 * share a pair.
 */
function TriggerRow({ item, isEditMode, isChecked, onChange }: RowProps) {
  return (
    <View style={[styles.row, isEditMode && styles.editing]}>
      {isEditMode && (
        <Checkbox
          circular
          checked={isChecked}
          onChange={() => onChange(item.id)}
          aria-label={`${getPairName(item)} ${describeCondition(item)}`}
        />
      )}
      <PriceAlertTrigger {...item} />
    </View>
  );
}

type BarProps = { hasAlerts: boolean; onEnableEditMode: () => void; onNavigateToCreatePriceAlert: () => void };

/**
 * The edit button is there only when there is something to remove; the one for a new alert is
 * there in either case.
 */
function BarButtons({ hasAlerts, onEnableEditMode, onNavigateToCreatePriceAlert }: BarProps) {
  const t = useTranslation();
  const size = getIconSize(useDimensions().getResponsiveValue);
  return (
    <View style={styles.buttons}>
      {hasAlerts && (
        <PressableOpacity aria-label={t('common.cta.edit')} onPress={onEnableEditMode}>
          <Icon name="edit" size={size} />
        </PressableOpacity>
      )}
      <PressableOpacity aria-label={t('accounts.fx.priceAlert.new')} onPress={onNavigateToCreatePriceAlert}>
        <Icon name="add" size={size} />
      </PressableOpacity>
    </View>
  );
}

/**
 * The card has no padding because `PriceAlertTrigger` pads itself. In the edit mode the checkbox
 * comes before that padding, so the row brings its own inset.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  editing: { paddingLeft: Spacings.M },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: Spacings.L },
});
