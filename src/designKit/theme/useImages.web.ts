import { useEffect, useState } from 'react';
import type { Images } from './useImages';

let loaded: Images | undefined;

/** Without a connection the table stays away, as the pictures themselves would. */
export function useImages(): Images | undefined {
  const [images, setImages] = useState(loaded);

  useEffect(() => {
    if (images) return;
    loadImages().then(setImages, () => undefined);
  }, [images]);

  return images;
}

async function loadImages() {
  loaded = await import('./getImage');
  return loaded;
}
