import { AndroidConfig, withAndroidManifest, withAppBuildGradle, withMainActivity } from 'expo/config-plugins';
import type { ExpoConfig } from 'expo/config';

/** Puts a text into a generated file, before a place that must be there. */
function insertBefore(place: string, text: string, contents: string): string {
  if (contents.includes(text)) return contents;
  if (!contents.includes(place)) throw new Error(`The generated Android project has changed: there is no “${place}”`);
  return contents.replace(place, () => text + place);
}

/** Two services would take every push, and the system gives each to one of them: the app's own hands the campaigns' on. */
const CAMPAIGN_PUSHES = 'io.customer.messagingpush.CustomerIOFirebaseMessagingService';

const withManifest = (config: ExpoConfig) =>
  withAndroidManifest(config, (project) => {
    AndroidConfig.Manifest.ensureToolsAvailable(project.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    // Libraries have rules of their own for backups.
    Object.assign(application.$, { 'tools:replace': 'android:allowBackup' });
    const isOther = ({ $ }: { $: { 'android:name': string } }) => $['android:name'] !== CAMPAIGN_PUSHES;
    application.service = [
      ...(application.service ?? []).filter(isOther),
      { $: { 'android:name': CAMPAIGN_PUSHES, 'tools:node': 'remove' } as { 'android:name': string } },
    ];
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
export default (config: ExpoConfig) => withReleaseKey(withNewLinks(withManifest(config)));
