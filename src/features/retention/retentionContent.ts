import { canShowOnMobileApp, type PopUpStandardModal } from '@/entities/popups';
import { t } from '@/shared/i18n';
import type { RetentionPreset } from './presets';
import type { RetentionContent } from './RetentionModal';

/** The server's texts and picture, else our own; undefined when the server has switched the pop-up off. */
export function getRetentionContent(
  preset: RetentionPreset,
  popUp: PopUpStandardModal | null | undefined,
): RetentionContent | undefined {
  if (popUp && !canShowOnMobileApp(popUp)) return undefined;
  return {
    title: popUp?.title?.trim() || t(preset.title),
    message: popUp?.text?.trim() || t(preset.message),
    buttonText: popUp?.buttonText?.trim() || t(preset.buttonText),
    image: popUp?.image?.url || preset.image,
  };
}
