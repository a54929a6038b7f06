// `node scripts/buildForTests -p web --output-dir dist/web` exports the app for tests and pictures. These must reach nobody outside: the settings
// are left open, whatever .env, the shell or the bundler's cache holds, and without any the app talks to the sandbox.
Object.assign(process.env, { CI: '1', EXPO_NO_DOTENV: '1', EXPO_NO_CLIENT_ENV_VARS: '1' });
process.argv.splice(2, 0, 'export');
require('expo/bin/cli');
