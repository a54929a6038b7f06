/** A text that was set for one width of screen, to be broken where the line ends. */
export const flowing = (text: string) => text.replaceAll(/\s+/g, ' ').trim();
