import { StyleSheet, View } from 'react-native';
import { CopyButton } from '#/components/copyButton/CopyButton';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradient } from '#/designKit/card/Gradient';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useOnCopyMGMCode } from '../useOnCopyMGMCode';
import { KivPlusContentBox } from './KivPlusContentBox';
import './texts';

type CardProps = { code: string | undefined; amount: number | null | undefined; onCopyPress: () => void };

export function MGMReferCard({ hasKivPlus, ...props }: Omit<CardProps, 'onCopyPress'> & { hasKivPlus: boolean }) {
  const onCopyPress = useOnCopyMGMCode(props.code);
  const Card = hasKivPlus ? MGMReferPlusCard : MGMReferNormalCard;
  return <Card {...props} onCopyPress={() => void onCopyPress()} />;
}

function useTitle(amount: CardProps['amount']) {
  const t = useTranslation();
  return t('discover.mgmReferCard.title', { amount: amountWithCurrency(amount, 'HKD', 0) });
}

function MGMReferNormalCard({ amount, ...code }: CardProps) {
  const t = useTranslation();
  return (
    <Gradient gradient={Gradients.Benefit.Cashback} direction="topLeftToBottomRight" style={styles.card}>
      <Text type="H2BoldWhite" role="heading" textAlign="center" allowFontScaling={false}>
        {useTitle(amount)}
      </Text>
      <Text type="Label1LightWhite" textAlign="center" mt="S" allowFontScaling={false}>
        {t('discover.mgmReferCard.desc')}
      </Text>
      <CodeBox {...code} />
    </Gradient>
  );
}

function MGMReferPlusCard({ amount, ...code }: CardProps) {
  const t = useTranslation();
  return (
    <KivPlusContentBox px="L" py="L">
      <Text type="Label2MediumKivPlus" textAlign="center" allowFontScaling={false}>
        {t('discover.mgmReferCard.plusTag')}
      </Text>
      <View role="heading" style={styles.plusTitle}>
        <GradientText type="H2BoldWhite" colors={Gradients.KivPlus.Stroke} textAlign="center" allowFontScaling={false}>
          {useTitle(amount)}
        </GradientText>
      </View>
      <Text type="Label1LightWhite" textAlign="center" mt="S" allowFontScaling={false}>
        {t('discover.mgmReferCard.desc')}
      </Text>
      <CodeBox {...code} />
    </KivPlusContentBox>
  );
}

function CodeBox({ code, onCopyPress }: Omit<CardProps, 'amount'>) {
  const t = useTranslation();
  return (
    <View style={styles.codeBox}>
      <Text type="Label1LightBlack" allowFontScaling={false}>
        {t('discover.mgmReferCard.shareCode')}
      </Text>
      <View style={styles.code}>
        <Text type="H3MediumBlack" allowFontScaling={false}>
          {code}
        </Text>
        <CopyButton aria-label={t('discover.mgmReferCard.copy')} onPress={onCopyPress} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', padding: Spacings.L, borderRadius: Spacings.L },
  plusTitle: { alignItems: 'center' },
  codeBox: {
    alignItems: 'center',
    gap: Spacings.S,
    marginTop: Spacings.L,
    paddingTop: Spacings.SM,
    paddingBottom: Spacings.ML,
    paddingHorizontal: Spacings.L,
    borderRadius: Spacings.M,
    backgroundColor: Colors.Primary.white,
  },
  code: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
});
