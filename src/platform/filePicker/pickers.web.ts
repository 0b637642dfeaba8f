import type { Choice, Pickers } from './types';

/** Resolves with nothing when the customer cancels. */
function choose(accept: string, camera?: 'environment'): Promise<Choice | undefined> {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept, hidden: true });
  if (camera) input.setAttribute('capture', camera);
  document.body.append(input);

  return new Promise((resolve) => {
    function end() {
      input.remove();
      const [file] = input.files ?? [];
      resolve(file && { uri: URL.createObjectURL(file), name: file.name, type: file.type });
    }
    input.onchange = end;
    input.oncancel = end;
    try {
      // Once the menu with the customer's press has closed, Safari opens nothing for a click that the page makes.
      input.showPicker();
    } catch {
      input.click();
    }
  });
}

/** Some computers don’t know the type, and would leave such files out. */
const withExtensions = (type: string) => (type === 'image/heic' ? [type, '.heic', '.heif'] : [type]);

export const pickers: Pickers = {
  camera: () => choose('image/*', 'environment'),
  photos: () => choose('image/*'),
  documents: (types = []) => choose(types.flatMap(withExtensions).join()),
};
