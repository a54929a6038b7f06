/** How the editor's page looks; `initialCSSText` stands before everything else, `contentCSSText` styles the text itself. */
export interface EditorStyle {
  color?: string;
  backgroundColor?: string;
  caretColor?: string;
  placeholderColor?: string;
  initialCSSText?: string;
  contentCSSText?: string;
}

export interface PageSettings {
  disabled: boolean;
  placeholder: string;
  scrollEnabled: boolean;
  style: EditorStyle;
}

/** From the app to the page. The HTML travels as data and is cleaned there. */
export type ToPage = { type: 'settings'; settings: PageSettings } | { type: 'start'; html: string } | { type: 'run'; command: string; value?: string };

/** From the page to the app. `active` names the commands that hold at the cursor, `link` a link that was pressed in a text that is only read. */
export type FromPage =
  | { type: 'ready' }
  | { type: 'change'; html: string }
  | { type: 'active'; commands: string[] }
  | { type: 'link'; address: string }
  | { type: 'height'; height: number };
