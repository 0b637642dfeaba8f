import { View } from 'react-native';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { loadingStyles } from '#/designKit/loadingWheel/loadingStyles';
import { useGroundColors } from '#/designKit/styleThemes/ground';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

type Props = { withNavbar?: boolean; useCloseButton?: boolean };

/** The page shown while a screen's first load runs. */
export function FullscreenLoadingWheel({ withNavbar, useCloseButton: hasCloseButton }: Props) {
  const { background } = useGroundColors();

  return (
    <>
      {withNavbar && (
        <TopNavBar
          leftComponent={hasCloseButton ? CloseButtonProps : BackButtonProps}
          headerBackgroundColor={background}
        />
      )}
      <View style={[loadingStyles.loadingContainer, { backgroundColor: background }]} testID="FullscreenLoadingWheel">
        <LoadingWheel />
      </View>
    </>
  );
}
