/**
 * How the text begins that stands in the place of a file, with a status that tells nothing of it: the sign-in page of a hotel's network,
 * an error in JSON, or nothing.
 */
export const NO_FILE = /^\s*([<{]|$)/;
