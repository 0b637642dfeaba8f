import './texts';
import { StyleSheet, View } from 'react-native';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { IconInitials } from '#/components/initials/IconInitials';
import { amountWithCurrency } from '#/components/numbers/money';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { KivIcon } from '#/designKit/icon/KivIcon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Module } from '#/designKit/moduleContainer/Module';
import { Pill } from '#/designKit/pill/Pill';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useSupplementaryCardholdersQuery } from './supplementary.generated';
import { type Cardholder, useRemoveCardholder } from './useRemoveCardholder';

const FEATURES = [
  { text: 'cards.supplementaryCard.intro.share', iconName: 'people', gradient: Gradients.Main.S1BlueBlue },
  { text: 'cards.supplementaryCard.intro.limit', iconName: 'settings', gradient: Gradients.Main.S2BluePurple },
  { text: 'cards.supplementaryCard.intro.statement', iconName: 'statement', gradient: Gradients.Main.S4BlueGreen },
] as const;

function SupplementaryCardFeatureLine({
  text,
  ...icon
}: {
  text: string;
  iconName: KivIconName;
  gradient: GradientColors;
}) {
  return (
    <View style={styles.row}>
      <GradientIcon {...icon} width={24} height={24} />
      <View style={styles.words}>
        <Text type="Label1LightBlack">{text}</Text>
      </View>
    </View>
  );
}

function SupplementaryIntro() {
  const t = useTranslation();
  const side = useDimensions().getResponsiveValue(280);
  return (
    <View style={styles.page}>
      <Illustration imageType="supplementaryCard" style={{ width: side, height: side, alignSelf: 'center' }} />
      <Text type="H3MediumBlack" role="heading" textAlign="center">
        {t('cards.supplementaryCard.intro.title')}
      </Text>
      {FEATURES.map(({ text, ...icon }) => (
        <SupplementaryCardFeatureLine key={text} text={t(text)} {...icon} />
      ))}
    </View>
  );
}

function CardholderRow({ name, isPending, spendingLimit, onRemove }: Cardholder & { onRemove: () => void }) {
  const t = useTranslation();
  return (
    <View style={styles.row}>
      <IconInitials name={name} size="SM" isKiv />
      <View style={styles.words}>
        <Text type="Label1LightBlack">{name}</Text>
        <Text type="Label2LightGrey700">
          {t('cards.supplementaryCard.managePage.limit', { limit: amountWithCurrency(spendingLimit, 'HKD') })}
        </Text>
      </View>
      {isPending && (
        <View>
          <Pill type="PROGRESS" text={t('cards.supplementaryCard.managePage.pill.pending')} />
        </View>
      )}
      <IconButton
        icon="trash"
        size={Spacings.ML}
        aria-label={t('cards.supplementaryCard.remove', { name })}
        onPress={onRemove}
      />
    </View>
  );
}

function ManagePage({ cardholders }: { cardholders: readonly Cardholder[] }) {
  const t = useTranslation();
  const { askToRemove, removalDialogs } = useRemoveCardholder();
  return (
    <View style={styles.page}>
      <Module headerTitle={t('cards.supplementaryCard.managePage.title')} moduleBodyStyle={styles.list}>
        {cardholders.map((holder) => (
          <CardholderRow key={holder.id} {...holder} onRemove={() => askToRemove(holder)} />
        ))}
      </Module>
      <View style={styles.notice}>
        <KivIcon name="moreInfo" size={16} color={Colors.Supporting.grey700} />
        <View style={styles.words}>
          <Text type="Label2LightGrey700">{t('cards.supplementaryCard.managePage.notice')}</Text>
        </View>
      </View>
      {removalDialogs}
    </View>
  );
}

export function SupplementaryCardManageScreen() {
  const t = useTranslation();
  const { data, isLoading, refetch } = useQueryState(
    useSupplementaryCardholdersQuery({ fetchPolicy: 'cache-and-network' }),
    (result) => result.supplementaryCardholders,
  );
  // Whoever was invited may have answered meanwhile.
  useRefetchOnReturn(refetch);
  if (!data)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;

  return (
    <FlowWrapper
      hasHeader
      leftComponent={BackButtonProps}
      centerComponent={t('cards.supplementaryCard.manageScreen.screenTitle')}
    >
      <UserInputTemplate
        primaryBtn={{
          label: t('cards.supplementaryCard.invite'),
          onPress: () => NavigationService.navigateWithParams(Routes.SupplementaryCardInvite),
        }}
      >
        {data.length > 0 ? <ManagePage cardholders={data} /> : <SupplementaryIntro />}
      </UserInputTemplate>
    </FlowWrapper>
  );
}

const styles = StyleSheet.create({
  page: { gap: Spacings.M, paddingHorizontal: Spacings.L },
  list: { gap: Spacings.M, padding: Spacings.M, backgroundColor: Colors.Supporting.background },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  notice: { flexDirection: 'row', gap: Spacings.S },
  words: { flex: 1 },
});
