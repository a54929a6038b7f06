import type { Channels, CustomizationConfig, ThemeColor, ThemeColorAnswer } from '../types';

/** Fails for a colour that can't be read: saved over the website's own, a wrong one would repaint it. */
export const resolveThemeColorsFromApi = (colors: ThemeColorAnswer[]): ThemeColor[] =>
  colors.map((entry) => ({ ...entry, color: JSON.parse(entry.color) as Channels }));

export const formatThemeColorForApi = ({ R, G, B }: Channels) => ({ red: R, green: G, blue: B });

/** For a website whose colour is no longer on offer. No choice is marked then. */
const fallback: Pick<ThemeColor, 'color'> & Partial<ThemeColor> = { color: { R: 0, G: 148, B: 68 } };

const isSame = (one: unknown, other: unknown) => one !== undefined && one !== null && Number(one) === Number(other);

/** Which of the colours the website has. Where none at all is on offer it keeps its own, or the next save would repaint it. */
export function chosenColour(colors: ThemeColor[], { theme_color: chosen }: CustomizationConfig): typeof fallback {
  if (colors.length === 0 && chosen) return { color: { R: chosen.red, G: chosen.green, B: chosen.blue } };
  return colors.find(({ color }) => isSame(chosen?.red, color.R) && isSame(chosen?.green, color.G) && isSame(chosen?.blue, color.B)) ?? fallback;
}
