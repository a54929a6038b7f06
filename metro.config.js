const http = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');
const withLateCode = require('./scripts/lateCode');

// Where crash reports are gathered, each bundle carries the name by which its source map is found.
const makeConfig = process.env.SENTRY_PROJECT ? require('@sentry/react-native/metro').getSentryExpoConfig : getDefaultConfig;
const config = makeConfig(__dirname);

// A release holds the settings' values, and the bundler keeps what it has compiled: with other settings it has to begin anew.
if (process.env.NODE_ENV === 'production')
  config.cacheVersion = JSON.stringify(Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')));

// A module runs when it is first used, not at start: with some 180 screens that keeps the start fast on phones. What forms and the
// menu are made of runs as soon as it is there, which is while the app rests, and not when a merchant waits for the first of them.
const restCode = /\/src\/(components\/(forms|headers)|features\/[^/]+\/form|navigation\/more)\/|\/node_modules\/(formik|lodash-es|yup)\//;
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: { blockList: new Proxy({}, { has: (_, path) => restCode.test(path) }) } },
});

// In development the app asks its own origin for what lies outside it, as in the exported build. The host name is passed on:
// it names the sandbox's world.
const sandbox = { host: '127.0.0.1', port: process.env.SANDBOX_PORT ?? 4300 };
config.server.enhanceMiddleware = (metro) => (request, response, next) => {
  if (!/^\/(api|bucket|outside|sandbox)\b/.test(request.url)) return metro(request, response, next);
  const forwarded = http.request({ ...sandbox, path: request.url, method: request.method, headers: request.headers }, (answer) => {
    response.writeHead(answer.statusCode, answer.headers);
    answer.pipe(response);
  });
  forwarded.on('error', () => response.writeHead(502).end('The sandbox does not answer: end “npm start” and run it again'));
  return request.pipe(forwarded);
};

// In the app's place, so that nothing of it is ever in the app: the gallery of components (GALLERY=1), or the empty page that
// the benchmark measures the app against (EMPTY_PAGE=1).
const instead = process.env.GALLERY ? './gallery/Gallery' : process.env.EMPTY_PAGE && './scripts/EmptyPage';

config.resolver.assetExts.push('woff2');

config.resolver.resolveRequest = (context, name, platform) => {
  // The device storage offers its objects to the gestures' second JavaScript engine, which would then start with the app. Only the
  // picture viewer needs that engine, and none of those objects.
  if (name === 'react-native-worklets' && context.originModulePath.includes('react-native-nitro-modules')) return { type: 'empty' };
  // Ours comes to rest.
  if (name === 'react-freeze') return context.resolveRequest(context, `${__dirname}/src/platform/Freeze`, platform);
  // What runs the phone's bundle without a phone (`npm run phone`) may open any screen; the app that is shipped has no such door.
  if (process.env.PHONE_CHECK && name === '@/platform/outside/screens') return context.resolveRequest(context, `${__dirname}/phone/door`, platform);
  return context.resolveRequest(context, instead && name === './src/app/App' ? instead : name, platform);
};

config.serializer.customSerializer = withLateCode(config.serializer.customSerializer);

module.exports = config;
