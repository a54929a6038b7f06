/** A part of the app's code that did not come over the net; asked for again, it may. */
export class CodeMissing extends Error {}
