import { View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { loadingStyles } from '#/designKit/loadingWheel/loadingStyles';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

type Props = { withNavbar?: boolean; useCloseButton?: boolean };

/** The page shown while a screen's first load runs. */
export function FullscreenLoadingWheel({ withNavbar, useCloseButton: hasCloseButton }: Props) {
  return (
    <>
      {withNavbar && (
        <TopNavBar
          leftComponent={hasCloseButton ? CloseButtonProps : BackButtonProps}
          headerBackgroundColor={Colors.Supporting.background}
        />
      )}
      <View style={loadingStyles.loadingContainer} testID="FullscreenLoadingWheel">
        <LoadingWheel />
      </View>
    </>
  );
}
