/*
 * Holds the first two steps of opening a shared account: typing its name, then picking its
 * background pattern. Each step keeps its own choice in local state and passes it on through route
 * params, so nothing is sent to the bank here. Both reuse the look components of goals and take
 * from their update callback just the one field they need.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { SHARDED_ACCOUNT_NAME_MAX_LENGTH } from '#/domain/accounts/accountRules';
import { CreateAccountName } from '../../goals/look/CreateAccountName';
import { GoalPatternAndAvatar } from '../../goals/look/GoalPatternAndAvatar';

/**
 * The patterns on offer; the first is shown behind the name step and is also the starting choice
 * in the next one.
 */
const PATTERNS = ['SharedAccount1', 'SharedAccount2', 'SharedAccount3', 'SharedAccount4'] as const;

export function SharedAccountOpeningNameScreen() {
  const t = useTranslation();
  // Holds the text as typed. It is trimmed only on the way to the next step, so " Trip " travels
  // on as "Trip", and a name never entered becomes an empty string.
  const [name, setName] = useState<string>();
  return (
    <View style={styles.page}>
      <TopNavBar isTransparent leftComponent={CloseButtonProps} />
      <CreateAccountName
        title={t('accounts.sharedAccount.opening.name.title')}
        name={name}
        pattern={PATTERNS[0]}
        maxLength={SHARDED_ACCOUNT_NAME_MAX_LENGTH}
        updateSubAccountParams={(params) => setName(params.name)}
        onNextPress={() =>
          NavigationService.navigateWithParams(Routes.SharedAccountOpeningIcon, { name: name?.trim() ?? '' })
        }
      />
    </View>
  );
}

export function SharedAccountOpeningIconScreen({ route }: ScreenProps<'SharedAccountOpeningIcon'>) {
  const { name } = route.params;
  // An update that carries no pattern leaves the current one standing, so there is a valid pattern
  // to pass on even if the user picks nothing.
  const [backgroundPattern, setPattern] = useState<string>(PATTERNS[0]);
  return (
    <View style={styles.page}>
      <TopNavBar isTransparent leftComponent={BackButtonProps} />
      <GoalPatternAndAvatar
        name={name}
        pattern={backgroundPattern}
        patterns={PATTERNS}
        enableUploadAvatar={false}
        updateSubAccountParams={(params) => setPattern(params.backgroundPattern ?? backgroundPattern)}
        onNextPress={() =>
          NavigationService.navigateWithParams(Routes.SharedAccountOpeningChooseInvitees, {
            nickname: name,
            backgroundPattern,
          })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.Primary.white } });
