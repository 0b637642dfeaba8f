import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type WhatNextEntry = { title: string; isLast?: boolean };

export function WhatNextListItem({ title, isLast }: WhatNextEntry) {
  return (
    <View style={styles.row}>
      <View>
        <View style={styles.circle} />
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={styles.text}>
        <Text type="Label1LightGrey700" ml="M" mb="M">
          {title}
        </Text>
      </View>
    </View>
  );
}

export function LoanConfirmationWhatHappenNext({
  whatHapensNextList,
}: {
  whatHapensNextList: readonly WhatNextEntry[];
}) {
  const t = useTranslation();
  return (
    <View>
      <Text type="H3MediumBlack" role="heading" mb="M">
        {t('loanOnCard.confirmation.whatHappensNext.title')}
      </Text>
      {whatHapensNextList.map((entry) => (
        <WhatNextListItem key={entry.title} {...entry} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: Spacings.S },
  circle: {
    width: 6,
    height: 6,
    marginTop: Spacings.S,
    marginBottom: Spacings.XS,
    borderRadius: 3,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey400,
  },
  line: { flex: 1, marginLeft: 2, borderLeftWidth: 1, borderColor: Colors.Supporting.grey400 },
  text: { flex: 1 },
});
