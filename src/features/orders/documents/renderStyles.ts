import { Colors, Fonts } from '@/theme';
import { classLooks, idLooks, type Look } from './looks';
import { fontStack } from './styleSheet';

type Style = Record<string, string | number>;

/** Such a renderer knows each weight of the app's font as a family of its own. */
const styleOf = ({ weight, ...look }: Look): Style => (weight ? { ...look, fontFamily: weight === 'Regular' ? Fonts.Calibre : Fonts[`Calibre${weight}`] } : look);
const stylesOf = <Name extends string>(looks: Record<Name, Look>) =>
  Object.fromEntries(Object.entries<Look>(looks).map(([name, look]) => [name, styleOf(look)])) as Record<Name, Style>;

// For a renderer that draws HTML inside the app: the invoice's page, and what merchants write of their products.
export const idsStyles = stylesOf(idLooks);
export const classesStyles = stylesOf(classLooks);
export const tagsStyles: Record<'html' | '*' | 'body', Style> = {
  html: { boxSizing: 'border-box' },
  '*': { boxSizing: 'inherit', fontFamily: fontStack() },
  body: { backgroundColor: Colors.grey8, margin: 0, padding: 0, fontFamily: fontStack(), width: 595 },
};
export const systemFonts: string[] = ['system-ui', 'Roboto', 'San Francisco', 'Helvetica', 'sans-serif', ...Object.keys(Fonts)];
