/*
 * Draws the rows of the companion list: one that starts a new person, and one for a saved person
 * with an area to press, an edit button and a checkbox. The rows hold no state. The caller passes
 * in the tick and the subtitle and learns of presses through callbacks, so a tick changes only
 * when the row is rendered again with another isSelected.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { IconInitials } from '#/components/initials/IconInitials';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BlankAvatar } from '../travelers/BlankAvatar';
import '../travelers/texts';

export function AddNewCompanionButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  return (
    <PressableOpacity testID="addButton" onPress={onPress} viewStyle={styles.row}>
      <BlankAvatar />
      <View style={styles.grow}>
        <Text type="Label1BoldBlack" numberOfLines={2}>
          {t('insurance.travel.travelerCompanionSelectDrawer.addNewCompanion')}
        </Text>
      </View>
      <Icon name="add" size={Spacings.L} />
    </PressableOpacity>
  );
}

type Props = {
  id: string;
  name: string;
  subtitle: string;
  isSelected: boolean;
  onEdit: (id: string) => void;
  /**
   * Runs for a press on the person and for a change of the checkbox. It isn't told the new tick,
   * so the caller has to work out from its own data whether to add or to remove.
   */
  onSelect: (id: string) => void;
  disabled?: boolean;
};

/**
 * disabled reaches the person, the edit button and the checkbox alike and dims the whole row, so a
 * disabled person can't be opened for editing from here either.
 */
export function TravelCompanionListItem({ id, name, subtitle, isSelected, onEdit, onSelect, disabled = false }: Props) {
  const t = useTranslation();
  return (
    <View style={[styles.row, disabled && styles.disabled]}>
      <Pressable
        testID="selectButton"
        role="button"
        disabled={disabled}
        onPress={() => onSelect(id)}
        style={[styles.person, styles.grow]}
      >
        <IconInitials name={name} size="SM" />
        <View style={styles.grow}>
          <Text type="Label1BoldBlack" numberOfLines={2}>
            {name}
          </Text>
          <Text type="Label1LightGrey700">{subtitle}</Text>
        </View>
      </Pressable>
      <IconButton
        testID="editButton"
        icon="edit"
        size={Spacings.ML}
        aria-label={t('insurance.travel.travelerCompanionSelectDrawer.edit', { name })}
        disabled={disabled}
        onPress={() => onEdit(id)}
      />
      <Checkbox circular aria-label={name} checked={isSelected} isDisabled={disabled} onChange={() => onSelect(id)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, paddingVertical: Spacings.S },
  person: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  grow: { flex: 1 },
  disabled: { opacity: 0.5 },
});
