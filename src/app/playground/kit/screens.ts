/*
 * Gathers the playground screens of this folder into one object, so that a caller can take them
 * all with a single import.
 */
import { AmountPlaygroundScreen } from './AmountPlaygroundScreen';
import { BackgroundBlurScreen } from './BackgroundBlurScreen';
import { CalculatorPlaygroundScreen } from './CalculatorPlaygroundScreen';
import { FEEPlaygroundScreen } from './FEEPlaygroundScreen';
import { GeolocationPlaygroundScreen } from './GeolocationPlaygroundScreen';
import { IconPlaygroundScreen } from './IconPlaygroundScreen';
import { ImageMarkerPlaygroundScreen } from './ImageMarkerPlaygroundScreen';
import { PDFTermsAndConditionsScreen } from './PDFTermsAndConditionsScreen';
import { QRCodePlaygroundScreen } from './QRCodePlaygroundScreen';
import { ScreenTransitionDemo } from './ScreenTransitionDemo';
import { SharePlaygroundScreen } from './SharePlaygroundScreen';
import { WalletCardPlaygroundScreen } from './WalletCardPlaygroundScreen';

/**
 * The shorthand makes each key the component's own name, so renaming a component here also renames
 * its key. A new screen needs both an import and an entry.
 */
export const screens = {
  AmountPlaygroundScreen,
  BackgroundBlurScreen,
  CalculatorPlaygroundScreen,
  FEEPlaygroundScreen,
  GeolocationPlaygroundScreen,
  IconPlaygroundScreen,
  ImageMarkerPlaygroundScreen,
  PDFTermsAndConditionsScreen,
  QRCodePlaygroundScreen,
  ScreenTransitionDemo,
  SharePlaygroundScreen,
  WalletCardPlaygroundScreen,
};
