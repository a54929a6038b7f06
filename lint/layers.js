// Imports point down this list, never up. The built-in rule compares only the text of an import, so `../../orders/list`
// would slip through; this one looks at the folder that is meant.
const layers = [
  ['app'],
  ['navigation'],
  ['features'],
  ['components'],
  ['navigation/core'],
  ['state'],
  ['services'],
  ['platform'],
  ['assets'],
  ['theme', 'utils', 'constants'],
];
const rank = (place) => layers.findIndex((names) => names.includes(place.layer));

/** What others may import of an area. Navigators reach its screens only by import(), so that each loads when first opened. */
const openParts = {
  app: ['public', 'types', 'constants'],
  navigation: ['routes', 'state', 'public', 'types', 'constants'],
  features: ['public', 'types', 'constants'],
  state: ['state', 'types', 'constants'],
};

/** 'features/orders/list/row' -> { layer: 'features', area: 'orders', part: 'list' } */
function placeOf(path) {
  const [first, second, third] = path.replace(/\.tsx?$/, '').split('/');
  if (first === 'navigation' && second === 'core') return { layer: 'navigation/core' };
  if (first === 'features') return { layer: first, area: second, part: third };
  return { layer: first, isKitIndex: first === 'components' && second === 'index' };
}

function refusal(from, to, lazy) {
  // Tests stand in every layer, and their tools use the whole app.
  if (from.layer === 'testing') return undefined;
  if (to.layer === 'testing') return from.isTest ? undefined : 'only tests may import src/testing';
  // The list of shared components offers one sheet of an area, loaded when it is first shown.
  if (from.isKitIndex && lazy) return undefined;
  const parts = openParts[from.layer];
  if (to.layer === 'features' && from.area !== to.area && parts) {
    if (parts.includes(to.part) || (lazy && from.layer === 'navigation')) return undefined;
    return `of an area, src/${from.layer} may import only: ${parts.join(', ')}`;
  }
  return rank(to) < rank(from) ? `src/${from.layer} lies below src/${to.layer}; imports point down` : undefined;
}

const rule = {
  create(context) {
    const file = context.filename.replaceAll('\\', '/').split('/src/').pop();
    const from = { ...placeOf(file), isTest: /\.test\.tsx?$/.test(file) };
    const check = (node) => {
      const name = node.source?.value;
      if (typeof name !== 'string' || !/^(@\/|\.)/.test(name)) return;
      const path = name.startsWith('@/') ? name.slice(2) : new URL(name, `file:///${file}`).pathname.slice(1);
      const message = refusal(from, placeOf(path), node.type === 'ImportExpression');
      if (message) context.report({ node, message });
    };
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check, ImportExpression: check };
  },
};

module.exports = { meta: { name: 'app' }, rules: { layers: rule } };
