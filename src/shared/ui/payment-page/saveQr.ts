import { t } from '@/shared/i18n';
import { lookUp } from '@/shared/lib/lookUp';
import { errorReporting } from '@/shared/platform/errorReporting';
import { files } from '@/shared/platform/files';
import { showToastError, showToastSuccess } from '../toast/toasts';

/** About 5 MB of picture, far more than a payment code needs. */
const MAX_BASE64_LENGTH = 7_000_000;

/** The accepted pictures: file extension, and how their data begins. */
const PICTURES: Readonly<Record<string, { extension: string; begins: RegExp }>> = {
  'image/jpeg': { extension: 'jpg', begins: /^\xff\xd8\xff/ },
  'image/png': { extension: 'png', begins: /^\x89PNG\r\n/ },
  'image/webp': { extension: 'webp', begins: /^RIFF.{4}WEBP/s },
};

/** Saves a picture that a page has sent in the gallery; rejects with the reason when it is not accepted. */
export async function saveBase64ImageToGallery(dataUrl: string): Promise<void> {
  const [, type, base64] = /^data:(image\/[a-z\d.+-]+);base64,(.+)$/i.exec(dataUrl) ?? [];
  if (!type || !base64) throw new Error('Unsupported QR image data URL');
  const mimeType = type.toLowerCase();
  const picture = lookUp(PICTURES, mimeType);
  if (!picture) throw new Error(`Unsupported QR image mime type: ${mimeType}`);
  if (base64.length > MAX_BASE64_LENGTH) throw new Error('QR image exceeds size limit');
  if (!picture.begins.test(atob(base64.slice(0, 16)))) throw new Error(`QR image is not ${mimeType}`);
  await files.savePicture({ fileName: `qr_code.${picture.extension}`, mimeType, base64 });
}

let lastSave: Promise<void> = Promise.resolve();

/** Saves pictures one after the other and shows the result of each. Never fails. */
export function saveQr(dataUrl: string): Promise<void> {
  lastSave = lastSave
    .then(() => saveBase64ImageToGallery(dataUrl))
    .then(
      () => showToastSuccess(t('depositScreen:qrSaved')),
      (error: unknown) => {
        errorReporting.captureException(error);
        showToastError(t('depositScreen:qrSaveError'));
      },
    );
  return lastSave;
}
