// What tests of rules find in place of the phone's libraries: a rule may lie beside something that needs them, but can't use them itself.
const refuse = () => {
  throw new Error('This test uses the phone’s libraries. If it has to, end its name in .test.tsx; else move the rule away from what needs them.');
};
const unusable = new Proxy(refuse, { get: refuse, apply: refuse, construct: refuse });
// Every file that draws something writes its styles down as it is loaded.
const loading = { __esModule: true, StyleSheet: { create: (styles) => styles, absoluteFill: {} } };
module.exports = new Proxy(loading, { get: (_, name) => (name in loading || typeof name === 'symbol' ? loading[name] : unusable) });
