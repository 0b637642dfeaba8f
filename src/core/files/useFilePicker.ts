import { useRef } from 'react';
import { checkCameraPermission } from '#/core/device/mediaPermissions';
import { AppError } from '#/core/errors/AppError';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTranslation } from '#/core/texts/useTranslation';
import { HAS_SYSTEM_PICKERS } from '#/platform/filePicker/pickedFiles';
import { FileErrorCodes } from './FileErrors';
import { type FileRules, FileSource, type PickedFile } from './PickedFile';
import { pickFile } from './pickFile';

/** `pick` resolves with a file that keeps the rules, or with nothing. The screen renders `errorAlert`, which says why. */
export function useFilePicker(rules: FileRules = {}) {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const isOpen = useRef(false);

  async function choose(source: FileSource) {
    const needsPermission = HAS_SYSTEM_PICKERS && source === FileSource.Camera;
    if (needsPermission && !(await checkCameraPermission(t))) return undefined;
    return pickFile(source, rules);
  }

  function explain(error: unknown): undefined {
    if (!(error instanceof AppError)) Logger.error(error, {}, { squad: Squad.FEAS, journey: Journey.SHARED });
    openErrorAlert({ errorCodeToTranslate: error instanceof AppError ? error.errorCode : FileErrorCodes.unreadable });
  }

  async function pick(source: FileSource): Promise<PickedFile | undefined> {
    if (isOpen.current) return undefined;
    isOpen.current = HAS_SYSTEM_PICKERS;
    const file = await choose(source).catch(explain);
    isOpen.current = false;
    return file;
  }

  return { pick, errorAlert };
}
