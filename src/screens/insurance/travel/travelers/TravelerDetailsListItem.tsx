import { StyleSheet, View } from 'react-native';
import { IconInitials } from '#/components/initials/IconInitials';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { choiceCardStyles } from '../../common/choiceCardStyles';
import { BlankAvatar } from './BlankAvatar';
import { formatIdNumber } from './Traveler';
import type { TravelerListItem } from './useGetTravelersList';
import './texts';

export type TravelerActions = { onEdit: (id: string) => void; onRemove: (id: string) => void };
export type TravelerDetailsListItemProps = TravelerListItem & TravelerActions;

export function TravelerDetailsListItem(props: TravelerDetailsListItemProps) {
  const { id, title, avatarName, personalId, isKivAccountHolder, isValid } = props;
  const t = useTranslation();
  const facts = [
    isKivAccountHolder && t('insurance.travel.travelerListItem.you'),
    props.subtitle,
    personalId && formatIdNumber(personalId),
  ];

  return (
    <View style={[choiceCardStyles.card, styles.card, !isValid && styles.invalid]}>
      <PressableOpacity onPress={() => props.onEdit(id)} rootStyle={styles.grow} viewStyle={styles.person}>
        {avatarName ? <IconInitials name={avatarName} isKiv={isKivAccountHolder} /> : <BlankAvatar />}
        <View style={styles.grow}>
          <Text type="Label1BoldBlack">{title}</Text>
          <Text type={avatarName ? 'Label2LightGrey700' : 'Label2MediumBrand'}>
            {facts.filter(Boolean).join(' · ')}
          </Text>
          {!isValid && <Text type="Label2MediumNegative">{t('insurance.travel.travelerListItem.tooOld')}</Text>}
        </View>
        <Icon name="edit" size={Spacings.ML} color={Colors.Supporting.grey700} />
      </PressableOpacity>
      <IconButton
        icon="trash"
        size={Spacings.ML}
        color={Colors.Supporting.grey700}
        aria-label={t('insurance.travel.travelerListItem.remove', { name: title })}
        onPress={() => props.onRemove(id)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingRight: Spacings.S,
    borderRadius: Spacings.M,
  },
  invalid: { borderColor: Colors.State.negative },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.M,
    paddingRight: Spacings.XS,
  },
  grow: { flex: 1 },
});
