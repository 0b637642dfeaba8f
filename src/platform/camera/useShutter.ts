import type { CameraView } from 'expo-camera';
import { type RefObject, useState } from 'react';

const MOST_TRIES = 10;
const PAUSE_MS = 300;

/** A camera that has just started or turned may call itself ready before it has a picture. */
async function takePicture(camera: RefObject<CameraView | null>, attempt = 1): Promise<string | undefined> {
  try {
    const picture = await camera.current?.takePictureAsync({ base64: true, quality: 0.2, shutterSound: false });
    if (camera.current && !picture) throw new Error('The camera has no picture yet.');
    return picture && (picture.base64 ?? '');
  } catch (error) {
    if (attempt === MOST_TRIES) throw error;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    return takePicture(camera, attempt + 1);
  }
}

/** `onPicture` gets the picture as Base64. A second press while one is taken does nothing. */
export function useShutter(
  camera: RefObject<CameraView | null>,
  onPicture: (picture: string) => void,
  onFailure: () => void,
) {
  const [isTaking, setIsTaking] = useState(false);

  function pressShutter() {
    if (isTaking) return;
    setIsTaking(true);
    takePicture(camera)
      .then((picture) => picture !== undefined && onPicture(picture), onFailure)
      .finally(() => setIsTaking(false));
  }

  return { isTaking, pressShutter };
}
