import '#/domain/credit/texts';
import './texts';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';

const METHODS = {
  main: {
    image: 'repayFromAccount',
    title: 'lending.earlyRepayment.method.main',
    description: 'lending.earlyRepayment.method.main.description',
  },
  credit: {
    image: 'payByCredit',
    title: 'lending.creditAccount.header',
    description: 'lending.earlyRepayment.method.credit.description',
  },
} as const;

export type RepaymentMethod = keyof typeof METHODS;

export const getMethodTitle = (method: RepaymentMethod) => METHODS[method].title;

type Props = { selected: RepaymentMethod; onSelect: (method: RepaymentMethod) => void };

export function RepaymentMethods({ selected, onSelect }: Props) {
  const t = useTranslation();
  return (
    <View role="radiogroup" aria-label={t('lending.earlyRepayment.from')} style={styles.methods}>
      {(['main', 'credit'] as const).map((method) => (
        <Pressable
          key={method}
          role="radio"
          aria-checked={method === selected}
          onPress={() => onSelect(method)}
          style={[styles.card, method === selected && styles.selected]}
        >
          <Image aria-hidden source={getImage(METHODS[method].image)} style={styles.image} />
          <Text type="Label1MediumBlack" textAlign="center">
            {t(METHODS[method].title)}
          </Text>
          <Text type="Label2LightGrey700" textAlign="center">
            {t(METHODS[method].description)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  methods: { flexDirection: 'row', gap: Spacings.SM, marginTop: Spacings.L, marginHorizontal: Spacings.L },
  card: {
    flex: 1,
    minHeight: 180,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey300,
  },
  selected: { borderWidth: 2, borderColor: Colors.Primary.brand },
  image: { width: 108, height: 108 },
});
