import { chooseModule } from '#/platform/standIns/chooseModule';

interface BluetoothDevicesModule {
  isHavingBluetoothHeadset(): Promise<boolean>;
}

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    bluetoothDevices: BluetoothDevicesModule;
  }
}

// The stand-ins' calls take no sound from a headset, so they know of none.
export const BluetoothDevices = chooseModule('bluetoothDevices', () => ({
  isHavingBluetoothHeadset: async () => false,
}));
