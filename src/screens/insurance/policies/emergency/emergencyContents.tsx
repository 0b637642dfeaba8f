import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

const SIX = [1, 2, 3, 4, 5, 6] as const;
const FOUR = [1, 2, 3, 4] as const;

function Item({ label }: { label: string }) {
  return (
    <View style={styles.item}>
      <Text type="Label2LightGrey700">{label}</Text>
    </View>
  );
}

function Table({ title, labels }: { title: string; labels: readonly string[] }) {
  return (
    <>
      <Divider my="M" />
      <Text type="H3MediumBlack" role="heading" mb="SM">
        {title}
      </Text>
      <View style={styles.table}>
        {labels.map((label) => (
          <Item key={label} label={label} />
        ))}
      </View>
    </>
  );
}

export function Remark({ text }: { text: string }) {
  return (
    <View style={styles.remark}>
      <Icon name="moreInfo" size={16} color={Colors.Supporting.grey700} />
      <View style={styles.remarkText}>
        <Text type="Label2LightBlack">{text}</Text>
      </View>
    </View>
  );
}

export function HomeContent() {
  const t = useTranslation();
  return (
    <>
      <Table
        title={t('insurance.home.emergencyCardScreen.referral.title')}
        labels={SIX.map((number) => t(`insurance.home.emergencyCardScreen.referral.${number}`))}
      />
      <Remark text={t('insurance.home.emergencyCardScreen.remark.1')} />
    </>
  );
}

export function DefaultContent() {
  const t = useTranslation();
  return (
    <>
      <Table
        title={t('insurance.emergencyCardScreen.service.title')}
        labels={SIX.map((number) => t(`insurance.emergencyCardScreen.service.${number}`))}
      />
      <Table
        title={t('insurance.emergencyCardScreen.referral.title')}
        labels={FOUR.map((number) => t(`insurance.emergencyCardScreen.referral.${number}`))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  table: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacings.SM },
  item: { width: '50%', paddingRight: Spacings.S },
  remark: {
    flexDirection: 'row',
    gap: Spacings.S,
    marginTop: Spacings.M,
    padding: Spacings.SM,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.background,
  },
  remarkText: { flex: 1 },
});
