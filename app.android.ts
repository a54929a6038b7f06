import { cpSync, readFileSync } from 'node:fs';
import { AndroidConfig, withAndroidManifest, withAppBuildGradle, withDangerousMod, withMainActivity, withMainApplication } from 'expo/config-plugins';
import type { ExpoConfig } from 'expo/config';

/** Puts a text into a generated file, before a place that must be there. */
function insertBefore(place: string, text: string, contents: string): string {
  if (contents.includes(text)) return contents;
  if (!contents.includes(place)) throw new Error(`The generated Android project has changed: there is no “${place}”`);
  return contents.replace(place, () => text + place);
}

interface Entry {
  $: { 'android:name': string; 'android:exported'?: 'false'; 'tools:node'?: 'remove' };
  'intent-filter'?: { action: { $: { 'android:name': string } }[] }[];
}

/** The system gives each push to one service. Ours hands it on, also to the campaigns' own, which must not come first. */
const services: Entry[] = [
  {
    $: { 'android:name': 'zavlo.Pushes', 'android:exported': 'false' },
    'intent-filter': [{ action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }] }],
  },
  { $: { 'android:name': 'io.customer.messagingpush.CustomerIOFirebaseMessagingService', 'tools:node': 'remove' } },
];

const withManifest = (config: ExpoConfig) =>
  withAndroidManifest(config, (project) => {
    AndroidConfig.Manifest.ensureToolsAvailable(project.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    Object.assign(application.$, {
      // Phones before Android 9 allow it unless they are told. Builds for developers have a rule of their own.
      'android:usesCleartextTraffic': 'false',
      // Libraries may have other rules, as for backups.
      'tools:replace': 'android:allowBackup,android:usesCleartextTraffic',
    });
    const names = services.map(({ $ }) => $['android:name']);
    application.service = [...(application.service ?? []).filter(({ $ }) => !names.includes($['android:name'])), ...services];
    return project;
  });

const withOwnClasses = (config: ExpoConfig) =>
  withMainApplication(
    withDangerousMod(config, [
      'android',
      (project) => {
        const { projectRoot, platformProjectRoot } = project.modRequest;
        cpSync(`${projectRoot}/src/platform/java`, `${platformProjectRoot}/app/src/main/java/zavlo`, { recursive: true });
        return project;
      },
    ]),
    (project) => {
      project.modResults.contents = insertBefore('    loadReactNative(this)', '    zavlo.Requests.prepare(this)\n', project.modResults.contents);
      return project;
    },
  );

/** A library that one of the packages brings along for itself alone, in the package's own version. */
function libraryOf(name: string, library: string): string {
  const found = new RegExp(`['"](${library}:[^'"]+)['"]`).exec(readFileSync(`node_modules/${name}/android/build.gradle`, 'utf8'));
  if (!found) throw new Error(`The package ${name} doesn’t bring ${library} any more`);
  return `    implementation '${found[1]}'\n`;
}
const withLibraries = (config: ExpoConfig) =>
  withAppBuildGradle(config, (project) => {
    const libraries =
      libraryOf('expo-notifications', 'com.google.firebase:firebase-messaging') +
      libraryOf('react-native-freshchat-sdk', 'com.github.freshworks:freshchat-android');
    project.modResults.contents = insertBefore('\n    def isGifEnabled', libraries, project.modResults.contents);
    return project;
  });

const newLinks = `  /** The attribution service reads a link that arrives while the app runs from here. */
  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }

`;
const withNewLinks = (config: ExpoConfig) =>
  withMainActivity(config, (project) => {
    project.modResults.contents = insertBefore('  /**\n   * Returns the name of the main component', newLinks, project.modResults.contents);
    return project;
  });

const releaseKey = `        release {
            if (System.getenv('ANDROID_KEYSTORE')) {
                storeFile file(System.getenv('ANDROID_KEYSTORE'))
                storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEY_PASSWORD')
            }
        }
`;
const withReleaseKey = (config: ExpoConfig) =>
  withAppBuildGradle(config, (project) => {
    project.modResults.contents = insertBefore(
      "        debug {\n            storeFile file('debug.keystore')",
      releaseKey,
      project.modResults.contents,
    ).replace(/( release \{[^}]*signingConfig )(signingConfigs\.debug)/, "$1System.getenv('ANDROID_KEYSTORE') ? signingConfigs.release : $2");
    return project;
  });

/** What the Android project needs beside what the packages add to it. */
export default (config: ExpoConfig) => withReleaseKey(withLibraries(withOwnClasses(withNewLinks(withManifest(config)))));
