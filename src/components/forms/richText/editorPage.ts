import { purifySource } from './purifySource';

// Stored HTML comes from other hands. Scripts, event attributes and script addresses go; all else stays as it was written,
// also what this editor has no button for.
const cleaning = `
const dangerous = /^(script|object|embed|applet|frame|frameset|base|meta|link)$/;
const clean = (html) => DOMPurify.sanitize(html, {
  FORCE_BODY: true,
  ALLOW_UNKNOWN_PROTOCOLS: true,
  ADD_TAGS: (name) => !dangerous.test(name),
  ADD_ATTR: (name) => !/^(on|srcdoc$|formaction$)/.test(name),
});`;

const script = `
const content = document.getElementById('content');
const style = document.getElementById('style');
const formats = ['bold', 'italic', 'underline', 'strikeThrough', 'insertUnorderedList', 'insertOrderedList', 'justifyLeft', 'justifyCenter', 'justifyRight'];
const post = (message) => {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, '*');
};

// An emptied editor keeps a line break.
const isEmpty = () => content.textContent === '' && !content.querySelector(':not(div, p, span, br)');
const markEmpty = () => content.toggleAttribute('data-empty', isEmpty());

let place = null;
let active = '';
const watch = () => {
  const selection = getSelection();
  if (!selection.rangeCount || !content.contains(selection.anchorNode)) return;
  place = selection.getRangeAt(0).cloneRange();
  const commands = formats.filter((name) => document.queryCommandState(name));
  if (selection.anchorNode.parentElement.closest('a')) commands.push('createLink');
  if (active !== commands.join()) post({ type: 'active', commands });
  active = commands.join();
};

// The app's buttons take the focus out of the page: each command goes back to where the cursor was.
const returnToPlace = () => {
  const selection = getSelection();
  content.focus();
  if (place) {
    selection.removeAllRanges();
    selection.addRange(place);
  } else {
    selection.selectAllChildren(content);
    selection.collapseToEnd();
  }
};
// When a text becomes a list, a browser redraws it and puts the cursor before it. Counting letters finds the cursor's place again.
const lettersBefore = (node, offset) => {
  const range = document.createRange();
  range.setStart(content, 0);
  range.setEnd(node, offset);
  return { count: range.toString().length, isAtStart: offset === 0 };
};
const placeBehind = ({ count, isAtStart }) => {
  const texts = document.createTreeWalker(content, NodeFilter.SHOW_TEXT);
  let rest = count;
  while (texts.nextNode()) {
    const { length } = texts.currentNode;
    if (rest < length || (rest === length && !isAtStart)) return [texts.currentNode, rest];
    rest -= length;
  }
  return [content, content.childNodes.length];
};
const makeList = (command) => {
  const selection = getSelection();
  const { anchorNode, anchorOffset, focusNode, focusOffset } = selection;
  const isInText = anchorNode instanceof Text && focusNode instanceof Text;
  const ends = isInText && [lettersBefore(anchorNode, anchorOffset), lettersBefore(focusNode, focusOffset)];
  document.execCommand(command);
  if (ends) selection.setBaseAndExtent(...placeBehind(ends[0]), ...placeBehind(ends[1]));
};
const run = ({ command, value }) => {
  returnToPlace();
  if (command === 'createLink' && getSelection().isCollapsed) {
    const link = Object.assign(document.createElement('a'), { href: value, textContent: value });
    document.execCommand('insertHTML', false, link.outerHTML);
  } else if (command.endsWith('List')) makeList(command);
  else document.execCommand(command, false, value);
  watch();
};

const set = ({ settings }) => {
  const { color, backgroundColor, caretColor, placeholderColor, initialCSSText = '', contentCSSText = '' } = settings.style;
  const colors = Object.entries({ color, 'background-color': backgroundColor, 'caret-color': caretColor }).filter(([, value]) => value);
  style.textContent = initialCSSText + '#content {' + colors.map((pair) => pair.join(':')).join(';') + ';' + contentCSSText + '}'
    + '#content::before { color:' + placeholderColor + '}';
  document.documentElement.style.overflow = settings.scrollEnabled ? '' : 'hidden';
  content.contentEditable = !settings.disabled;
  content.dataset.placeholder = settings.placeholder;
  content.setAttribute('aria-label', settings.placeholder || 'Text');
  if (settings.disabled) content.removeAttribute('role');
  else content.setAttribute('role', 'textbox');
};
const start = ({ html }) => {
  content.innerHTML = clean(html);
  place = null;
  markEmpty();
};

const tasks = { settings: set, start, run };
// Phones give the app's messages to the document, a browser to the window.
for (const target of [window, document]) {
  target.addEventListener('message', ({ source, data }) => {
    if ((source && source !== parent) || typeof data !== 'string') return;
    const message = JSON.parse(data);
    tasks[message.type](message);
  });
}
document.addEventListener('selectionchange', watch);
// News of a selection comes late: somebody who leaves right after a key press would find the cursor where it was before.
content.addEventListener('blur', watch);
content.addEventListener('input', () => {
  markEmpty();
  post({ type: 'change', html: isEmpty() ? '' : content.innerHTML });
});
// Neither a link nor a form in the text leads away from it. A text that can only be read tells the app where a link leads.
for (const name of ['click', 'auxclick', 'submit']) {
  document.addEventListener(name, (event) => {
    const link = event.target.closest('a, area');
    if (name === 'submit' || link) event.preventDefault();
    if (name === 'click' && link && !content.isContentEditable) post({ type: 'link', address: link.getAttribute('href') || '' });
  }, true);
}
new ResizeObserver(() => post({ type: 'height', height: Math.ceil(content.getBoundingClientRect().height) })).observe(content);
post({ type: 'ready' });`;

const css = `
html, body { margin: 0; }
#content { box-sizing: border-box; display: flow-root; padding: 10px; outline: none; overflow-wrap: anywhere; }
#content > :first-child { margin-top: 0; }
#content > :last-child { margin-bottom: 0; }
#content img, #content video, #content iframe { max-width: 100%; }
#content[data-empty]::before { content: attr(data-placeholder); float: left; height: 0; pointer-events: none; }`;

// Of the page's scripts only these two run, and nothing but pictures, sounds and fonts is fetched for the text.
const policy =
  "default-src 'none'; script-src 'nonce-editor'; style-src 'unsafe-inline'; img-src * data: blob:; media-src * data:; font-src * data:; form-action 'none'; base-uri 'none'";

/** A page whose text can be edited by the system's own commands. It speaks to the app in the messages of `messages.ts`. */
export const editorPage = `<!DOCTYPE html><html><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<meta http-equiv="Content-Security-Policy" content="${policy}"><style>${css}</style><style id="style"></style>
<script nonce="editor">${purifySource}</script></head>
<body><div id="content" aria-multiline="true"></div><script nonce="editor">${cleaning}${script}</script></body></html>`;
