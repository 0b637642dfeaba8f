/*
 * Lets a developer see which files the app keeps on the device and change them, below a line of
 * rotating texts. Each button that changes something runs its change first and then reads the
 * folders again, so the list shows the result. The bare import of the texts module defines the PDF
 * link that is looked up here.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FadeInOutTextView } from '#/components/fadeInOutText/FadeInOutTextView';
import { downloadPdf } from '#/components/legalDocument/downloadPdf';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { config } from '#/core/config/config';
import { cleanupAllCachedPdfs } from '#/core/device/cachedPdfFiles';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { files } from '#/platform/files/files';

/**
 * Writing and removing share this one path, so a second write targets the same file and Remove
 * finds it.
 */
const FILE = `${files.documentsFolder}/playground.txt`;

/** What the phone keeps for the app, and texts that take turns. */
export function FEEPlaygroundScreen() {
  const t = useTranslation();
  const [lines, setLines] = useState<readonly string[]>([]);

  // Reads both folders at once; the results keep the order caches, then documents, whichever
  // finishes first. A folder gets a trailing slash, so a file "a.txt" and a folder "b" show as
  // "a.txt" and "b/".
  async function list() {
    const folders = await Promise.all([files.cachesFolder, files.documentsFolder].map((folder) => files.list(folder)));
    const names = folders.flat().map(({ name, isFile }) => (isFile ? name : `${name}/`));
    setLines(names.length > 0 ? names : ['No files']);
  }

  // Wraps a change into a press handler. The listing waits for the change to finish, and is
  // skipped if the change rejects.
  const listAfter = (change: () => Promise<unknown>) => async () => {
    await change();
    await list();
  };
  // The link is resolved against the content URL: a path such as /documents/x.pdf keeps only its
  // origin, and a full URL replaces it.
  const download = () =>
    downloadPdf(new URL(t('common.dev.playground.pdf.link'), config.contentUrl).href, 'playground');
  const write = () => files.write(FILE, new TextEncoder().encode('Written in the playground'), 'text/plain');
  const remove = () => Promise.all([files.remove(FILE), cleanupAllCachedPdfs()]);

  return (
    <SettingsPage title="Files and Animation Playground">
      <FadeInOutTextView type="H3MediumBlack" values={['Files', 'Downloads', 'Animation']} timePerText={2000} />
      <View style={styles.buttons}>
        <Button size="SM" label="Download a PDF" onPress={listAfter(download)} />
        <Button size="SM" label="Write a file" onPress={listAfter(write)} />
        <Button size="SM" type="secondary" label="List" onPress={list} />
        <Button size="SM" type="secondary" label="Remove both" onPress={listAfter(remove)} />
      </View>
      <View aria-live="polite">
        {lines.map((line) => (
          <Text key={line} type="Label1LightBlack">
            {line}
          </Text>
        ))}
      </View>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Spacings.S },
});
