import { DeviceEventEmitter, Modal } from 'react-native';
import type { NativeWindowProps } from './NativeWindow';

/** A dialog keeps the back press to itself; this hands it to the app's back handlers. */
function forwardBackPress() {
  DeviceEventEmitter.emit('hardwareBackPress');
}

export function NativeWindow({ children }: NativeWindowProps) {
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={forwardBackPress}>
      {children}
    </Modal>
  );
}
