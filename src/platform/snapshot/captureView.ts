import type { ComponentRef } from 'react';
import type { View } from 'react-native';

type ViewShot = {
  captureRef(view: ComponentRef<typeof View>, options: { format: 'png'; result: 'tmpfile' }): Promise<string>;
};

/** Draws a view into a temporary PNG file, and gives its path. The view needs `collapsable={false}`. */
export async function captureView(view: ComponentRef<typeof View>): Promise<string> {
  // An import would have the compiler check the library's sources, which do not pass our settings.
  const { captureRef }: ViewShot = require('react-native-view-shot');
  const uri = await captureRef(view, { format: 'png', result: 'tmpfile' });
  return uri.replace(/^file:\/\//, '');
}
