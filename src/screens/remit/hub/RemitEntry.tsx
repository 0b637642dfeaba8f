/*
 * Shows the top of the remittance hub: a banner and two tiles, one for payments overseas and one
 * for the mainland. A tile opens a drawer with its options, and the chosen key goes up to the hub,
 * which decides what to start. Both drawers are the same generic component, fed with different
 * keys; icons and texts are looked up by key. The only state here is whether each drawer is open.
 */
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { GradientPatternCard } from '#/components/gradientShapes/GradientPatternCard';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { useTranslation } from '#/core/texts/useTranslation';
import { ListItem } from '#/designKit/listItem/ListItem';
import { useIsVisible, type Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { CrossBorderSteps } from '#/domain/remit/crossBorder/CrossBorderSteps';
import { OptionTile } from './OptionTile';

/**
 * One name serves as a value and as a type. The object supplies the rows of the drawer in the
 * order written, so `ONCE` comes first; the type allows just its keys.
 */
export const RemitDrawerOptionKey = { ONCE: 'ONCE', RECURRING: 'RECURRING' } as const;
export type RemitDrawerOptionKey = keyof typeof RemitDrawerOptionKey;

/**
 * Covers the options of both drawers. `ChoiceDrawer` accepts only keys of this table, so a new
 * option without an icon fails to compile.
 */
const ICONS = {
  ONCE: 'Remit',
  RECURRING: 'recurring',
  CHOOSE_PAYEE_PHONE: 'mobile',
  CHOOSE_PAYEE_BANK: 'bank',
  CHOOSE_PAYEE_ALIPAY: 'wallet',
} as const;
/**
 * The order here is the order of the rows in the mainland drawer.
 */
const MAINLAND_OPTIONS = [
  CrossBorderSteps.CHOOSE_PAYEE_PHONE,
  CrossBorderSteps.CHOOSE_PAYEE_BANK,
  CrossBorderSteps.CHOOSE_PAYEE_ALIPAY,
] as const;

type Props = {
  canSchedule: boolean;
  onPressRemitOption: (key: RemitDrawerOptionKey) => void;
  onPressFpsCnyOption: (step: CrossBorderSteps) => void;
};

export function RemitEntry({ canSchedule, onPressRemitOption, onPressFpsCnyOption }: Props) {
  const t = useTranslation();
  const kinds = useIsVisible();
  const mainland = useIsVisible();

  // Without `canSchedule` a single kind of overseas payment is left, so the tile skips the drawer
  // and reports `ONCE` straight away. The mainland tile opens its drawer in either case.
  return (
    <View style={styles.entry}>
      <GradientPatternCard gradient="RecurringRemit" borderRadius="xl" style={styles.banner}>
        <View style={styles.words}>
          <Text type="H3BoldWhite" role="heading" aria-level={2}>
            {t('remit.hub.headline')}
          </Text>
          <Text type="Label1LightWhite" mt="XS">
            {t('remit.hub.promise')}
          </Text>
        </View>
        <View style={styles.picture}>
          <Image source={getImage('noticeOverseas')} resizeMode="contain" style={styles.globe} aria-hidden />
        </View>
      </GradientPatternCard>
      <View style={styles.tiles}>
        <OptionTile
          icon="Remit"
          title={t('remit.hub.overseas')}
          description={t('remit.hub.overseas.description')}
          onPress={canSchedule ? kinds.show : () => onPressRemitOption(RemitDrawerOptionKey.ONCE)}
        />
        <OptionTile
          icon="bankTransfer"
          title={t('remit.hub.mainland')}
          description={t('remit.hub.mainland.description')}
          onPress={mainland.show}
        />
      </View>
      <ChoiceDrawer
        title={t('remit.hub.overseas')}
        drawer={kinds}
        options={Object.values(RemitDrawerOptionKey)}
        onChoose={onPressRemitOption}
      />
      <ChoiceDrawer
        title={t('remit.hub.mainland')}
        drawer={mainland}
        options={MAINLAND_OPTIONS}
        onChoose={onPressFpsCnyOption}
      />
    </View>
  );
}

type DrawerProps<Key> = { title: string; drawer: Visibility; options: readonly Key[]; onChoose: (key: Key) => void };

/**
 * `Key` ties `onChoose` to the options offered, so each handler receives only its own keys. Texts
 * are found by building their names: `ONCE` gives `remit.hub.option.ONCE` and
 * `remit.hub.option.ONCE.description`, and both have to be defined for every option.
 */
function ChoiceDrawer<Key extends keyof typeof ICONS>({ title, drawer, options, onChoose }: DrawerProps<Key>) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer title={title} isVisible={drawer.isVisible} onDismiss={drawer.hide}>
      <DividedRows>
        {options.map((key) => (
          <ListItem
            key={key}
            title={t(`remit.hub.option.${key}`)}
            description={t(`remit.hub.option.${key}.description`)}
            leftIcon={ICONS[key]}
            rightIcon="chevronForward"
            onPress={() => {
              // `onChoose` knows nothing of the drawer, so it has to be closed here; otherwise it
              // would still be open when the customer comes back to the hub.
              drawer.hide();
              onChoose(key);
            }}
          />
        ))}
      </DividedRows>
    </ScrollViewDrawer>
  );
}

/**
 * The words and the picture share the width of the banner 9 to 4, after its padding and gap are
 * taken off.
 */
const styles = StyleSheet.create({
  entry: { gap: Spacings.M },
  banner: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, padding: Spacings.ML },
  words: { flex: 9 },
  picture: { flex: 4 },
  globe: { width: '100%', height: 96 },
  tiles: { flexDirection: 'row', justifyContent: 'space-between' },
});
