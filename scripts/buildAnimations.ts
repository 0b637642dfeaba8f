// Draws the moving pictures of scripts/animations: the app's own, and those that the local bank's content service sends.
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

// Words in pictures are set in the app's font, which the machine need not have.
process.env.FONTCONFIG_FILE = fileURLToPath(new URL('pictures/fonts.conf', import.meta.url));
const { toLottie } = await import('./animations/compose.ts');
const { appAnimations, contentAnimations } = await import('./animations/animations.ts');

async function write(path: string, animations: typeof appAnimations): Promise<string[]> {
  const folder = fileURLToPath(new URL(path, import.meta.url));
  const names = Object.keys(animations).sort((a, b) => a.localeCompare(b, 'en'));
  mkdirSync(folder, { recursive: true });
  for (const name of names) {
    const animation = await animations[name];
    if (animation) writeFileSync(`${folder}${name}.json`, `${JSON.stringify(toLottie(animation))}\n`);
  }
  for (const file of readdirSync(folder)) {
    if (file.endsWith('.json') && !names.includes(file.replace('.json', ''))) rmSync(folder + file);
  }
  return names;
}

const names = await write('../src/assets/animations/', appAnimations);
const sent = await write('../bank/content/static/animations/', contentAnimations);

writeFileSync(
  new URL('../src/assets/animations/animations.ts', import.meta.url),
  `// Written by \`npm run animations\` from scripts/animations. Do not edit.
export const animations = {
${names.map((name) => `  ${name}: () => import('./${name}.json'),`).join('\n')}
};
`,
);
console.log(`${names.length} animations written to src/assets/animations, ${sent.length} to bank/content/static`);
