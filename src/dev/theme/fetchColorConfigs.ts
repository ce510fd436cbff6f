/*
 * Builds the list of themes to choose from: the built-in ones first, then those of a server if an
 * address is configured. Each remote entry is checked by itself, so a malformed one doesn't cost
 * the others their place, and a failed request adds nothing to the list.
 */
import axios from 'axios';
import buildEnvironment from '~/base/config/buildEnvironment';
import { BrandFontDev } from '~/ui/components/text/fonts';
import { developmentColorConfig } from '~/ui/components/theme/developmentColorConfig';
import { defaultColorConfig, testThemeColorConfig } from './builtInColorConfigs';
import { isThemeText, type ThemeText } from './themeShape';

export type ThemeEntry = ThemeText & { readonly value: string; readonly label: string };

const THEME_LIST_PATH = '/vyx/tarn/configs-v2.json';

const fontConfig = { brandFont: BrandFontDev.TRIM_EXTRA_BOLD };

const builtInThemes: readonly ThemeEntry[] = [
  { value: 'default', label: 'Default', colorConfig: defaultColorConfig, fontConfig },
  { value: 'development', label: 'Development', colorConfig: developmentColorConfig, fontConfig },
  { value: 'testtheme', label: 'Test Theme', colorConfig: testThemeColorConfig, fontConfig },
];

/**
 * Hyphens become spaces first, because the last step finds word starts by the space before them:
 * 'ocean-blue' turns into 'ocean blue', then 'Ocean Blue'. Other letters keep their case, and
 * trimStart drops the space that a leading hyphen would leave.
 */
export const idToLabel = (id: string) =>
  id
    .replaceAll('-', ' ')
    .trimStart()
    .replace(/(^|\s)\S/g, (start) => start.toUpperCase());

/**
 * The optional chaining matters for null and undefined entries, where reading id would throw.
 */
const hasId = (entry: unknown): entry is { id: string } =>
  typeof (entry as { id?: unknown } | null)?.id === 'string';

/** The themes of other banks. Those that the app can't be drawn in are left out. */
const fetchRemoteThemes = async (server: string): Promise<readonly ThemeEntry[]> => {
  // The path starts with a slash, so it replaces any path that the server address has.
  const { data } = await axios.get<unknown>(new URL(THEME_LIST_PATH, server).href);
  // A body that isn't an array counts as an empty list.
  const entries: readonly unknown[] = Array.isArray(data) ? data : [];
  return entries.flatMap((entry) =>
    hasId(entry) && isThemeText(entry)
      ? [
          {
            value: entry.id,
            label: idToLabel(entry.id),
            colorConfig: entry.colorConfig,
            fontConfig: entry.fontConfig,
          },
        ]
      : [],
  );
};

/** Without a connection the built-in themes can be tried all the same. */
export const fetchColorConfigs = async (
  server = buildEnvironment.THEME_LIST_BASE_URL,
): Promise<readonly ThemeEntry[]> => [
  ...builtInThemes,
  ...(server ? await fetchRemoteThemes(server).catch(() => []) : []),
];
