import { lookUp } from '@/foundation/lookUp';
import { readAssetText, readTextFile } from '@/platform/files';
import { ConfigController } from './config/ConfigController';
import { DEFAULT_THEME } from './constants/defaultTheme';
import { THEME_OVERRIDE_PATH } from './constants/host';
import { Logger } from './logger';

type Widened<Value> = Value extends string
  ? string
  : Value extends readonly string[]
    ? readonly string[]
    : { readonly [Key in keyof Value]: Widened<Value[Key]> };

/** Colours and gradients by their place. A gradient is a list of colours. */
export type Theme = Widened<typeof DEFAULT_THEME>;

/** The look in force. Read it at each drawing: a start of the SDK may change it. */
export let THEME: Theme = DEFAULT_THEME;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A single colour makes a gradient of one colour. */
export const getColorGradient = <Color>(value: Color | readonly Color[]): readonly Color[] =>
  Array.isArray(value) ? value : [value as Color, value as Color];

function overrideValue(base: unknown, override: unknown): unknown {
  if (isRecord(base)) return mergeTheme(base, override);
  if (override === undefined) return base;
  // Whatever a brand puts in a gradient's place, what is drawn from it must be a list.
  return Array.isArray(base) ? getColorGradient(override ?? 'transparent') : override;
}

/** Lays a brand's values over those of the same keys. Keys that the base lacks are dropped. */
export function mergeTheme<Base extends object | null>(base: Base, override: unknown): Base {
  if (!base || !isRecord(override)) return base;
  const merged = Object.entries(base).map(([key, value]) => [
    key,
    overrideValue(value, lookUp(override, key)),
  ]);
  return Object.fromEntries(merged);
}

async function readTheme(read: Promise<string>, place: string): Promise<unknown> {
  try {
    const text = await read;
    return text ? JSON.parse(text) : undefined;
  } catch (error) {
    Logger.write(`Failed reading theme from ${place} with exception: `, error);
  }
}

/** What the brand changes: from its folder, from the host or from the app package. */
export async function getThemeOverride(): Promise<unknown> {
  const folder = ConfigController.getAssetDirPath();
  if (folder) {
    const file = readTextFile(folder + THEME_OVERRIDE_PATH);
    const override = await readTheme(file, 'provided asset directory path');
    if (override) return override;
  } else if (
    ConfigController.getAssetBaseUri() ||
    ConfigController.getGetAssetBaseUriByImageType()
  ) {
    return ConfigController.getOverrideTheme();
  }
  const packaged = readAssetText(`brassolune/${THEME_OVERRIDE_PATH}`);
  return (await readTheme(packaged, 'default config path')) ?? {};
}

export const ThemeController = {
  themeOverrides: {} as unknown,

  async init() {
    ThemeController.themeOverrides = await getThemeOverride();
    Logger.write('Returned overrides: ', ThemeController.themeOverrides);
    THEME = mergeTheme<Theme>(DEFAULT_THEME, ThemeController.themeOverrides);
    Logger.write('Merged Gameplay Theme: ', THEME);
  },
};
