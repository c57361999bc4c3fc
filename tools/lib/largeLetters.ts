import type { BrowserContext } from '@playwright/test';

type TextProps = { style?: unknown; allowFontScaling?: boolean; maxFontSizeMultiplier?: number | null };

/**
 * Shows the application with the large letters of a phone's settings. Browsers have no such setting, and
 * react-native-web ignores what a text says about it, so both are added to the development server's script.
 */
export async function enlargeLetters(context: BrowserContext, fontScale: number): Promise<void> {
  await context.addInitScript((scale) => {
    Object.assign(globalThis, {
      enlarged({ style, allowFontScaling, maxFontSizeMultiplier }: TextProps) {
        const { fontSize, lineHeight } = Object.assign({}, ...[style].flat(Number.POSITIVE_INFINITY));
        const growth = allowFontScaling === false ? 1 : Math.min(scale, maxFontSizeMultiplier || scale);
        return fontSize && { fontSize: fontSize * growth, lineHeight: lineHeight && lineHeight * growth };
      },
    });
  }, fontScale);
  await context.route(/\.bundle\?/, async (route) => {
    const response = await route.fetch();
    const script = (await response.text())
      .replaceAll('fontScale: 1,', `fontScale: ${fontScale},`)
      // The last line before a text or a field is created.
      .replaceAll(
        'var platformMethodsRef =',
        'supportedProps.style = [supportedProps.style, enlarged(props)];\n$&',
      );
    await route.fulfill({ response, body: script });
  });
}
