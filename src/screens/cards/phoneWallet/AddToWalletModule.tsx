import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useTypedSelector } from '#/core/state/hooks';
import { Colors } from '#/designKit/colors/Colors';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { type PromptContent, usePromptContent } from '#/domain/cards/phoneWallet/usePromptContent';
import { ApplePayButton, GooglePayButton } from '#/domain/cards/phoneWallet/walletButtons';
import { useApplePay, useGooglePay, useMDESToken } from '#/domain/cards/phoneWallet/walletHooks';
import { OSTypes } from '#/platform/device/operatingSystem';
import { getWalletPlatform } from '#/platform/phoneWallet/getWalletPlatform';

type PromptProps = { cardId: string; isCardSetting: boolean };

export function AddToWalletModule({ cardId }: { cardId: string }) {
  const Prompt = getWalletPlatform() === OSTypes.Ios ? ApplePayPrompt : GooglePayPrompt;
  return <Prompt cardId={cardId} isCardSetting />;
}

function ApplePayPrompt({ cardId, isCardSetting }: PromptProps) {
  const { applePayStatus } = useApplePay();
  const { mdesTokensStatus } = useMDESToken(cardId);
  const prompt = usePromptContent({ mdesTokensStatus, platformOS: OSTypes.Ios, digitalWalletStatus: applePayStatus });
  if (!prompt.isVisible) return null;

  return (
    <CentralPromptBox {...prompt.content} isCardSetting={isCardSetting}>
      {prompt.isAddToDigitalWalletDisabled ? <AddedMark name="applePayAdded" /> : <ApplePayButton cardId={cardId} />}
    </CentralPromptBox>
  );
}

function GooglePayPrompt({ cardId, isCardSetting }: PromptProps) {
  const { googlePayStatus } = useGooglePay(cardId);
  const { mdesTokensStatus } = useMDESToken(cardId);
  const isLoadingApi = useTypedSelector((state) => state.cards.isLoadingApi);
  const prompt = usePromptContent({
    mdesTokensStatus,
    platformOS: OSTypes.Android,
    digitalWalletStatus: googlePayStatus,
  });
  if (!prompt.isVisible) return null;

  return (
    <CentralPromptBox {...prompt.content} isCardSetting={isCardSetting}>
      {prompt.isAddToDigitalWalletDisabled ? (
        <AddedMark name="googlePayAdded" />
      ) : (
        <GooglePayButton cardId={cardId} disabled={isLoadingApi} />
      )}
    </CentralPromptBox>
  );
}

const AddedMark = ({ name }: { name: 'applePayAdded' | 'googlePayAdded' }) => (
  <Image source={getImage(name)} resizeMode="contain" style={styles.mark} />
);

type BoxProps = PromptContent & { isCardSetting: boolean; children: ReactNode };

function CentralPromptBox({ title, description, image, isCardSetting, children }: BoxProps) {
  return (
    <Module moduleContainerStyle={styles.module} moduleBodyStyle={[styles.row, isCardSetting && styles.inSettings]}>
      {image && <Image source={getImage(image)} style={styles.picture} />}
      <View style={styles.texts}>
        {title ? (
          <Text type="Label1BoldBlack" mb="S">
            {title}
          </Text>
        ) : null}
        <Text type={title ? 'Label2LightGrey700' : 'Label1LightBlack'}>{description}</Text>
      </View>
      <View style={styles.action}>{children}</View>
    </Module>
  );
}

const styles = StyleSheet.create({
  module: { marginHorizontal: Spacings.L, marginBottom: Spacings.L },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, padding: Spacings.M },
  inSettings: { paddingTop: Spacings.L, backgroundColor: Colors.Supporting.background },
  picture: { width: Spacings.XXL, height: Spacings.XXL },
  texts: { flex: 1 },
  action: { width: 110 },
  mark: { alignSelf: 'flex-end', height: 50, width: 50 * 1.75 },
});
