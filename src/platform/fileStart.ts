/**
 * The beginning of a text that came in place of a file, though its status says that all went well: the sign-in page of a hotel's network,
 * an error in JSON, or nothing.
 */
export const NO_FILE = /^\s*([<{]|$)/;
